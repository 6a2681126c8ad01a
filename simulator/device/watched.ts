/** A value that the simulator's screens follow. */
export function watched<T>(value: T) {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: T) {
      // Objects compare by identity, so an array changed in place and set again would notify
      // nobody.
      if (Object.is(next, value)) return;
      value = next;
      // Listeners may unsubscribe during the round, hence the copy.
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
