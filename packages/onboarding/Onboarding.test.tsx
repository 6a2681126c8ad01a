/*
 * Tests the onboarding as a user goes through it: which step comes first, what skipping does, and
 * when the flow closes. Each test sets flags, permissions and backend faults first, then opens the
 * flow and presses buttons by name. A step is recognised by its title. Several tests hold back an
 * answer to see what the user meets while the next step is being looked up.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { permissions, storage } from 'attendee-common';
import { pass, poseAs, recordAnalytics } from 'attendee-common/testing';
import { Platform } from 'react-native';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import type { OnboardingProps } from './Onboarding';
import { holdBack, isClosed, openOnboarding, press } from './testing';

/**
 * The titles by which the tests tell the steps apart.
 */
const LOCATION = 'Where are we making plans?';
const NOTIFICATIONS = 'Want to hear about cool stuff?';
const INTERESTS = 'What are you interested in?';
const PHONE_NUMBER = 'Can we get your number?';

const SUGGESTIONS_FLAG = 'enable_organizer_suggestions_onboarding';
const SOCIAL_FLAG = 'enable_social_graph_onboarding';

// Silences the console for each test; `afterEach` brings it back along with the other mocks.
beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Must be called before the flow opens, as the first step can depend on the flags.
 */
function setFlags(...flags: string[]) {
  for (const flag of flags) host.state.featureFlags[flag] = true;
}

describe('the first step', () => {
  const returning = { hasSeenOnboardingBefore: true };
  // Each row gives a name, the props, the user, the flags that are on and the title expected. The
  // guest gets the location step even though the social steps alone were asked for. The text
  // 'false' must count as false, although any text that isn't empty is truthy in JavaScript.
  it.each<[string, OnboardingProps, typeof people.jonas | undefined, string[], string]>([
    ['a guest', { showSocialOnboardingOnly: true }, undefined, [], LOCATION],
    ['a new user', {}, people.jonas, [SUGGESTIONS_FLAG], LOCATION],
    ['a returning user', returning, people.jonas, [SUGGESTIONS_FLAG], INTERESTS],
    ['a returning user without the flag', returning, people.jonas, [], PHONE_NUMBER],
    ['the social steps alone', { showSocialOnboardingOnly: 'true' }, people.jonas, [], PHONE_NUMBER],
    ['a flag that the host passes as text', { hasSeenOnboardingBefore: 'false' }, people.jonas, [], LOCATION],
    ['a path', { initialRoute: '/Notifications' }, people.jonas, [], NOTIFICATIONS],
  ])('for %s', async (_, props, user, flags, title) => {
    setFlags(...flags);
    await openOnboarding({ user, ...props });
    expect(screen.getByText(title)).toBeOnTheScreen();
  });

  // The sign-in check never settles, so the flow must stay on its checking view and ask neither
  // for the location nor for the categories.
  it('waits for the sign-in, and loads nothing before', async () => {
    host.override('AuthenticationBridge', 'isAuthenticated', () => new Promise(() => {}));
    await openOnboarding();
    expect(screen.getByTestId('CheckOnboardingStepView')).toBeOnTheScreen();
    expect(host.callsOf('UserLocationModule', 'getCurrentLocation')).toEqual([]);
    expect(backend.requestsTo('GET /api/v3/categories')).toEqual([]);
  });

  // Without an answer the checking view stays at first. After `pass(15_000)` the flow has given up
  // waiting and shows the phone number step.
  it('does not wait for a social service that never answers', async () => {
    backend.faults.set('GET /socialgraph/api/v1/phonenumber', 'hang');
    await openOnboarding({ user: people.maya, showSocialOnboardingOnly: true });
    expect(screen.getByTestId('CheckOnboardingStepView')).toBeOnTheScreen();
    await pass(15_000);
    expect(screen.getByText(PHONE_NUMBER)).toBeOnTheScreen();
  });
});

// Opening the step must not bring up the system's question; just the press on the button may.
it('explains why before it asks for the contacts', async () => {
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('denied');
  await openOnboarding({ user: people.maya, showSocialOnboardingOnly: true });
  expect(request).not.toHaveBeenCalled();
  await press('Find friends');
  expect(request).toHaveBeenCalledWith('contacts');
});

// The first press brings up a question and leaves the flow open; 'No thanks' then closes it.
it('asks before it skips a social step, then closes', async () => {
  await openOnboarding({ user: people.jonas, hasSeenOnboardingBefore: true });
  await press('Skip');
  expect(isClosed()).toBe(false);
  await press('No thanks');
  expect(isClosed()).toBe(true);
});

const SKIPPED_LOCATION = 'hasSkippedLocationScreen';
const SKIPPED_NOTIFICATIONS = 'hasSkippedNotificationsScreen';

// Android asks for notifications at run time from API level 33 on, so at 32 that step is left out
// and one skip closes the flow. The version has no bearing on the iOS row.
it.each([
  ['ios', 0, ['Location', 'Notifications']],
  ['android', 33, ['Location', 'Notifications']],
  ['android', 32, ['Location']],
] as const)('lets a guest skip every step on %s %s', async (platform, version, steps) => {
  poseAs(platform);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  const { names } = recordAnalytics();
  await openOnboarding();
  // The first step has nothing to go back to.
  expect(screen.queryByRole('button', { name: 'Back to previous screen' })).toBeNull();
  for (const _ of steps) {
    expect(isClosed()).toBe(false);
    await press('Skip');
  }
  expect(isClosed()).toBe(true);
  expect(names.filter(name => name === 'MaybeLater')).toHaveLength(steps.length);
  expect(await storage.get(SKIPPED_LOCATION)).toBe('true');
  // A step that was never shown must not be stored as skipped.
  expect(await storage.get(SKIPPED_NOTIFICATIONS)).toBe(steps.length > 1 ? 'true' : null);
});

