import { currentSession } from 'attendee-common';
import { ContextKey } from './StorageContext';
import { SyncSession } from './SyncSession';

/** Of the user who has pressed "Find friends" on a page that explains what is shared. */
let agreement: SyncSession | undefined;

/** The session of a guest who has pressed it. Their sign-in starts the next one. */
let guestSession: number | undefined;

export function agreeToSync() {
  agreement = new SyncSession();
}

export function agreeToSyncOnceSignedIn() {
  guestSession = currentSession();
}

/** For a user who leaves the onboarding: a later press elsewhere explains nothing, and must lead to the page again. */
export function withdrawAgreement() {
  agreement = undefined;
  guestSession = undefined;
}

/** For a guest who comes back without having signed in. Whoever signs in later may be somebody else. */
export function forgetGuestAgreement() {
  if (guestSession === currentSession()) guestSession = undefined;
}

/**
 * Whether this very user has agreed to the upload of the address book, now or for an earlier sync. The phone's
 * permission doesn't tell: anybody may have granted it, and a link can open every page.
 */
export async function hasAgreedToSync(): Promise<boolean> {
  if (guestSession !== undefined && currentSession() === guestSession + 1) {
    guestSession = undefined;
    agreeToSync();
  }
  const hasJustAgreed = await agreement?.confirmUser().then(
    () => true,
    () => false,
  );
  return hasJustAgreed || (await new SyncSession().readOwn(ContextKey.HasSyncedOnce)) === 'true';
}

/** Not a failure to show or track: the user has yet to be asked. */
export class NoConsentError extends Error {
  constructor() {
    super('The user has not agreed to the contact sync');
    this.name = 'NoConsentError';
  }
}
