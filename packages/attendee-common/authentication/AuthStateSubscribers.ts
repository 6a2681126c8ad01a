export type AuthStateHandler = (isAuthenticated: boolean, authToken?: string) => void;

interface Subscription {
  handler: AuthStateHandler;
}

/** Tells every handler of a sign-in change, in the order in which they subscribed, but one chosen handler first. */
export class AuthStateSubscribers {
  private readonly subscriptions = new Set<Subscription>();
  private first?: Subscription;

  subscribe(handler: AuthStateHandler): () => void {
    const subscription = { handler };
    this.subscriptions.add(subscription);
    return () => void this.subscriptions.delete(subscription);
  }

  /** There is one first place for the whole script side; leaving it empties it, whoever holds it by then. */
  putFirst(handler: AuthStateHandler): () => void {
    this.first = [...this.subscriptions].find(subscription => subscription.handler === handler) ?? {
      handler,
    };
    return () => {
      this.first = undefined;
    };
  }

  notify(isAuthenticated: boolean, authToken?: string) {
    const { first } = this;
    first?.handler(isAuthenticated, authToken);
    for (const subscription of [...this.subscriptions]) {
      if (subscription !== first && this.subscriptions.has(subscription))
        subscription.handler(isAuthenticated, authToken);
    }
  }

  clear() {
    this.subscriptions.clear();
    this.first = undefined;
  }
}
