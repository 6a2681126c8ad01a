import { Authentication } from '../authentication/Authentication';
import { HostEventSubscribers } from '../host';
import { Logger } from '../logger/Logger';
import { UserProfileModule } from '../userProfile/UserProfileModule';

/** Calls back when a user has left: signed out, or replaced by another. */
export function onAccountChange(listener: () => void): () => void {
  return onSessionChange(({ userLeft }) => {
    if (userLeft) listener();
  });
}

/** Calls back at every change of who is there, a guest's sign-in included. For what is cheap to fetch anew. */
export function onSessionChange(listener: SessionListener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Calls back with the id of the user who is there, each time that the host has told it. */
export function onUserKnown(listener: (userId: string) => void) {
  knownUserListeners.add(listener);
}

/** The work's result, or an `AccountChangedError` when somebody else is there by then. */
export function whileSameAccount<Result>(work: Promise<Result>): Promise<Result> {
  const begun = session;
  return work.finally(() => {
    if (session !== begun) throw new AccountChangedError();
  });
}

class AccountChangedError extends Error {
  constructor() {
    super('The user has changed in the meantime');
    this.name = 'AccountChangedError';
  }
}

type SessionListener = (change: { userLeft: boolean }) => void;

interface Account {
  id?: string;
  token?: string;
}

// From here on: who is there is followed from the moment this module loads, whichever root is mounted.

const listeners = new Set<SessionListener>();
const knownUserListeners = new Set<(userId: string) => void>();
let session = 0;
/** Null for a guest; undefined until the host has said who is there. */
let account: Account | null | undefined;
let latestQuestion = 0;

// Straight from the host: no reset of the facade and no order of its subscribers may come between.
new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationStateEvent').subscribe(state =>
  followSignIn(state.isAuthenticated),
);
new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationEvent').subscribe(followSignIn);
UserProfileModule.subscribe(() => {
  if (account) askWhoIsThere({ isSignedIn: true });
});
askWhoIsThere();

function followSignIn(isSignedIn: boolean) {
  if (isSignedIn) {
    if (account === null) changeTo(undefined);
    askWhoIsThere({ isSignedIn: true });
  } else {
    latestQuestion++;
    if (account !== null) changeTo(null);
  }
}

async function askWhoIsThere(known?: { isSignedIn: boolean }) {
  const question = ++latestQuestion;
  const tokenAnswer = answerOf(Authentication.getAuthenticationToken);
  const [isSignedIn, user] = await Promise.all([
    known ? known.isSignedIn : answerOf(Authentication.isAuthenticated),
    answerOf(UserProfileModule.getUser),
  ]);
  if (question !== latestQuestion || isSignedIn === undefined) return;
  const id = isSignedIn ? user?.id : undefined;
  // The id tells by itself who is there: on a bad network the token can take long.
  if (id && (!account || account.id)) follow({ id, token: account?.id === id ? account.token : undefined });
  if (id) for (const listener of knownUserListeners) listener(id);

  const token = await tokenAnswer;
  if (question === latestQuestion) follow(isSignedIn ? { id, token } : null);
}

function follow(found: Account | null) {
  if (account && found && !isSame(account, found)) changeTo(found);
  else if (!account || found?.id) account = found;
}

async function answerOf<Answer>(ask: () => Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await ask();
  } catch {
    return undefined;
  }
}

/** A user's token changes with their password, so it only decides where the host does not tell the id. */
const isSame = (one: Account, other: Account) =>
  one.id && other.id ? one.id === other.id : one.token === other.token;

function changeTo(next: typeof account) {
  const userLeft = account !== null;
  account = next;
  session++;
  for (const listener of [...listeners]) {
    try {
      listener({ userLeft });
    } catch (error) {
      // The others still have a user's data to clear.
      Logger.log('Logger', 'Clearing after a change of user failed', error);
    }
  }
}
