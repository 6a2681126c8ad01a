/** Calls any number of functions when something happens, in the order in which they subscribed. */
export class Listeners<Payload = void> {
  private readonly subscriptions = new Set<{ listener: (payload: Payload) => void }>();

  /** Returns the function that unsubscribes. The same listener can subscribe more than once. */
  subscribe = (listener: (payload: Payload) => void): (() => void) => {
    const subscription = { listener };
    this.subscriptions.add(subscription);
    return () => void this.subscriptions.delete(subscription);
  };

  notify(payload: Payload) {
    // One listener may remove another, who then must not hear of it any more.
    for (const subscription of [...this.subscriptions])
      if (this.subscriptions.has(subscription)) subscription.listener(payload);
  }

  clear() {
    this.subscriptions.clear();
  }
}
