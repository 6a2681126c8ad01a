export {};

declare global {
  interface Array<T> {
    /** Applies the function to the whole list: `events.pipe(soonestFirst)`. */
    pipe<Result>(apply: (list: T[]) => Result): Result;
  }
}

// Not enumerable, or every `for … in` over a list would meet it.
Object.defineProperty(Array.prototype, 'pipe', {
  value: function pipe<Item, Result>(this: Item[], apply: (list: Item[]) => Result) {
    return apply(this);
  },
  writable: true,
  configurable: true,
});
