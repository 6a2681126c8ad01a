/*
 * Plays the reminders through the whole Discover root against a simulated host and backend, apart
 * from one table that calls the location condition directly. Most tests first arrange storage,
 * permissions or faults, then open Discover, and judge by the titles on screen and the tracked
 * events. The order matters: what is stored before opening decides what is due, and opening itself
 * counts as an app open. Leaving and regaining focus stands for the next visit.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { permissions, storage } from 'attendee-common';
import { pass, poseAs, signIn, signOut, tap } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { focusDiscover, openDiscover, trackedEvents } from '../testing';
import { shouldShowLocationReminderSheet } from './reminderConditions';

const LOCATION = 'Set your location';
const FOLLOW = /^Loved /;
/**
 * A title that isn't there gives false, whereas `queryByText` throws when several match.
 */
const isShown = (title: string | RegExp) => screen.queryByText(title) !== null;

/**
 * Lets time pass after the press, so that what it sets off has happened before the next check.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(1000);
}

/**
 * Makes the location reminder due from the second app open on: the host has no place and
 * onboarding's step counts as skipped.
 */
async function skipLocationStep() {
  host.state.place = null;
  await storage.set('hasSkippedLocationScreen', 'true');
}

beforeEach(async () => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // Opening Discover raises this to 2. That is past the first app open, and one more than the
  // login session of 1 set for the follow-organizer tests.
  await storage.set('timesAppHasBeenOpened', '1');
  // The analytics outbox outlives a test.
  await pass(11_000);
  // Emptied after the wait, so that late events of an earlier test have arrived and are dropped
  // too.
  backend.analytics.events.length = 0;
});
// Also undoes the permission answers that single tests put in place.
afterEach(() => jest.restoreAllMocks());

// Each row but the first breaks one condition of a reminder that is otherwise due.
it.each<[string, () => unknown, boolean]>([
  ['everything holds', () => {}, true],
  ['it is the first app open', () => storage.set('timesAppHasBeenOpened', '1'), false],
  ['it was shown before', () => storage.set('locationReminderShown', 'true'), false],
  ['a location is stored', () => storage.set('location', '{"place_id":"1","name":"Here"}'), false],
  ['the step was not skipped', () => storage.remove('hasSkippedLocationScreen'), false],
  ['access is granted', () => jest.spyOn(permissions, 'check').mockResolvedValue('granted'), false],
])('decides on the location reminder when %s', async (_, arrange, shown) => {
  await skipLocationStep();
  // Nothing is mounted here to raise the count, so the second app open is stored outright.
  await storage.set('timesAppHasBeenOpened', '2');
  // Comes last, so that it can overwrite what the lines above have stored.
  await arrange();
  expect(await shouldShowLocationReminderSheet()).toBe(shown);
});

it('opens no location reminder when the permission check fails', async () => {
  await skipLocationStep();
  // The rejection passes through `shouldShowLocationReminderSheet`, so whoever calls it has to
  // take a failure as not due.
  jest.spyOn(permissions, 'check').mockRejectedValue(new Error('no'));
  await openDiscover();
  expect(isShown(LOCATION)).toBe(false);
});

// Focus and a further second don't bring the sheet while the announcement is open; closing the
// announcement does.
it('asks for the location once the announcement is closed', async () => {
  await skipLocationStep();
  host.state.canShowAnnouncement = true;
  await openDiscover();
  await focusDiscover(true);
  await pass(1000);
  expect(isShown(LOCATION)).toBe(false);
  await press('Close');
  expect(isShown(LOCATION)).toBe(true);
});

// The link has already put the tab in Chicago, so this shows that a later choice in the sheet
// replaces the link's place.
it('takes the tab to the location that the user sets, also after a link to another place', async () => {
  await skipLocationStep();
  await openDiscover({ locationSlug: 'il--chicago' });
  expect(screen.getByTestId('search-overlay')).toHaveTextContent(/in Chicago/);
  await press('Search for a location');
  await press('Miami, Florida');
  expect(screen.getByTestId('search-overlay')).toHaveTextContent(/in Miami/);
});

