import { Authentication } from '../authentication/Authentication';
import { HostEventSubscribers } from '../host';
import { Listeners } from '../listeners/Listeners';
import { Logger } from '../logger/Logger';
import { startTimeLimit } from '../timeLimits/startTimeLimit';
import { timeLimits } from '../timeLimits/timeLimits';
import { withTimeLimit } from '../timeLimits/withTimeLimit';
import { UserProfileModule } from '../userProfile/UserProfileModule';
import {
  type Account,
  type AccountChange,
  type AccountNews,
  isAwaited,
  isSignedIn,
  nextAccount,
  STARTING,
  userIdOf,
} from './nextAccount';

/** Who is here. `nextAccount` says what follows from each of the host's messages. */
export const currentAccount = (): Account => account;

/** Counts up whenever somebody signs in or out. */
export const currentSession = (): number => session;

/** Calls the listener whenever more is known about who is here, or somebody else is. */
export const followAccount = (listener: (account: Account, change?: AccountChange) => void): (() => void) =>
  listeners.subscribe(change => {
    try {
      listener(account, change);
    } catch (error) {
      // The other listeners still have a user's data to clear.
      Logger.log('Logger', 'Clearing after a change of user failed', error);
    }
  });

/** Calls the listener when a user has signed out or was replaced by another. */
export const onUserLeft = (listener: () => void): (() => void) =>
  followAccount((_account, change) => {
    if (change === 'left') listener();
  });

/**
 * Calls the listener once what is saved of a user can be removed. Some hosts report a sign-out until they have read the
 * keychain, and without a network the user's tickets would then be gone for good.
 */
export const onUserGone = (listener: (userId: string) => void) => departures.subscribe(listener);

/** Like `onUserLeft`, but also when a guest signs in. For data that is cheap to refetch. */
export const onSessionChange = (listener: () => void): (() => void) =>
  followAccount((_account, change) => {
    if (change) listener();
  });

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

/** Resolves once the host has said who is here, or has taken too long. */
export async function accountSettled(): Promise<void> {
  if (!isAwaited(account)) return;
  await new Promise<void>(resolve => {
    const stop = followAccount(() => {
      if (isAwaited(account)) return;
      stop();
      resolve();
    });
  });
}

/**
 * Claims saved data of the user for whoever is here, and returns whether it may be shown. Somebody whom the host
 * doesn't name is taken for its owner from then on, if they were signed in already when the app started: a silent host
 * must not keep anybody from their tickets.
 */
export function claimDataOf(userId: string): boolean {
  hear({ type: 'takenFor', id: userId });
  return userId === userIdOf(account);
}

/** Asks the host again who is here. Resolves, never rejects, once it has said whether anybody is signed in. */
export async function lookUpAccount(isRepeated = false): Promise<void> {
  const request = ++requests;
  try {
    const isAuthenticated = await Authentication.isAuthenticated();
    // The sign-out that came meanwhile may have been the host's state before it had read the keychain.
    const isOvertaken = account.status === 'nobody' && request < latestAnswered;
    if (isOvertaken && !isRepeated) return lookUpAccount(true);
    // Some hosts report one whenever they are asked.
    const answered = isOvertaken ? latestAnswered : request;
    receive(answered, { type: isAuthenticated ? 'signedIn' : 'foundSignedOut' });
  } catch {
    // The profile may still tell.
  }
  if ('isOverdue' in account) nameUser();
}

/** Asks the host for the current user's id: undefined for a guest. Rejects when the host can't say. */
export async function lookUpUserId(): Promise<string | undefined> {
  const request = ++requests;
  const id = (await UserProfileModule.getUser())?.id || undefined;
  if (id) receive(request, { type: 'named', id });
  return id;
}

// The account is followed from the moment this module loads, whichever root is mounted.

const NAMING_TIMEOUT_MS = 1000;
const listeners = new Listeners<AccountChange | undefined>();
const departures = new Listeners<string>();
let account = STARTING;
let session = 0;
/** Counts the requests to the host, and its events with them. */
let requests = 0;
let latestAnswered = 0;

// Subscribed directly, so that neither a reset of the facade nor the order of its subscribers can interfere.
new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationStateEvent').subscribe(state =>
  followSignIn(state.isAuthenticated),
);
new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationEvent').subscribe(followSignIn);
UserProfileModule.subscribe(nameUser);
waitForName();
lookUpAccount();

function followSignIn(isAuthenticated: boolean) {
  receive(++requests, { type: isAuthenticated ? 'signedIn' : 'signedOut' });
  if (isAuthenticated) nameUser();
}

/** The host may know a new user only once it has their token, and that can take long on a bad network. */
async function nameUser() {
  const lookUp = () => lookUpUserId().catch(() => undefined);
  lookUp();
  await Authentication.getAuthenticationToken().catch(() => undefined);
  lookUp();
}

/** Ignores the answer to a request if a later one was answered first. */
function receive(request: number, news: AccountNews) {
  if (request < latestAnswered) return;
  latestAnswered = request;
  hear(news);
}

function hear(news: AccountNews) {
  // Before the host has said that anybody is signed in, its sign-out may only mean that it has yet to read the keychain.
  const formerId = isSignedIn(account) ? userIdOf(account) : undefined;
  const next = nextAccount(account, news);
  if (next.account === account) return;
  account = next.account;
  if (next.change) session++;
  if (next.change) waitForName();
  listeners.notify(next.change);
  if (next.change === 'left' && formerId) confirmDeparture(formerId);
}

/** A host that has reported the sign-out by mistake still names the user at once. They may also be back by the end. */
async function confirmDeparture(userId: string) {
  const user = await withTimeLimit(UserProfileModule.getUser(), timeLimits.lookup).catch(() => undefined);
  if (user?.id !== userId && userIdOf(account) !== userId) departures.notify(userId);
}

function waitForName() {
  const sessionAtStart = session;
  startTimeLimit(() => {
    if (session === sessionAtStart) hear({ type: 'overdue' });
  }, NAMING_TIMEOUT_MS);
}