// Both presses come before any pending work can run, so the second meets the same button while the
// first is still being handled.
it('takes a double press of "Skip" for one', async () => {
  const { names } = recordAnalytics();
  await openOnboarding();
  const skip = screen.getByRole('button', { name: 'Skip' });
  fireEvent.press(skip);
  fireEvent.press(skip);
  await pass();
  expect(names.filter(name => name === 'MaybeLater')).toHaveLength(1);
});

it('leaves a skipped step at once, and looks up the next one behind it', async () => {
  setFlags(SUGGESTIONS_FLAG);
  await openOnboarding({ user: people.noor, initialRoute: 'Interests' });
  const suggestions = 'POST /destination/organizers/suggestions';
  // Set after the Interests step has opened, so that the lookup behind the skip is what hangs.
  backend.faults.set(suggestions, 'hang');
  await press('Skip');
  // The step gives way to a loading view although the next one isn't known yet.
  expect(screen.queryByText(INTERESTS)).toBeNull();
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();

  backend.faults.clear(suggestions);
  await pass();
  expect(screen.getByText("We think you'll love these organizers")).toBeOnTheScreen();
  // Still below the next step, which slides over it.
  expect(screen.getByLabelText('Loading', { includeHiddenElements: true })).toBeOnTheScreen();
  // Going back must show the step itself again, not the loading view that had replaced it.
  await press('Back to previous screen');
  expect(screen.getByText(INTERESTS)).toBeOnTheScreen();
});

// The counterpart of the test above: no lookup is needed here, so a loading view would just flash.
// `pass(10)` is short enough to look while the slide is still under way.
it('leaves a step as it is while the next one, which is known, slides over it', async () => {
  await openOnboarding();
  fireEvent.press(screen.getByRole('button', { name: 'Skip' }));
  await pass(10);
  expect(screen.getByText(NOTIFICATIONS)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Loading', { includeHiddenElements: true })).toBeNull();
});

// Each row gives the flag that causes a lookup, the presses that lead to the step under test, the
// endpoint to hold back, and the step that "Back" leads to.
it.each([
  [SOCIAL_FLAG, ['Skip'], 'GET /socialgraph/api/v1/phonenumber', LOCATION],
  [SUGGESTIONS_FLAG, ['Skip', 'Skip'], 'POST /destination/organizers/suggestions', NOTIFICATIONS],
])(
  'leaves a user on the step before who has gone back meanwhile, with %s',
  async (flag, before, endpoint, title) => {
    setFlags(flag);
    await openOnboarding({ user: people.noor });
    for (const name of before) await press(name);
    // Held back just before the skip that needs it, so the earlier steps load normally.
    const release = holdBack(endpoint);
    await press('Skip');
    await press('Back to previous screen');
    // The answer comes after the user has gone back. It must neither move the flow on nor close
    // it.
    await release();
    expect(screen.getByText(title)).toBeVisible();
    expect(isClosed()).toBe(false);
  },
);

// With both flags the interests come before the phone number. With none nothing is left, and
// undefined stands for a closed flow.
it.each<[string[], string | undefined]>([
  [[SUGGESTIONS_FLAG, SOCIAL_FLAG], INTERESTS],
  [[SOCIAL_FLAG], PHONE_NUMBER],
  [[], undefined],
])('leads a user from the notifications with the flags %j to %s', async (flags, title) => {
  setFlags(...flags);
  // The user refuses the permission: the flow goes on all the same, and the event reports 'false'.
  host.state.notificationsAllowed = false;
  const { params } = recordAnalytics();
  await openOnboarding({ user: people.jonas, initialRoute: 'Notifications' });
  await press('Allow notifications');
  expect(params).toMatchObject({ RequestNotificationsSubmit: { submission: 'false' } });
  expect(isClosed()).toBe(title === undefined);
  if (title) expect(screen.getByText(title)).toBeOnTheScreen();
  const asked = host.callsOf('FeatureFlagBridge', 'getFeatureFlagWithAttributes');
  // Without the suggestions flag the social one decides, and it has to be asked for with the
  // user's location.
  if (!flags.includes(SUGGESTIONS_FLAG))
    expect(asked).toContainEqual([SOCIAL_FLAG, 'anonymous', false, { location: 'US' }]);
});

// The permission is already there, so the host must not be asked, yet the event still reports
// 'true'. A guest has no further step, so the flow closes.
it('does not ask again for notifications that Android allows already', async () => {
  poseAs('android');
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  const { params } = recordAnalytics();
  await openOnboarding({ initialRoute: 'Notifications' });
  await press('Allow notifications');
  expect(host.callsOf('NotificationPermissionBridge', 'requestNotificationPermission')).toEqual([]);
  expect(params).toMatchObject({ RequestNotificationsSubmit: { submission: 'true' } });
  expect(isClosed()).toBe(true);
});

// Looks at the last call, which is the state the tab bar is left in: hidden on Android, visible on
// iOS.
it.each([
  ['ios', false],
  ['android', true],
] as const)('hides the tab bar on %s: %s', async (platform, hidden) => {
  poseAs(platform);
  await openOnboarding();
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden').at(-1)).toEqual(['onboarding', hidden]);
});
