/*
 * Simulates phone verification, address book uploads and follows between members. An upload starts
 * a synchronization, sends its contacts in batches and is then polled until it reports "FINISHED".
 * The member numbers found in it feed `suggestionsFor`, on which the recommendations, the
 * suggestions and the follow-all route are built. Phones, contacts and synchronizations live in
 * `state`, whereas follows belong to the shared `Relationships`. The handlers read `this.state` on
 * each call, so a replaced state object takes effect at once.
 */
import { mergeRoutes, type Routes, signedIn } from '../backend/routes';
import { found, ServiceError } from '../backend/ServiceError';
import { type Member, members } from '../people/members';
import type { Follow, Relationships } from '../people/Relationships';

const API = '/socialgraph/api/v1';
const MAX_BATCH_SIZE = 200;
const DAY = 24 * 3600 * 1000;

/** The code that every text message would carry. */
export const VERIFICATION_CODE = '123456';

interface Phone {
  phoneNumber: string;
  verificationState: 'PENDING' | 'VERIFIED';
}

interface Synchronization {
  userId: string;
  total: number;
  received: number;
  polls: number;
}

/** Phone numbers, uploaded address books, and the suggestions and follows that come from them. */
export class SocialGraphService {
  state = {
    phones: initialPhones(),
    /** The uploaded phone numbers, by user id. */
    contacts: initialContacts(),
    synchronizations: {} as Record<string, Synchronization>,
    /** How often a complete upload is reported as "IN_PROGRESS". */
    pollsUntilFinished: 2,
  };

  constructor(private readonly relationships: Relationships) {}

  get routes(): Routes {
    return mergeRoutes(this.phoneRoutes, this.syncRoutes, this.followRoutes);
  }

  /**
   * Polling is what finishes an upload: a complete one that nobody asks about stays unfinished
   * here. One finished upload of the user is enough.
   */
  hasFinishedSync(userId: string): boolean {
    const { synchronizations, pollsUntilFinished } = this.state;
    return Object.values(synchronizations).some(
      sync => sync.userId === userId && sync.polls > pollsUntilFinished,
    );
  }

  private phoneRoutes: Routes = {
    [`GET ${API}/phonenumber`]: ({ user }) => found(this.state.phones[signedIn(user).id]),
    [`POST ${API}/phonenumber`]: ({ user, data }) => {
      const { id } = signedIn(user);
      // Spaces, dots, brackets and hyphens are dropped before the check, so differently written
      // forms of a number are stored and compared alike.
      const phoneNumber = String(data.phoneNumber).replace(/[\s().-]/g, '');
      if (!E164.test(phoneNumber)) return refuse('invalid phone number');
      const owner = this.relationships.members.find(member => member.phoneNumber === phoneNumber);
      // A number of another member is refused, while one that belongs to nobody or to the user is
      // accepted.
      if (owner && owner.id !== id) return refuse('user id and phone number do not match our records');
      // Storing a number starts over as "PENDING", even if the same one was verified before.
      this.state.phones[id] = { phoneNumber, verificationState: 'PENDING' };
      return this.state.phones[id];
    },
    [`POST ${API}/phonenumber/verify`]: ({ user, data }) => {
      const phone = found(this.state.phones[signedIn(user).id]);
      // The code counts only together with the number stored last, so a number changed in between
      // has to be sent anew.
      const isSameNumber = String(data.phoneNumber).replace(/[\s().-]/g, '') === phone.phoneNumber;
      if (!isSameNumber || data.code !== VERIFICATION_CODE) return refuse('invalid verification code');
      phone.verificationState = 'VERIFIED';
      return phone;
    },
  };