it("shows a link's results at the location that the user sets after the link's place wasn't found", async () => {
  await skipLocationStep();
  // The lookup of the link's place fails, which leaves an error in place of results. Choosing a
  // location has to clear the error and keep the link's query.
  backend.faults.set('GET /geo/place_from_location_slug', { status: 500 });
  await openDiscover({ locationSlug: 'il--chicago', isSearchResults: 'true', query: 'jazz' });
  expect(isShown('Something went wrong')).toBe(true);
  await press('Search for a location');
  await press('Miami, Florida');
  expect(isShown('Something went wrong')).toBe(false);
  expect(screen.getByTestId('search-overlay')).toHaveTextContent(/jazz.*in Miami/);
});

it('offers notifications over the list in which the user saves an event', async () => {
  await storage.set('hasSkippedNotificationsScreen', 'true');
  jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  await signIn(people.maya);
  await openDiscover();
  await pass(3000);
  fireEvent.press(screen.getAllByRole('button', { name: /^View all events in/ })[0] as never);
  await pass(3000);
  // Scoped to the section's screen, so that the heart pressed is one of the list's and not one of
  // the home feed's.
  const [heart] = within(screen.getByTestId('event-section-screen')).getAllByLabelText('Add to favorites');
  fireEvent.press(heart as never);
  await pass(1000);
  expect(isShown('Turn on notifications')).toBe(true);
});

