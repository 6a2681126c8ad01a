/** The owner of what is written while nobody is signed in. */
export const GUEST = '';

/** How long a read of a user's entry waits for the host to name the current user. */
const LOOKUP_TIMEOUT_MS = 1000;

/** Tracks whose entries `storage` may return. */
export class StorageOwner {
  /** The signed-in user's id or `GUEST`; undefined while the host has not said. */
  id: string | undefined;
  private hasChanged = false;
  private lookup?: { ended: Promise<void>; end(): void };

  set(id: string | undefined) {
    this.id = id;
    this.hasChanged = true;
    this.lookup?.end();
    this.lookup = undefined;
  }

  /**
   * A host that has said nothing since the app started must not keep anybody from their tickets. After a sign-out
   * or a change of user it has to name the owner again.
   */
  mayRead(entryOwner: string | undefined): boolean {
    return entryOwner === GUEST || !this.hasChanged || (this.id !== undefined && entryOwner === this.id);
  }

  /** Resolves when the host has answered, or has taken too long. All reads share one time-out. */
  waitForHost(): Promise<void> {
    if (this.id !== undefined) return Promise.resolve();
    if (!this.lookup) {
      let end = () => {};
      const ended = new Promise<void>(resolve => {
        end = resolve;
        setTimeout(resolve, LOOKUP_TIMEOUT_MS);
      });
      this.lookup = { ended, end };
    }
    return this.lookup.ended;
  }
}