  private syncRoutes: Routes = {
    [`POST ${API}/synchronization`]: ({ user, data }) => {
      const userId = signedIn(user).id;
      // Ids come from the number of entries, so they stay unique only as long as entries are never
      // removed.
      const synchronizationId = `sync-${Object.keys(this.state.synchronizations).length + 1}`;
      this.state.synchronizations[synchronizationId] = {
        userId,
        total: Number(data.total),
        received: 0,
        polls: 0,
      };
      return { synchronizationId };
    },
    [`POST ${API}/synchronization/:id/contacts`]: ({ user, params, data }) => {
      const sync = this.synchronization(signedIn(user).id, params.id);
      const numbers = (data.contacts as { phoneNumber: string }[]).map(({ phoneNumber }) => phoneNumber);
      if (numbers.length > MAX_BATCH_SIZE) return refuse('too many contacts');
      // The whole batch is checked before anything is stored; one invalid number rejects it and
      // leaves `received` unchanged. Unlike the phone route, this one does not strip spaces or
      // hyphens, so contacts have to arrive in the final form.
      const invalid = numbers.find(number => !E164.test(number));
      if (invalid !== undefined) return refuse(`invalid phone number ${invalid}`);
      // Counts every number sent, including repeated ones and those of non-members, because it is
      // compared with the announced `total`.
      sync.received += numbers.length;
      // Only the numbers of members are kept, so that a large address book stays out of the saved state.
      const known = new Set([...(this.state.contacts[sync.userId] ?? []), ...numbers]);
      // Going through the members also removes duplicates. Earlier contacts are in `known`, so
      // batches and later uploads add to the user's list rather than replace it.
      this.state.contacts[sync.userId] = this.relationships.members
        .map(member => member.phoneNumber)
        .filter(number => known.has(number));
      return noContent();
    },
    [`GET ${API}/synchronization/:id`]: ({ user, params }) => {
      const sync = this.synchronization(signedIn(user).id, params.id);
      if (sync.received < sync.total) return { state: sync.received === 0 ? 'NOT_STARTED' : 'IN_PROGRESS' };
      // Only polls after the last batch count. With `pollsUntilFinished` at 2, the first two
      // answer "IN_PROGRESS" and the third, at 3 > 2, answers "FINISHED".
      sync.polls += 1;
      return { state: sync.polls > this.state.pollsUntilFinished ? 'FINISHED' : 'IN_PROGRESS' };
    },
  };

  private followRoutes: Routes = {
    [`GET ${API}/recommendations`]: ({ user }) => {
      const { id } = signedIn(user);
      return this.list(id, this.suggestionsFor(id));
    },
    [`GET ${API}/users/:id/suggestions`]: ({ user, params }) => {
      const { id } = signedIn(user);
      if (id !== params.id) throw new ServiceError(403, 'These are not your suggestions');
      const notFollowedBack = this.relationships
        .incoming(id)
        .map(({ from }) => from)
        .filter(other => !this.relationships.find(id, other));
      // Someone can be both in the address book and a follower who is not followed back; the set
      // lists them once, with the contacts first.
      return this.list(id, [...new Set([...this.suggestionsFor(id), ...notFollowedBack])]);
    },
    [`GET ${API}/relationships/follow/in`]: ({ user }) => {
      const { id } = signedIn(user);
      return this.list(
        id,
        this.relationships.incoming(id).map(({ from }) => from),
      );
    },
    [`GET ${API}/relationships/follow/out`]: ({ user }) => {
      const { id } = signedIn(user);
      return this.list(
        id,
        this.relationships.outgoing(id).map(({ to }) => to),
      );
    },
    [`PUT ${API}/relationships/follow/out/:id`]: this.change((me, other) =>
      this.relationships.request(me, other),
    ),
    [`DELETE ${API}/relationships/follow/out/:id`]: this.change((me, other) =>
      this.relationships.remove(me, other),
    ),
    [`PUT ${API}/relationships/follow/in/:id`]: this.change((me, other) => {
      // The other member is the follower here, so the arguments are swapped. The follow is looked
      // up through `found` before `accept` is called on it.
      found(this.relationships.find(other, me));
      this.relationships.accept(other, me);
    }),
    [`DELETE ${API}/relationships/follow/in/:id`]: this.change((me, other) =>
      this.relationships.remove(other, me),
    ),
    [`POST ${API}/contacts/follow-all`]: ({ user }) => {
      const { id } = signedIn(user);
      // The suggestions are complete before the first request is made, so new follows do not
      // disturb the loop.
      for (const other of this.suggestionsFor(id)) this.relationships.request(id, other);
      return noContent();
    },
  };