describe('the follow-organizer reminder', () => {
  beforeEach(async () => {
    host.state.featureFlags.enable_organizer_recommendation_sheet = true;
    // Together with the count of 2 after opening, these put the sign-in one app open back, the
    // least that the reminder accepts.
    await storage.multiSet([
      ['isUserLoggedIn', 'true'],
      ['loginSessionNumber', '1'],
    ]);
    await signIn(people.jonas);
  });

  // Each row breaks one condition: the feature flag, the sign-in flag or the number of the login
  // session.
  it.each<[string, () => unknown]>([
    ['the flag is off', () => Object.assign(host.state, { featureFlags: {} })],
    ['the sign-in is new', () => storage.set('isUserLoggedIn', 'false')],
    ['the login session is unknown', () => storage.remove('loginSessionNumber')],
  ])('stays closed when %s', async (_, arrange) => {
    await arrange();
    await openDiscover();
    expect(isShown(FOLLOW)).toBe(false);
  });

  it('comes on the next visit when the flag came late', async () => {
    // The third argument of `setTimeout` is handed to `resolve`, so the answer is true after five
    // seconds, well within the ten that pass below.
    const lateAnswer = () => new Promise(resolve => setTimeout(resolve, 5000, true));
    host.override('FeatureFlagBridge', 'getFeatureFlagWithAttributes', lateAnswer);
    await openDiscover();
    await pass(10_000);
    expect(isShown(FOLLOW)).toBe(false);
    // The late flag alone doesn't open the sheet. The tracker's effect runs again when focus is
    // lost and regained.
    await focusDiscover(false);
    await focusDiscover(true);
    expect(isShown(FOLLOW)).toBe(true);
  });

  it('leaves the tap on the feed alone that comes just after the filters have closed', async () => {
    // Holds the past orders back until the filters are open, so that the reminder becomes ready
    // while they cover the feed.
    backend.faults.set('GET /users/me/orders', 'hang');
    await openDiscover();
    await press('Filters');
    await act(async () => backend.faults.clear());
    await pass(3000);
    expect(isShown(FOLLOW)).toBe(false);
    tap(screen.getByRole('button', { name: 'Close' }), { y: 60 });
    await pass(300);
    // The sheet is already there 300 ms after the filters were told to close, but a tap this early
    // was meant for the feed. It must not count as an answer, so the sheet is still open a second
    // later.
    tap(screen.getByRole('button', { name: 'Maybe later' }));
    await pass(1000);
    expect(isShown(FOLLOW)).toBe(true);
  });

  async function openSearch() {
    await press('Search');
    fireEvent.changeText(screen.getByPlaceholderText('Search events...'), 'jaz');
  }

  // Opens the notification sheet by saving an event, which needs the skipped onboarding step and a
  // denied permission.
  async function saveEvent() {
    await storage.set('hasSkippedNotificationsScreen', 'true');
    jest.spyOn(permissions, 'check').mockResolvedValue('denied');
    fireEvent.press(screen.getAllByLabelText('Add to favorites')[0] as never);
    await pass(1000);
    expect(isShown('Turn on notifications')).toBe(true);
  }

  // The two rows cover both parts of the tracker's busy check: a running search and a covered
  // screen.
  it.each([
    ['the user types a search', openSearch],
    ['another sheet is open', saveEvent],
  ])('comes on the next visit when the past orders arrive while %s', async (_, begin) => {
    backend.faults.set('GET /users/me/orders', 'hang');
    await openDiscover();
    await pass(3000);
    await begin();
    await act(async () => backend.faults.clear());
    await pass(3000);
    expect(isShown(FOLLOW)).toBe(false);
    // Ending the search or closing the other sheet is no occasion for the offer; only the next
    // focus is.
    await press('Close');
    expect(isShown(FOLLOW)).toBe(false);
    await focusDiscover(false);
    await focusDiscover(true);
    expect(isShown(FOLLOW)).toBe(true);
  });

  it('waits for the location reminder', async () => {
    await skipLocationStep();
    await openDiscover();
    expect([isShown(LOCATION), isShown(FOLLOW)]).toEqual([true, false]);
    // The location sheet's open state is a dependency of the tracker's effect, so closing it
    // brings the follow-organizer reminder without a new focus.
    await press('Not now');
    expect([isShown(LOCATION), isShown(FOLLOW)]).toEqual([false, true]);
  });

  // The confirmation and the click are the same on both platforms, but a successful follow is
  // tracked on iOS only.
  it.each([
    ['ios', 1],
    ['android', 0],
  ] as const)('follows on %s and is not offered again', async (platform, successes) => {
    poseAs(platform);
    await openDiscover();
    await press('Follow organizer');
    expect(isShown(/You're following/)).toBe(true);
    await focusDiscover(false);
    await focusDiscover(true);
    expect(isShown(FOLLOW)).toBe(false);
    expect(await trackedEvents('OrganizerRecommendationShown')).toMatchObject([
      { category: 'follow-reminder' },
    ]);
    expect(await trackedEvents('FollowOrganizerClick')).toHaveLength(1);
    expect(await trackedEvents('FollowOrganizerSuccessful')).toHaveLength(successes);
  });

  it.each([
    ['Maybe later', 'maybe_later'],
    ['Close', 'close_button'],
  ])('is dismissed for good by %j', async (button, label) => {
    const { unmount } = await openDiscover();
    await press(button);
    expect(await trackedEvents('OrganizerRecommendationDismissed')).toMatchObject([{ label }]);
    // The second root starts with fresh component state, so the sheet stays closed only if the
    // dismissal is remembered outside it.
    unmount();
    await openDiscover();
    expect(isShown(FOLLOW)).toBe(false);
  });

  // A failed follow doesn't count as handled. The sheet gives way to the error message and is
  // offered again on the next focus.
  it('stays closed after a failed follow until the next focus', async () => {
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () =>
      Promise.reject(new Error('refused')),
    );
    await openDiscover();
    await press('Follow organizer');
    expect([isShown(/Something went wrong on our end/), isShown(FOLLOW)]).toEqual([true, false]);
    await focusDiscover(false);
    await focusDiscover(true);
    expect(isShown(FOLLOW)).toBe(true);
  });

  it('stays closed when the user has followed the organizer in another root meanwhile', async () => {
    // Opened without focus, so the organizer can be proposed while the sheet has no occasion to
    // open yet.
    await openDiscover({}, { hasFocus: false });
    // Follows every organizer, so the test needn't know which one is proposed. The list is read
    // again on focus and rules the offer out.
    act(() => host.setFollowedOrganizers(Object.values(organizers).map(({ id }) => id)));
    await focusDiscover(true);
    expect(isShown(FOLLOW)).toBe(false);
  });

  // The sheet belongs to the user it was opened for, so a change of user has to close it.
  it('is not still open for the next user', async () => {
    await openDiscover();
    expect(isShown(FOLLOW)).toBe(true);
    await signOut();
    await signIn(people.maya);
    await pass(1000);
    expect(isShown(FOLLOW)).toBe(false);
  });

  it('says nothing to the next user about a follow that ends late', async () => {
    // The promise runs its function at once, so this holds the real `resolve` before the follow
    // begins. The test can then end the follow after the next user has signed in.
    let endFollow = () => {};
    const follow = new Promise<void>(resolve => {
      endFollow = resolve;
    });
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () => follow);
    await openDiscover();
    await press('Follow organizer');
    await signOut();
    await signIn(people.maya);
    endFollow();
    await pass(1000);
    expect(isShown(/You're following/)).toBe(false);
    // The late success is neither announced nor tracked, as it would be put down to the wrong
    // user.
    expect(await trackedEvents('FollowOrganizerSuccessful')).toEqual([]);
  });
});
