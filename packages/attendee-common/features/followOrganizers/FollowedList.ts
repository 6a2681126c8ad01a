import { Listeners } from '../../listeners/Listeners';

interface FollowChange {
  organizerId: string;
  follows: boolean;
}

/**
 * The followed organizers as one root shows them: the host's list, with the user's changes that the host has not
 * confirmed yet. So a change that fails takes back nothing but itself.
 */
export class FollowedList {
  private hostIds: readonly string[] = [];
  private changes: readonly FollowChange[] = [];
  private shown: readonly string[] = [];
  private readonly readers = new Listeners();

  getIds = () => this.shown;

  subscribe = this.readers.subscribe;

  /** Replaces the host's list. The user's own changes stay. */
  setHostIds(ids: readonly string[]) {
    this.update(ids, this.changes);
  }

  /** Loads the host's list, and again if it has changed meanwhile: the response may lack that change. */
  async read(askHost: () => Promise<readonly string[]>): Promise<void> {
    const before = this.hostIds;
    const ids = await askHost();
    if (this.hostIds === before) this.setHostIds(ids);
    else await this.read(askHost);
  }

  clear() {
    this.update([], []);
  }

  toggle(organizerId: string): FollowChange {
    const change = { organizerId, follows: !this.shown.includes(organizerId) };
    this.update(this.hostIds, [...this.changes, change]);
    return change;
  }

  /** The host has made the change. It settles earlier ones of the same organizer, too, if they are still under way. */
  confirm(change: FollowChange) {
    const position = this.changes.indexOf(change);
    if (position < 0) return;
    this.update(
      apply(this.hostIds, change),
      this.changes.filter((other, at) => at > position || other.organizerId !== change.organizerId),
    );
  }

  /** The host has refused the change. */
  undo(change: FollowChange) {
    this.update(
      this.hostIds,
      this.changes.filter(other => other !== change),
    );
  }

  private update(hostIds: readonly string[], changes: readonly FollowChange[]) {
    this.hostIds = hostIds;
    this.changes = changes;
    this.shown = changes.reduce(apply, hostIds);
    this.readers.notify();
  }
}

function apply(ids: readonly string[], { organizerId, follows }: FollowChange): readonly string[] {
  if (!follows) return ids.filter(id => id !== organizerId);
  return ids.includes(organizerId) ? ids : [...ids, organizerId];
}
