/*
 * Tests the reminder in its parts: finding an organizer to propose, following from it, the toast
 * that tells the outcome, and the sheet itself. A simulated host and backend answer the code, and
 * time moves only where a test lets it pass. Before each test the flag is on and a user with a
 * past order is signed in, so a test for nobody has to take one condition away. What was proposed
 * before is kept in storage, and some tests write or read it directly.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import type { ReactNode } from 'react';
import { host } from 'simulator/host';
import { backend, buildOrder, organizers, people } from 'simulator/services';
import { AuthenticationProvider } from '../../authentication/AuthenticationProvider';
import { MixedNavigationContainer } from '../../navigation/MixedNavigationContainer';
import { storage } from '../../storage/storage';
import { pass } from '../../testing';
import * as eligibility from './checkEligibility';
import { FollowOrganizerReminderSheet } from './FollowOrganizerReminderSheet';
import { hasUserSeenFollowOrganizerReminder, setFollowOrganizerReminderSeen } from './seenReminders';
import { useFollowOrganizerReminderActions } from './useFollowOrganizerReminderActions';
import { useFollowOrganizerReminderData } from './useFollowOrganizerReminderData';
import { useFollowOrganizerToast } from './useFollowOrganizerToast';

const { harbour, boilerHouse } = organizers;
/**
 * A plain error, which says nothing of whether the host has made the change.
 */
const refused = new Error('The host says no');

const Root = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <MixedNavigationContainer identifier="home">
      <AuthenticationProvider>{children}</AuthenticationProvider>
    </MixedNavigationContainer>
  </ThemeProvider>
);

beforeEach(async () => {
  // Besides keeping the output quiet, this lets a test examine the warnings.
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  host.state.featureFlags.enable_organizer_recommendation_sheet = true;
  host.signIn(people.jonas);
  await pass(20);
});
afterEach(() => jest.restoreAllMocks());

describe('the proposal', () => {
  async function openRoot() {
    const { result } = renderHook(useFollowOrganizerReminderData, { wrapper: Root });
    // The first render must already say that it is loading, or a caller could take the idle state
    // for a final answer.
    expect(result.current).toMatchObject({ loading: true, isEligible: false });
    await pass(20);
    return result;
  }

  // What every case without a proposal has in common. It is matched in part, so that a test can
  // replace the error.
  const idle = { isEligible: false, organizerId: null, loading: false, error: null };

  it('is the organizer of the latest event, with logo and badge', async () => {
    const event = backend.orders.ofUser(people.jonas.id).at(-1)?.event;
    const reminder = await openRoot();
    // Compared as a whole, so a field added to the state has to be added here too.
    expect(reminder.current).toEqual({
      isEligible: true,
      eventId: event?.id,
      eventName: event?.name.text,
      organizerId: boilerHouse.id,
      organizerName: 'The Boiler House',
      organizerLogoUrl: '/pictures/organizers/boiler-house.svg',
      showBadge: true,
      loading: false,
      error: null,
    });
    // The flag is asked for once, with the user's id as an attribute.
    expect(host.callsOf('FeatureFlagBridge', 'getFeatureFlagWithAttributes')).toEqual([
      ['enable_organizer_recommendation_sheet', 'user', false, { user_id: people.jonas.id }],
    ]);
    expect(host.callsOf('DevTrackerBridge', 'stopTrace').map(([trace]) => trace)).toEqual(
      ['react_get_past_orders', 'react_get_organizer_profile', 'react_get_verification_badge'].map(label => ({
        feature: 'FollowOrganizerReminder',
        label,
        variable: 'network',
      })),
    );
    // The lengths are compared too, so a fourth log entry would fail the test.
    expect(host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => action)).toMatchObject([
      { label: 'react_follow_reminder_get_past_orders_success' },
      { label: 'react_follow_reminder_get_organizer_profile_success' },
      { label: 'react_follow_reminder_get_verification_badge_success' },
    ]);
  });

  // Builds an order whose event began three hours ago and ended two hours ago, which makes it the
  // user's latest.
  const latestOrder = (event: object) => {
    const [start, end] = [-3, -2].map(hours => ({
      utc: new Date(Date.now() + hours * 3_600_000).toISOString(),
    }));
    const order = buildOrder({ id: '7' });
    // The given fields are assigned last, so { name: undefined } wipes the name that buildOrder
    // may have set.
    Object.assign(order.event ?? {}, { start, end }, event);
    backend.orders.add(people.jonas.id, order);
  };

  // The number is how many requests may go out. With 0 the orders aren't even fetched, and with 1
  // the search ends after them, before any organizer is looked up.
  it.each([
    [
      'the flag is off',
      0,
      () => {
        host.state.featureFlags.enable_organizer_recommendation_sheet = false;
      },
    ],
    ['there is no past order', 1, () => backend.orders.withdraw(people.jonas.id, '7300000003')],
    ['the organizer was proposed before', 1, () => setFollowOrganizerReminderSeen(boilerHouse.id)],
    ['the latest event has no name, whatever an older one has', 1, () => latestOrder({ name: undefined })],
    ['the latest event names no organizer', 1, () => latestOrder({ organizer: undefined })],
  ])('is nobody when %s, after %i requests', async (_name, requests, prepare) => {
    // Has to come before the hook is rendered, which starts the search at once.
    await prepare();
    const reminder = await openRoot();
    expect(reminder.current).toMatchObject(idle);
    expect(backend.requests.map(({ path }) => path)).toEqual(['/users/me/orders'].slice(0, requests));
  });

  it('goes with the user, also while it is still being looked for', async () => {
    const reminder = await openRoot();
    // Signing out must take away a proposal that is already shown.
    act(() => host.send('authenticationStateEvent', { isAuthenticated: false }));
    expect(reminder.current).toMatchObject(idle);

    // Keeps the next user's search open at the organizer, after the orders have arrived.
    backend.faults.set('GET /organizers', 'hang');
    host.signIn(people.maya);
    await pass(20);
    expect(reminder.current).toMatchObject({ loading: true, organizerId: null });
    // Second to last, because another request has gone out after it.
    expect(backend.requests.at(-2)?.path).toContain(harbour.id);

    host.signIn(people.noor);
    await pass(20);
    expect(reminder.current).toMatchObject(idle);
    // Should the held request end now, its answer belongs to the user before and must not appear.
    backend.faults.clear();
    await pass(20);
    expect(reminder.current).toMatchObject(idle);
  });

  it('is nobody after a failure that was not foreseen, which is reported', async () => {
    // Stands for a mistake in the code, as opposed to a request that fails.
    jest.spyOn(eligibility, 'checkEligibility').mockRejectedValue(new TypeError('Not a function'));
    const reminder = await openRoot();
    expect(reminder.current).toMatchObject({ ...idle, error: expect.any(TypeError) });
    await pass(10_000);
    expect(backend.analytics.named('OrganizerRecommendationLoadError')).toMatchObject([
      { category: 'follow-reminder' },
    ]);
  });
});