  /**
   * A synchronization of another user is treated exactly like an unknown id.
   */
  private synchronization(userId: string, id = ''): Synchronization {
    const sync = this.state.synchronizations[id];
    return found(sync?.userId === userId ? sync : undefined);
  }

  /**
   * Suggests members from the user's contacts, leaving out the user and anyone to whom a follow
   * from the user exists, pending or not. A user without contacts gets an empty list.
   */
  private suggestionsFor(userId: string): string[] {
    const contacts = new Set(this.state.contacts[userId]);
    return this.relationships.members
      .filter(
        ({ id, phoneNumber }) =>
          id !== userId && contacts.has(phoneNumber) && !this.relationships.find(userId, id),
      )
      .map(({ id }) => id);
  }

  /**
   * Keeps the order of `ids` and adds both directions of the relationship to each member. Without
   * a follow, `out` is an explicit "NONE", whereas `in` stays undefined and so disappears from the
   * JSON.
   */
  private list(userId: string, ids: string[]) {
    const byId = new Map(this.relationships.members.map(member => [member.id, member]));
    const incoming = new Map(this.relationships.incoming(userId).map(follow => [follow.from, follow]));
    const outgoing = new Map(this.relationships.outgoing(userId).map(follow => [follow.to, follow]));
    const data = ids.map(id => ({
      user: userRecord(found(byId.get(id))),
      relationship: {
        in: sideRecord(incoming.get(id)),
        out: sideRecord(outgoing.get(id)) ?? { type: 'NONE' },
      },
    }));
    return { data };
  }

  /**
   * Wraps a change to a follow as a route: it resolves the signed-in user and the member from the
   * path, applies the change and answers without content. The user's id is always passed first, so
   * routes for incoming follows swap the two themselves.
   */
  private change(apply: (userId: string, otherId: string) => void): Routes[string] {
    return ({ user, params }) => {
      apply(signedIn(user).id, found(this.relationships.member(params.id ?? '')).id);
      return noContent();
    };
  }
}

/** Maya and Viktor have been through the onboarding. */
function initialPhones(): Record<string, Phone> {
  return Object.fromEntries(
    [members.maya, members.viktor].map(({ id, phoneNumber }) => [
      id,
      { phoneNumber, verificationState: 'VERIFIED' },
    ]),
  );
}

function initialContacts(): Record<string, string[]> {
  const { maya, viktor, lena, tomas, amara, kenji, priya, oskar, ines, hana, yusuf, clara, eli } = members;
  const numbersOf = (...known: Member[]) => known.map(({ phoneNumber }) => phoneNumber);
  return {
    [maya.id]: numbersOf(lena, tomas, amara, kenji, priya, ines, hana, yusuf, clara, eli),
    [viktor.id]: numbersOf(oskar),
  };
}

/**
 * A plus sign and 7 to 15 digits, the first of which is not 0.
 */
const E164 = /^\+[1-9]\d{6,14}$/;

const refuse = (message: string) => Response.json({ message }, { status: 400 });

/**
 * The body has to be null, as `Response` throws when a 204 is given one.
 */
const noContent = () => new Response(null, { status: 204 });

/**
 * The remainder keeps `createdAt` within 500 days of the start of 2024: id "1003" gives 3 days, so
 * 4 January. An id that is not a number counts as 0. A null photo becomes undefined, which leaves
 * the field out of the JSON.
 */
const userRecord = ({ id, name, photo }: Member) => ({
  id,
  name,
  profilePictureUrl: photo ?? undefined,
  // A higher id has joined later.
  createdAt: Date.UTC(2024, 0, 1) + ((Number(id) || 0) % 500) * DAY,
});

const sideRecord = (follow: Follow | undefined) =>
  follow && { type: 'FOLLOW', isPending: follow.isPending, createdAt: follow.createdAt };
