export type AuthStateHandler = (isAuthenticated: boolean, authToken?: string) => void;

/** Tells every handler of a sign-in change, in the order in which they subscribed, but one chosen handler first. */
export class AuthStateSubscribers {
  private readonly handlers = new Map<number, AuthStateHandler>();
  private nextKey = 0;
  private priority?: { handler: AuthStateHandler; key?: number };

  subscribe(handler: AuthStateHandler): () => void {
    const key = this.nextKey++;
    this.handlers.set(key, handler);
    return () => {
      this.handlers.delete(key);
    };
  }

  /** There is one first place for the whole script side; leaving it empties it, whoever holds it by then. */
  putFirst(handler: AuthStateHandler): () => void {
    const key = [...this.handlers].find(([, subscribed]) => subscribed === handler)?.[0];
    this.priority = { handler, key };
    return () => {
      this.priority = undefined;
    };
  }

  notify(isAuthenticated: boolean, authToken?: string) {
    const first = this.priority;
    first?.handler(isAuthenticated, authToken);
    for (const [key, handler] of [...this.handlers]) {
      if (key !== first?.key && this.handlers.has(key)) handler(isAuthenticated, authToken);
    }
  }

  clear() {
    this.handlers.clear();
    this.nextKey = 0;
    this.priority = undefined;
  }
}