describe('"Follow"', () => {
  // Rendered without any provider, which is why the host receives an empty identifier below.
  const open = () => renderHook(useFollowOrganizerReminderActions).result;

  it('tells the host once, however often it is pressed, and remembers the answer', async () => {
    let answer = () => {};
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () => {
      return new Promise<void>(resolve => {
        answer = resolve;
      });
    });
    const actions = open();
    const ended = jest.fn();
    act(() => {
      // Both presses fall into one act, before a new render could disable a button, so the hook
      // itself has to hold back the second.
      for (let press = 0; press < 2; press++) actions.current.followOrganizer('7').then(ended);
    });
    await pass(20);
    expect(host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer')).toEqual([
      ['7', 'follow-reminder', ''],
    ]);
    expect(actions.current.isProcessing).toBe(true);
    expect(ended).not.toHaveBeenCalled();
    // The organizer must not count as seen before the host has answered.
    expect(await hasUserSeenFollowOrganizerReminder('7')).toBe(false);

    answer();
    await pass(20);
    // The second press makes no call of its own, but its promise still ends with the first.
    expect(ended).toHaveBeenCalledTimes(2);
    expect(actions.current).toMatchObject({ isProcessing: false, error: null });
    // The key holds the organizer's id, so each organizer is remembered separately.
    expect(await storage.get('FOLLOW_ORGANIZER_REMINDER_SEEN_7')).toBe('true');
  });

  it('fails with the host, and can then be tried again', async () => {
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () => Promise.reject(refused));
    const actions = open();
    // The caller gets the very error that the host gave, and the state holds the same one.
    await act(() => expect(actions.current.followOrganizer('7')).rejects.toBe(refused));
    expect(actions.current).toMatchObject({ isProcessing: false, error: refused });
    // After a failure the organizer may be proposed again.
    expect(await hasUserSeenFollowOrganizerReminder('7')).toBe(false);

    host.restore('FollowOrganizersBridge', 'addFollowedOrganizer');
    await act(() => actions.current.followOrganizer('7'));
    // A new attempt that succeeds also clears the error of the former one.
    expect(actions.current.error).toBeNull();
    expect(host.state.followedOrganizers).toEqual(['7']);
  });

  it('has worked if the organizer is followed, though the answer was lost', async () => {
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', async () => {
      // The follow is made before the error is thrown, so the host's list contradicts its answer,
      // and the list wins.
      host.state.followedOrganizers = ['7'];
      throw refused;
    });
    const actions = open();
    await act(() => actions.current.followOrganizer('7'));
    expect(actions.current.error).toBeNull();
  });

  it('stands when the answer can not be remembered', async () => {
    // Only remembering fails here. The follow has been made by then, so the user must not be told
    // of an error.
    jest.spyOn(storage, 'set').mockRejectedValue(refused);
    const actions = open();
    await act(() => actions.current.followOrganizer('7'));
    expect(host.state.followedOrganizers).toEqual(['7']);
    expect(console.warn).toHaveBeenCalledWith('Failed to set follow organizer reminder seen flag:', refused);
  });
});

