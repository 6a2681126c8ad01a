/*
 * Runs the entries of the feature against a simulated host and backend, and checks which step
 * comes first, what closes, and which states are reported. A recurring question is whether the
 * user has agreed to the contact sync: the tests read it indirectly, since with the permission
 * granted and the number verified, `socialLoadContacts` means agreed and
 * `socialContactsPermissions` means not. Requests set to 'hang' hold a screen in its waiting state
 * until the faults are cleared. Each test starts with the contacts permission denied, unless it
 * sets another.
 */
import { screen } from '@testing-library/react-native';
import { permissions } from 'attendee-common';
import {
  installBackButton,
  pass,
  recordAnalytics,
  sendFocus,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { agreeToSyncOnceSignedIn } from '../../contactSync/syncConsent';
import { API, mountFriends, openFriends, press } from '../../testing';
import {
  closedContainers,
  pressTwice,
  reportedStates,
  setContactsPermission,
  submitCode,
  submitNumber,
} from '../testing';
import { getOnboardingInitialRoute } from './getOnboardingInitialRoute';

/**
 * Keeps the expected warning out of the output and lets a test assert its text.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation();
let pressBack: () => boolean;
beforeEach(() => {
  setContactsPermission('denied');
  pressBack = installBackButton();
});

/**
 * The check is started first and awaited only after `pass()`, so that the work it waits for can
 * move on in between.
 */
async function firstStep() {
  const route = getOnboardingInitialRoute();
  await pass();
  return route;
}

describe('the first step', () => {
  // Only the first row meets every condition for loading contacts. Each of the next two takes one
  // away, the earlier sync or the full access. In the last, the missing phone number wins although
  // access is granted and a sync has been made.
  it.each([
    ['maya', 'granted', true, 'socialLoadContacts'],
    ['maya', 'granted', false, 'socialContactsPermissions'],
    ['maya', 'limited', true, 'socialContactsPermissions'],
    ['jonas', 'granted', true, 'socialAddPhoneNumber'],
  ] as const)('for %s with %s access, synced before: %s, is %s', async (name, status, hasSynced, route) => {
    setContactsPermission(status);
    await signIn(people[name]);
    if (hasSynced) await StorageContext.put(ContextKey.HasSyncedOnce, 'true');
    expect(await firstStep()).toBe(route);
  });

  // With 1 of 1 contacts received the suggestions count as ready and the other checks are skipped.
  // With 0 of 1 they do not, and the denied permission from `beforeEach` decides.
  it.each([
    [1, 'socialAddFriends'],
    [0, 'socialContactsPermissions'],
  ])('after a sync that has received %d of 1 contacts is %s', async (received, route) => {
    await signIn(people.maya);
    backend.socialGraph.state.synchronizations.s = { userId: people.maya.id, total: 1, received, polls: 9 };
    await StorageContext.put(ContextKey.ContactsSyncId, 's');
    expect(await firstStep()).toBe(route);
  });

  // Maya's number is verified, so this answer can come only from the fallback for a failed check.
  it('is the phone number when the permission cannot be read', async () => {
    await signIn(people.maya);
    jest.mocked(permissions.check).mockRejectedValue(new Error('No activity'));
    expect(await firstStep()).toBe('socialAddPhoneNumber');
    expect(warn).toHaveBeenCalledWith(
      'Error getting initial SG Onboarding screen, defaulting to first screen.',
    );
  });
});

// The hanging request keeps the first step unknown, so the check page stays up to be closed.
it('closes the feature from the check page, without a report', async () => {
  backend.faults.set(`GET ${API}/phonenumber`, 'hang');
  await openFriends({ route: 'onboarding' });
  expect(screen.getByTestId('CheckOnboardingStepView')).toBeOnTheScreen();
  await press('Close');
  expect(closedContainers()).toEqual(['friends']);
  expect(reportedStates()).toEqual([]);
});

it('returns to the screen below on "Cancel", without asking', async () => {
  const analytics = recordAnalytics();
  await openFriends({ user: people.jonas, route: 'introduction' });
  await press('Find friends');
  expect(screen.getByText('Can we get your number?')).toBeOnTheScreen();
  // The introduction lies below in the enclosing stack, but the phone number is the first step of
  // its own stack and so shows no back button.
  expect(screen.queryByTestId('back-button')).toBeNull();

  await press('Cancel');
  expect(screen.getByText('How to connect')).toBeOnTheScreen();
  expect(closedContainers()).toEqual([]);
  expect(reportedStates()).toEqual(['PhoneRegistrationMissing']);
  expect(analytics.names.filter(name => /maybe/i.test(name))).toEqual(['MAYBE_LATER']);
  // The user is still inside the feature, so the tab bar must not have been brought back.
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden')).not.toContainEqual(['friends', false]);
});

// Each row leaves the flow in another way, and all must withdraw the agreement that "Find friends"
// has given. In the row that closes before the first step, the hanging request keeps the check
// page up.
it.each<[string, string, () => unknown]>([
  ['"Cancel"', 'Can we get your number?', () => press('Cancel')],
  ['the way back', 'Can we get your number?', () => pressBack()],
  ['"Close" before the first step', '', () => press('Close')],
])('takes %s for a refusal of the sync, also later', async (_, step, leave) => {
  setContactsPermission('granted');
  await openFriends({ user: people.jonas, route: 'introduction' });
  if (!step) backend.faults.set(`GET ${API}/phonenumber`, 'hang');
  await press('Find friends');
  expect(screen.queryByText('Can we get your number?') !== null).toBe(step !== '');
  await leave();
  expect(screen.getByText('How to connect')).toBeOnTheScreen();

  // The number is now verified and the permission granted, so the agreement alone decides. Had it
  // survived the departure, the step would be `socialLoadContacts`.
  backend.faults.clear();
  backend.socialGraph.state.phones[people.jonas.id] = {
    phoneNumber: '+14155550199',
    verificationState: 'VERIFIED',
  };
  expect(await firstStep()).toBe('socialContactsPermissions');
});

it('reports the introduction again when the user comes back to it from the flow above', async () => {
  const analytics = recordAnalytics();
  await openFriends({ user: people.jonas, route: 'introduction' });
  sendFocus('friends', true);
  await press('Find friends');
  await press('Cancel');
  // One view is counted for the first showing and one for the return from the flow.
  expect(analytics.names.filter(name => name === 'SocialGraphFeatureIntroduction')).toHaveLength(2);
});

// The second press must not reach the introduction and close that too.
it('leaves only the flow on a double press of "Cancel"', async () => {
  await openFriends({ user: people.jonas, route: 'introduction' });
  await press('Find friends');
  await pressTwice('Cancel');
  expect(screen.getByText('How to connect')).toBeOnTheScreen();
  expect(closedContainers()).toEqual([]);
});

it('asks for the permission at once when told to, and explains limited access', async () => {
  host.state.featureFlags.social_graph_limited_contact_access = true;
  const request = setContactsPermission('limited');
  await openFriends({ route: 'onboarding?askPermissionsDirectly=true', hasSynced: true });
  // The dialog is requested on opening, without a press. The same count after "Close" below shows
  // that leaving does not ask again.
  expect(request).toHaveBeenCalledTimes(1);
  expect(screen.getByText(/your contacts are limited/)).toBeOnTheScreen();

  await press('Close');
  expect(reportedStates()).toEqual(['ContactsPermissionNotGranted']);
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
  expect(request).toHaveBeenCalledTimes(1);
});

it('shows that the number is being checked, and no permission dialog to a user who leaves meanwhile', async () => {
  const request = setContactsPermission('denied');
  await openFriends({ route: 'onboarding' });
  backend.faults.set(`GET ${API}/phonenumber`, 'hang');
  await press('Find friends');
  expect(screen.getByRole('button', { name: 'Find friends' })).toBeDisabled();
  // The user leaves while the number is still being checked. Clearing the faults afterwards lets
  // the request go on, and its late answer must not open the dialog.
  screen.unmount();
  backend.faults.clear();
  await pass();
  expect(request).not.toHaveBeenCalled();
});

it('closes the registration entry after the verification', async () => {
  await openFriends({ user: people.jonas, route: 'registration' });
  await submitNumber();
  await submitCode();
  expect(reportedStates()).toEqual(['PhoneVerified']);
  expect(closedContainers()).toEqual(['friends']);
});

// Losing and regaining focus stands for the trip to the sign-in page. The return is what makes the
// introduction look for an earlier sync. The button is still there in both rows because the
// simulated host only records the request to close.
it.each([
  [true, ['friends']],
  [false, []],
])('closes the introduction after a sign-in only if the user has synced (%s)', async (hasSynced, closed) => {
  await mountFriends('introduction');
  sendFocus('friends', true);
  await press('Sign in and find friends');
  expect(host.callsOf('NativeNavigation', 'navigateTo')[0]?.[0]).toBe('/signin?forceSocialOnboarding=true');

  sendFocus('friends', false);
  await signIn(people.jonas);
  if (hasSynced) await StorageContext.put(ContextKey.HasSyncedOnce, 'true');
  sendFocus('friends', true);
  await pass();
  expect(closedContainers()).toEqual(closed);
  expect(screen.getByRole('button', { name: 'Find friends' })).toBeOnTheScreen();
});

// A guest's agreement counts for the next sign-in only: in the first row Maya goes straight to
// loading, but Viktor, who signs in after her, is asked.
it.each([
  ['does not ask again when a guest has agreed before signing in', false, 'socialLoadContacts'],
  ['asks whoever signs in after a guest has come back without it', true, 'socialContactsPermissions'],
])('%s', async (_name, comesBack, step) => {
  await mountFriends('introduction');
  sendFocus('friends', true);
  await press('Sign in and find friends');
  sendFocus('friends', false);
  // Coming back to the introduction still signed out drops the guest's agreement, so Maya is asked
  // as well.
  if (comesBack) {
    sendFocus('friends', true);
    sendFocus('friends', false);
  }
  setContactsPermission('granted');
  await signIn(people.maya);
  expect(await firstStep()).toBe(step);
  await signIn(people.viktor);
  expect(await firstStep()).toBe('socialContactsPermissions');
});

// These entries send a guest to sign in before showing their content. Even with a guest agreement
// pending, that press must not lead to a permission request or a reading of the contacts.
it.each([
  ['friends?tab=followers', 'Followers (4)'],
  ['onboarding?askPermissionsDirectly=true', 'Find friends'],
  ['registration', 'Continue'],
  ['loadSuggestions', 'Find friends'],
])('has a guest sign in for "%s", and takes that for no agreement to the sync', async (route, found) => {
  const request = setContactsPermission('granted');
  await openFriends({ route });
  await signOut();
  await pass();
  agreeToSyncOnceSignedIn();
  await press('Sign in');
  // The plain address, without the `forceSocialOnboarding` parameter that the introduction adds.
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([['/signin', undefined]]);

  await signIn(people.maya);
  // The long wait gives an unwanted sync time to show itself before the checks below.
  await pass(10_000);
  expect(screen.getByText(found)).toBeOnTheScreen();
  expect(request).not.toHaveBeenCalled();
  expect(host.callsOf('ContactBook', 'getContacts')).toEqual([]);
});

// The close button must work for a guest too, with no error page in its place.
it('lets a guest leave whom a link has led here', async () => {
  await signOut();
  await mountFriends('friends');
  expect(screen.queryByText('Something went wrong')).toBeNull();
  await press('Close');
  expect(closedContainers()).toEqual(['friends']);
});
