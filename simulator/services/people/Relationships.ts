/*
 * Holds in memory who follows whom. A follow leads from one member's id to another's: `request`
 * adds it as pending, `accept` clears that flag and `remove` drops it in either state. Direction
 * matters, so two people who follow each other take two records.
 */
import { type Member, members } from './members';

export interface Follow {
  from: string;
  to: string;
  /** True until the followed person accepts. */
  isPending: boolean;
  createdAt: number;
}

const DAY = 24 * 3600 * 1000;

/** Who follows whom. */
export class Relationships {
  /**
   * Built anew for each instance, so that a change to the follows of one leaves the others alone.
   */
  state = { follows: initialFollows(), newMembers: [] as Member[] };

  /**
   * Joined on each read, so people added to `newMembers` are found at once.
   */
  get members(): Member[] {
    return [...Object.values(members), ...this.state.newMembers];
  }

  member(id: string): Member | undefined {
    return this.members.find(member => member.id === id);
  }

  find(from: string, to: string): Follow | undefined {
    return this.state.follows.find(follow => follow.from === from && follow.to === to);
  }

  /** The user's own follows and requests. */
  outgoing(userId: string): Follow[] {
    return this.state.follows.filter(({ from }) => from === userId);
  }

  incoming(userId: string): Follow[] {
    return this.state.follows.filter(({ to }) => to === userId);
  }

  /** The people who have accepted the user as a follower. */
  friendsOf(userId: string): Member[] {
    // The empty arrays vanish in `flatMap`, which drops pending requests and ids without a member.
    return this.outgoing(userId).flatMap(({ to, isPending }) => (isPending ? [] : (this.member(to) ?? [])));
  }

  /**
   * Asking again changes nothing, whether the first request is pending or accepted. That keeps one
   * record per pair, while `find` returns only the first.
   */
  request(from: string, to: string) {
    if (!this.find(from, to)) this.state.follows.push({ from, to, isPending: true, createdAt: Date.now() });
  }

  accept(from: string, to: string) {
    const follow = this.find(from, to);
    if (follow) follow.isPending = false;
  }

  /** Ends a follow, or withdraws or declines a request. */
  remove(from: string, to: string) {
    this.state.follows = this.state.follows.filter(follow => follow.from !== from || follow.to !== to);
  }
}

/**
 * The order sets the ages: the first follow, from `maya` to `ines`, is one day old, the second two
 * days.
 */
function initialFollows(): Follow[] {
  const { maya, viktor, lena, tomas, amara, kenji, priya, oskar, ines, malik, sofia, dev } = members;
  const pairs = (from: Member[], to: Member[], isPending: boolean) =>
    from.flatMap(follower => to.map(followed => ({ from: follower.id, to: followed.id, isPending })));
  return [
    ...pairs([maya], [ines], true),
    ...pairs([malik, sofia], [maya], true),
    ...pairs([maya], [lena, tomas, amara, kenji, priya], false),
    ...pairs([lena, tomas, amara, dev], [maya], false),
    ...pairs([viktor], [oskar], false),
  ].map((follow, index) => ({ ...follow, createdAt: Date.now() - (index + 1) * DAY }));
}
