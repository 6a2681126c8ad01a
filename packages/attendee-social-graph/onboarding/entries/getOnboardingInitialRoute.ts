/*
 * Works out where the onboarding starts by testing the furthest step first: ready suggestions end
 * the search, then a missing phone number, then the contacts permission and the agreement to sync.
 * Any failure on the way leads to the phone number step, so callers need no error handling.
 */
import { withTimeLimit } from 'attendee-common';
import { areSuggestionsReady } from '../../contactSync/areSuggestionsReady';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { hasAgreedToSync } from '../../contactSync/syncConsent';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';
import { Routes } from '../../Routes';

export type OnboardingInitialRoute = (typeof Routes)[
  | 'addFriends'
  | 'loadContacts'
  | 'contactsPermissions'
  | 'addPhoneNumber'];

/** The first step that the user has yet to take. Never rejects. */
export async function getOnboardingInitialRoute(
  skipToSuggestions?: boolean,
): Promise<OnboardingInitialRoute> {
  if (skipToSuggestions) return Routes.addFriends;
  try {
    // The user waits for all of these requests together.
    return await withTimeLimit(findFirstStep());
  } catch {
    console.warn('Error getting initial SG Onboarding screen, defaulting to first screen.');
    return Routes.addPhoneNumber;
  }
}

async function findFirstStep(): Promise<OnboardingInitialRoute> {
  if (await areSuggestionsReady()) return Routes.addFriends;
  const permission = await DeviceContacts.checkPermissionStatus();
  if (!(await isPhoneNumberVerified())) return Routes.addPhoneNumber;
  // A granted permission alone is not enough: without the agreement the user still gets the
  // permissions step. The agreement is looked up only when the permission is 'granted', so
  // 'limited' leads to that step too.
  const maySync = permission === 'granted' && (await hasAgreedToSync());
  return maySync ? Routes.loadContacts : Routes.contactsPermissions;
}
