import { Listeners } from '../../listeners/Listeners';

interface FollowChange {
  organizerId: string;
  follows: boolean;
}

/**
 * The followed organizers as one root shows them: what the host holds, and over it what the user has just changed
 * here and the host has not answered yet. So a change that fails takes back nothing but itself.
 */
export class FollowedList {
  private held: readonly string[] = [];
  private changes: readonly FollowChange[] = [];
  private shown: readonly string[] = [];
  private latestQuestion = 0;
  private readonly readers = new Listeners();

  getIds = () => this.shown;

  subscribe = this.readers.subscribe;

  /** Takes what the host tells. */
  hold(ids: readonly string[]) {
    this.update(ids, this.changes);
  }

  /** Takes what the host answers. An answer to a question older than the latest change may lack it: then asks anew. */
  async read(askHost: () => Promise<readonly string[]>): Promise<void> {
    const question = ++this.latestQuestion;
    const before = this.held;
    const ids = await askHost();
    if (question !== this.latestQuestion) return;
    if (this.held === before) this.hold(ids);
    else await this.read(askHost);
  }

  clear() {
    this.update([], []);
  }

  toggle(organizerId: string): FollowChange {
    const change = { organizerId, follows: !this.shown.includes(organizerId) };
    this.update(this.held, [...this.changes, change]);
    return change;
  }

  /** The host has made the change. It settles earlier ones of the same organizer, too, if they are still under way. */
  confirm(change: FollowChange) {
    const position = this.changes.indexOf(change);
    if (position < 0) return;
    this.update(
      apply(this.held, change),
      this.changes.filter((other, at) => at > position || other.organizerId !== change.organizerId),
    );
  }

  /** The host has refused the change. */
  undo(change: FollowChange) {
    this.update(
      this.held,
      this.changes.filter(other => other !== change),
    );
  }

  private update(held: readonly string[], changes: readonly FollowChange[]) {
    this.held = held;
    this.changes = changes;
    this.shown = changes.reduce(apply, held);
    this.readers.notify();
  }
}

function apply(ids: readonly string[], { organizerId, follows }: FollowChange): readonly string[] {
  if (!follows) return ids.filter(id => id !== organizerId);
  return ids.includes(organizerId) ? ids : [...ids, organizerId];
}
