/*
 * Runs `nextAccount` through a table of state, news, expected state and expected change. Each row
 * calls the function once, so a longer story is spread over rows in which the outcome of one is
 * the state of another: a start, a sign-out that leaves it uncertain, a sign-in that makes it
 * `returning`, then the first id.
 */
import { type Account, type AccountChange, type AccountNews, nextAccount, STARTING } from './nextAccount';

const nobody: Account = { status: 'nobody' };
/**
 * Differs from `nobody` in what a sign-in makes of it: `returning` rather than `arriving`, so
 * saved data can still be claimed once the host is overdue.
 */
const uncertain: Account = { status: 'nobody', isUncertain: true };
const maya: Account = { status: 'user', id: 'maya' };
const jonas: Account = { status: 'user', id: 'jonas' };
const returning: Account = { status: 'returning', isOverdue: false };
const overdue: Account = { status: 'returning', isOverdue: true };
/**
 * Built on `overdue`, since `takenFor` news is ignored while the host may still name the user.
 */
const takenForMaya: Account = { ...overdue, takenFor: 'maya' };
const arriving: Account = { status: 'arriving', isOverdue: false };

const signedIn: AccountNews = { type: 'signedIn' };
const signedOut: AccountNews = { type: 'signedOut' };
/**
 * At `STARTING` this gives a plain `nobody` and no change, where `signedOut` gives the uncertain
 * one and 'started'. From `maya` both end in 'left'.
 */
const foundSignedOut: AccountNews = { type: 'foundSignedOut' };
const late: AccountNews = { type: 'overdue' };
const namedMaya: AccountNews = { type: 'named', id: 'maya' };
/**
 * Means 'left' where it contradicts an id already in use, whether that came from the host or from
 * `takenFor`. Where there is none, as in `returning`, an id only fills the gap and the session
 * goes on.
 */
const namedJonas: AccountNews = { type: 'named', id: 'jonas' };
const asMaya: AccountNews = { type: 'takenFor', id: 'maya' };
const asJonas: AccountNews = { type: 'takenFor', id: 'jonas' };

it.each<[string, Account, AccountNews, Account, AccountChange?]>([
  ['a start with somebody signed in', STARTING, signedIn, returning],
  ['a start as a guest, whose last user may come back', STARTING, foundSignedOut, nobody],
  ['a sign-out before anything else', STARTING, signedOut, uncertain, 'started'],
  ['a second event for it', uncertain, signedOut, uncertain],
  ['a sign-in right after it, from the keychain', uncertain, signedIn, returning, 'started'],
  ['a sign-out that the host confirms when asked', uncertain, foundSignedOut, nobody],
  ['a sign-out that no sign-in has followed at once', uncertain, late, nobody],
  [
    'a sign-out from a host that has said nothing else, after saved data was shown',
    { status: 'starting', isOverdue: true, takenFor: 'maya' },
    signedOut,
    uncertain,
    'left',
  ],
  ['the first id of a signed-in user', returning, namedMaya, maya],
  ['an id from a host that fails to say whether anybody is signed in', STARTING, namedMaya, maya],
  ['a sign-out before the first id', returning, signedOut, nobody, 'left'],

  ['a new token', maya, signedIn, maya],
  ['the same id again', maya, namedMaya, maya],
  ['a host that fails or hangs after it has named the user', maya, late, maya],
  ['another id', maya, namedJonas, jonas, 'left'],
  ['a sign-out', maya, signedOut, nobody, 'left'],
  ['a sign-out that no event has told', maya, foundSignedOut, nobody, 'left'],
  ['a second event for one sign-out', nobody, signedOut, nobody],

  ["a guest's sign-in", nobody, signedIn, arriving, 'started'],
  ['the first id after a sign-in', arriving, namedMaya, maya],
  ['a sign-out before the first id after a sign-in', arriving, signedOut, nobody, 'left'],
  ['a late profile of somebody who has signed out', nobody, namedMaya, nobody],

  ['a host that takes too long to name the user', returning, late, overdue],
  ['saved data while the host may still name the user', returning, asMaya, returning],
  ['saved data for somebody whom the host does not name', overdue, asMaya, takenForMaya],
  ['saved data of a second user', takenForMaya, asJonas, takenForMaya],
  [
    'saved data for somebody who has just signed in',
    { ...arriving, isOverdue: true },
    asMaya,
    { ...arriving, isOverdue: true },
  ],
  ['the id for which the user was taken', takenForMaya, namedMaya, maya],
  ["another id, once somebody else's data was shown", takenForMaya, namedJonas, jonas, 'left'],
  [
    'a start as a guest, after saved data was shown',
    { status: 'starting', isOverdue: true, takenFor: 'maya' },
    foundSignedOut,
    nobody,
    'left',
  ],
  ['a sign-out that is found after saved data was shown', takenForMaya, foundSignedOut, nobody, 'left'],
])('%s', (_news, account, news, next, change = undefined) => {
  const result = nextAccount(account, news);
  // `toEqual` treats a missing `change` like an undefined one, so a row without a fifth entry
  // demands that the session goes on. `hear` compares accounts by identity, hence the stricter
  // check below for rows that pass one constant twice.
  expect(result).toEqual({ account: next, change });
  // Listeners are told of every new account.
  if (next === account) expect(result.account).toBe(account);
});
