import { Authentication } from '../authentication/Authentication';
import { HostEventSubscribers } from '../host';
import { Logger } from '../logger/Logger';
import { UserProfileModule } from '../userProfile/UserProfileModule';

/** Calls the listener when a user has signed out or was replaced by another. */
export function onAccountChange(listener: () => void): () => void {
  return onSessionChange(({ userLeft }) => {
    if (userLeft) listener();
  });
}

/** Like `onAccountChange`, but also when a guest signs in. For data that is cheap to refetch. */
export function onSessionChange(listener: SessionListener): () => void {
  sessionListeners.add(listener);
  return () => {
    sessionListeners.delete(listener);
  };
}

/**
 * Calls the listener whenever the host reports the current user: with their id, with null for a guest, and with
 * undefined for a new user whose id is not known yet. The same id can be reported repeatedly.
 */
export function onUserId(listener: UserIdListener) {
  userIdListeners.add(listener);
}

/** Settles like `work`, but rejects with an `AccountChangedError` if the session has changed by then. */
export function whileSameAccount<Result>(work: Promise<Result>): Promise<Result> {
  const sessionAtStart = session;
  return work.finally(() => {
    if (session !== sessionAtStart) throw new AccountChangedError();
  });
}

export class AccountChangedError extends Error {
  constructor() {
    super('The user has changed in the meantime');
    this.name = 'AccountChangedError';
  }
}

type SessionListener = (change: { userLeft: boolean }) => void;
type UserIdListener = (userId: string | null | undefined) => void;

interface Account {
  id?: string;
  token?: string;
}

// The account is tracked from the moment this module loads, whichever root is mounted.

const sessionListeners = new Set<SessionListener>();
const userIdListeners = new Set<UserIdListener>();
let session = 0;
/** Null for a guest; undefined until the host has answered. */
let account: Account | null | undefined;
let latestLookup = 0;

// Subscribed directly, so that neither a reset of the facade nor the order of its subscribers can interfere.
new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationStateEvent').subscribe(state =>
  handleAuthEvent(state.isAuthenticated),
);
new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationEvent').subscribe(handleAuthEvent);
UserProfileModule.subscribe(() => {
  if (account) lookUpAccount({ isSignedIn: true });
});
lookUpAccount();

function handleAuthEvent(isSignedIn: boolean) {
  if (isSignedIn) {
    if (account === null) startSession(undefined);
    lookUpAccount({ isSignedIn: true });
  } else {
    latestLookup++;
    if (account !== null) startSession(null);
  }
}

async function lookUpAccount(known?: { isSignedIn: boolean }) {
  const lookup = ++latestLookup;
  const tokenRequest = undefinedOnError(Authentication.getAuthenticationToken);
  const userRequest = undefinedOnError(UserProfileModule.getUser);
  const isSignedIn = known ? known.isSignedIn : await undefinedOnError(Authentication.isAuthenticated);
  if (lookup !== latestLookup || isSignedIn === undefined) return;
  if (!isSignedIn) {
    account = null;
    reportUserId(null);
    return;
  }

  const id = (await userRequest)?.id;
  if (lookup !== latestLookup) return;
  if (id) {
    // The id is enough to tell users apart, and the token can take long on a bad network.
    if (!account || account.id) updateAccount({ id, token: account?.id === id ? account.token : undefined });
    reportUserId(id);
  }

  const token = await tokenRequest;
  if (lookup === latestLookup) updateAccount({ id, token });
}

function updateAccount(found: Account) {
  if (account && !isSameUser(account, found)) startSession(found);
  else if (!account || found.id) account = found;
}

async function undefinedOnError<Result>(request: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await request();
  } catch {
    return undefined;
  }
}

/** A user's token changes with their password, so it only decides where the host gives no id. */
const isSameUser = (one: Account, other: Account) =>
  one.id && other.id ? one.id === other.id : one.token === other.token;

function startSession(next: typeof account) {
  const userLeft = account !== null;
  account = next;
  session++;
  notify(sessionListeners, { userLeft });
  reportUserId(next && (next.id || undefined));
}

function reportUserId(userId: string | null | undefined) {
  notify(userIdListeners, userId);
}

function notify<Value>(listeners: Set<(value: Value) => void>, value: Value) {
  for (const listener of [...listeners]) {
    try {
      listener(value);
    } catch (error) {
      // The other listeners still have a user's data to clear.
      Logger.log('Logger', 'Clearing after a change of user failed', error);
    }
  }
}
