import { currentSession, lookUpUserId, pause, storage } from 'attendee-common';
import type { ContextKey } from './StorageContext';

/** Ties a sync to the user who is signed in when it starts. */
export class SyncSession {
  private readonly accountSession = currentSession();
  private readonly userId = lookUpUserId();

  constructor() {
    // A failed lookup fails the step that needs the id, and some sessions have no such step.
    this.userId.catch(() => {});
  }

  /** What this very user has stored, for entries that stand for their consent. Null for a guest. */
  async readOwn(key: ContextKey): Promise<string | null> {
    const userId = await this.guard(this.userId);
    return userId ? this.guard(storage.getOwnedBy(userId, key)) : null;
  }

  /** Asks the host, whose event about a change of user can come later than the next user's token. */
  readonly confirmUser = async (): Promise<void> => {
    const [first, current] = await this.guard(Promise.all([this.userId, lookUpUserId()]));
    if (first !== current) throw new SyncStoppedError();
  };

  /** Settles like `work`, unless the user has changed by then. Every step of a sync is awaited through this. */
  guard<Result>(work: Promise<Result>): Promise<Result> {
    return work.finally(() => this.throwIfEnded());
  }

  wait(milliseconds: number): Promise<void> {
    return this.guard(pause(milliseconds));
  }

  throwIfEnded() {
    if (currentSession() !== this.accountSession) throw new SyncStoppedError();
  }
}

/** Not a failure to show or track: the user who asked for the sync has left. */
export class SyncStoppedError extends Error {
  constructor() {
    super('The contact sync was stopped because its user signed out');
    this.name = 'SyncStoppedError';
  }
}