describe('the toast', () => {
  // The notice's type is derived from showToast, so these cases follow any change to it.
  async function show(notice: Parameters<ReturnType<typeof useFollowOrganizerToast>['showToast']>[0]) {
    const { result } = renderHook(useFollowOrganizerToast, { wrapper: Root });
    await pass(20);
    act(() => result.current.showToast(notice));
  }

  it.each([
    [{ type: 'followed', name: 'Open Studio' }, "You're following Open Studio"],
    [{ type: 'followed' }, "You're following this organizer"],
  ] as const)(
    '%j offers the list of followed organizers to fingers and screen readers',
    async (notice, text) => {
      await show(notice);
      const toast = screen.getByRole('alert', { name: text });
      expect(toast.props.accessibilityActions).toEqual([{ name: 'review', label: 'Review' }]);
      // This is how a screen reader's user reaches the link, since the toast is a single element
      // to them.
      fireEvent(toast, 'accessibilityAction', { nativeEvent: { actionName: 'review' } });
      await pass(1000);
      fireEvent.press(screen.getByText('Review'));
      const review = ['/profile/organizers_followed', undefined];
      // The action and the press on the link lead to the same place, one call each.
      expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([review, review]);

      // With the second above, 4900 ms have passed since the toast appeared, and it must still
      // stand.
      await pass(3900);
      expect(screen.getByText(text)).toBeOnTheScreen();
      await pass(100);
      // Leaves time for it to disappear, so by 6000 ms it must be gone.
      await pass(1000);
      expect(screen.queryByText(text)).toBeNull();
    },
  );

  it('of a failure has nothing to review', async () => {
    await show({ type: 'error' });
    const toast = screen.getByRole('alert', { name: 'Something went wrong on our end. Try again later.' });
    // Without this, a screen reader would offer an action that the toast doesn't show.
    expect(toast.props.accessibilityActions).toBeUndefined();
    expect(screen.queryByText('Review')).toBeNull();
    expect(screen.queryByTestId('organizer-avatar')).toBeNull();
  });
});

it('the sheet answers with its three ways out, and draws what it is given of the organizer', async () => {
  const callbacks = { onFollow: jest.fn(), onDismiss: jest.fn(), onClose: jest.fn() };
  // The props come last and so replace the defaults, which lets one test draw the sheet in two
  // states.
  const sheet = (props: object) => (
    <FollowOrganizerReminderSheet
      showSheet
      eventName="Jazz"
      organizerName="Open Studio"
      organizerLogoUrl={null}
      {...callbacks}
      {...props}
    />
  );
  render(sheet({}), { wrapper: Root });
  await pass(20);
  expect(screen.getByText('Loved Jazz?')).toBeOnTheScreen();
  expect(screen.getByTestId('organizer-avatar')).toBeOnTheScreen();
  expect(screen.queryByTestId('verification-badge')).toBeNull();
  // The buttons are found by the names that a screen reader would say, so the first is "Follow
  // organizer" although it shows "Follow".
  for (const name of ['Follow organizer', 'Maybe later', 'Close']) {
    fireEvent.press(screen.getByRole('button', { name }));
  }
  // Three presses and one call each, so no button sets off two callbacks, such as dismissing and
  // closing at once.
  for (const callback of Object.values(callbacks)) expect(callback).toHaveBeenCalledTimes(1);

  // The sheet is still open after all three presses, because showSheet has not changed.
  screen.rerender(sheet({ organizerLogoUrl: '/logo.svg', showBadge: true, isLoading: true }));
  expect(screen.queryByTestId('organizer-avatar')).toBeNull();
  expect(screen.getByTestId('verification-badge')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Follow organizer' })).toBeDisabled();
});
