import { onSessionChange } from 'attendee-common';

/** Ties a sync to the user who is signed in when it starts. */
export class SyncSession {
  private readonly startedAt = sessionChanges;

  get hasEnded(): boolean {
    return sessionChanges !== this.startedAt;
  }

  /** Settles like `work`, unless the user has changed by then. Every step of a sync is awaited through this. */
  guard<Result>(work: Promise<Result>): Promise<Result> {
    return work.finally(() => this.throwIfEnded());
  }

  wait(milliseconds: number): Promise<void> {
    return this.guard(new Promise(resolve => setTimeout(resolve, milliseconds)));
  }

  throwIfEnded() {
    if (this.hasEnded) throw new SyncStoppedError();
  }
}

/** Not a failure to show or track: the user who asked for the sync has left. */
export class SyncStoppedError extends Error {
  constructor() {
    super('The contact sync was stopped because its user signed out');
    this.name = 'SyncStoppedError';
  }
}

let sessionChanges = 0;
onSessionChange(() => {
  sessionChanges += 1;
});
