/** Who is here, as far as the host has said. */
export type Account = Unnamed | Nobody | { status: 'user'; id: string };

interface Nobody {
  status: 'nobody';
  /** The host may not have read the keychain yet: whoever is signed in a moment later has been since before the start. */
  isUncertain?: boolean;
}

interface Unnamed {
  /**
   * - `starting`: the host has not said yet whether anybody is signed in.
   * - `returning`: somebody has been signed in since before the app started.
   * - `arriving`: somebody has signed in since, so nothing that is saved can be taken for theirs.
   */
  status: 'starting' | 'returning' | 'arriving';
  /** The host takes too long to name them, or can't. */
  isOverdue: boolean;
  /** Whose saved data they have been shown meanwhile. */
  takenFor?: string;
}

export type AccountNews =
  /** `signedOut` is an event of the host, `foundSignedOut` its answer when `isAuthenticated` is asked. */
  | { type: 'signedIn' | 'signedOut' | 'foundSignedOut' }
  | { type: 'named'; id: string }
  | { type: 'overdue' }
  /** Saved data of this user is about to be shown. */
  | { type: 'takenFor'; id: string };

/** Absent while it is the same session. */
export type AccountChange =
  /** Another session has begun, and nobody has left: what a link has opened stays. */
  | 'started'
  /** Everything of the user is hidden. What is saved of them stays until `onUserGone`. */
  | 'left';

export const STARTING: Account = { status: 'starting', isOverdue: false };
const NOBODY: Account = { status: 'nobody' };
const UNCERTAIN: Account = { status: 'nobody', isUncertain: true };

export const isSignedIn = ({ status }: Account) => status !== 'starting' && status !== 'nobody';

/** Whose saved data they may see. */
export const userIdOf = (account: Account): string | undefined =>
  account.status === 'user' ? account.id : 'takenFor' in account ? account.takenFor : undefined;

/** Whether it is still worth waiting for the host to name the user. */
export const isAwaited = (account: Account) => 'isOverdue' in account && !account.isOverdue;

/** Returns the same account when the news changes nothing. */
export function nextAccount(
  account: Account,
  news: AccountNews,
): { account: Account; change?: AccountChange } {
  const { status } = account;
  switch (news.type) {
    case 'signedIn':
      if (status === 'starting') return { account: { ...account, status: 'returning' } };
      if (status === 'nobody') {
        const arrival = account.isUncertain ? 'returning' : 'arriving';
        return { account: { status: arrival, isOverdue: false }, change: 'started' };
      }
      return { account };

    case 'foundSignedOut': {
      // A guest's start. What has been loaded since is theirs, unless somebody's saved data was shown.
      if (status === 'starting' && !account.takenFor) return { account: NOBODY };
      return { account: NOBODY, change: nextAccount(account, { type: 'signedOut' }).change };
    }

    case 'signedOut':
      if (status === 'nobody') return { account };
      if (status !== 'starting') return { account: NOBODY, change: 'left' };
      // Many hosts report a sign-out at the start, until they have read the keychain.
      return { account: UNCERTAIN, change: account.isOverdue ? 'left' : 'started' };

    case 'named': {
      // The profile of somebody who has signed out can come late.
      if (status === 'nobody') return { account };
      const formerId = userIdOf(account);
      if (status === 'user' && formerId === news.id) return { account };
      const isOther = formerId !== undefined && formerId !== news.id;
      return { account: { status: 'user', id: news.id }, change: isOther ? 'left' : undefined };
    }

    case 'overdue':
      if (status === 'nobody') return { account: NOBODY };
      return { account: status === 'user' || account.isOverdue ? account : { ...account, isOverdue: true } };

    case 'takenFor': {
      const mayBeAnybody =
        (status === 'starting' || status === 'returning') && account.isOverdue && !account.takenFor;
      return { account: mayBeAnybody ? { ...account, takenFor: news.id } : account };
    }
  }
}
