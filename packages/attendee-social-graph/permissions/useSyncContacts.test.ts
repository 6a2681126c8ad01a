/*
 * Checks where agreeing to the contact sync leads and which states reach the host. agree sets the
 * permission status, renders the hook and calls its button handler, after which the tests read the
 * recorded navigation and broadcasts. The dismissal test calls its function directly, without the
 * hook.
 */
import { renderHook } from '@testing-library/react-native';
import { type PermissionStatus, permissions, storage } from 'attendee-common';
import { pass, signIn, TestRoot } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { broadcastOnboardingStepDismissedIfNeeded } from './onboardingBroadcasts';
import { useSyncContacts } from './useSyncContacts';

/**
 * Both spies live as long as the module, so calls would add up across tests if agree did not reset
 * this one.
 */
const request = jest.spyOn(permissions, 'request');
const check = jest.spyOn(permissions, 'check');
jest.spyOn(console, 'warn').mockImplementation();

const paths = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);
const broadcasts = () => host.callsOf('SocialOnboardingModule', 'setOnboardingState').flat();

async function agree(status: PermissionStatus, options?: Parameters<typeof useSyncContacts>[0]) {
  // The dialog answers "denied" whatever the test's status is, so the expected paths come out only
  // if the hook goes by the check and not by this answer.
  request.mockReset().mockResolvedValue('denied');
  check.mockResolvedValue(status);
  const { result } = renderHook(() => useSyncContacts(options), { wrapper: TestRoot });
  // Lets the hook finish loading before the button is pressed.
  await pass();
  result.current.syncContactsButtonHandler();
  await pass();
}

// Limited access has a page of its own only with the flag on and from the profile; in the other
// two limited rows it leads on like full access.
it.each([
  ['granted', true, 'PROFILE', '/socialLoadContacts', []],
  ['limited', true, 'PROFILE', '/limitedContactsPermission', []],
  ['limited', true, 'ONBOARDING', '/socialLoadContacts', []],
  ['limited', false, 'PROFILE', '/socialLoadContacts', []],
  ['blocked', true, 'PROFILE', '/contactsPermissionRequired', ['ContactsPermissionNotGranted']],
] as const)('leads on with %s access, flag %s, from %s', async (status, flag, displayType, path, states) => {
  host.state.featureFlags.social_graph_limited_contact_access = flag;
  await signIn(people.maya);
  await agree(status, { displayType });
  expect(paths()).toEqual([path]);
  expect(broadcasts()).toEqual(states);
  // Completion is stored for blocked access too, because it records the user's agreement and not
  // the outcome.
  expect(await storage.get('socialGraphOnboardingCompleted')).toBe('true');
});

it('asks for the phone number before the permission', async () => {
  // This user has no verified number in the simulator, unlike the one in the test above.
  await signIn(people.jonas);
  await agree('granted');
  expect(paths()).toEqual(['/socialAddPhoneNumber']);
  expect(request).not.toHaveBeenCalled();
});

it('trusts a verification that has just happened', async () => {
  await signIn(people.jonas);
  await agree('granted', { phoneNumberVerified: true });
  expect(paths()).toEqual(['/socialLoadContacts']);
  // The param replaces the status check, so the service is not asked at all.
  expect(backend.requestsTo('GET /socialgraph')).toEqual([]);
});

it.each([
  ['socialVerifyPhoneNumber', ['PhoneRegistrationMissing']],
  ['socialContactsPermissions', ['ContactsPermissionNotGranted']],
  ['loadFriendsSuggestions', ['SuggestionsFailedToLoad']],
  ['socialAddFriends', []],
])('tells the host about a dismissal on %s', (name, states) => {
  broadcastOnboardingStepDismissedIfNeeded({ name });
  expect(broadcasts()).toEqual(states);
});
