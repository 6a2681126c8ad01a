/*
 * Checks the suggestions step from the rendered app down to the requests it sends: which page each
 * kind of user gets, following one person or all, failures with rollback and retry, and leaving
 * the step. The simulated backend holds the contacts and can make a chosen request hang or fail,
 * which fixes the order in which responses arrive. Analytics, states reported to the host and
 * closed containers are checked besides the screen, since the step answers for those too.
 */
import { act, screen } from '@testing-library/react-native';
import { installBackButton, pass, recordAnalytics, sendFocus } from 'attendee-common/testing';
import { backend, members, people } from 'simulator/services';
import { API, mountFriends, openFriends, press, rowOf } from '../../testing';
import {
  closedContainers,
  openInFirstRun,
  pressTwice,
  reportedStates,
  setContactsPermission,
} from '../testing';

const FINISH = "Let's get to the fun stuff";
const buttons = (name: string | RegExp) => screen.queryAllByRole('button', { name });
const open = (user = people.maya) => openInFirstRun('socialAddFriends', { user });

// This silences console.warn for the whole file.
jest.spyOn(console, 'warn').mockImplementation();

// The last column is the number of "Follow all" buttons: Maya has 4 suggestions and gets one,
// while Jonas with 1 and Noor with 0 get none, since the button needs more than one person to
// follow.
it.each([
  ['maya', 'We found 4 of your friends', 'ContactsFound', '4', 1],
  ['jonas', 'We found 1 of your friends', 'ContactsFound', '1', 0],
  ['noor', 'You got here first.', 'OnboardingAddFriends', '0', 0],
] as const)('greets %s with "%s"', async (name, title, view, suggestedFriends, followAllButtons) => {
  const analytics = recordAnalytics();
  // Jonas gets exactly one contact, which produces the singular case of the table.
  backend.socialGraph.state.contacts[people.jonas.id] = [members.oskar.phoneNumber];
  await open(people[name]);
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(buttons('Follow all')).toHaveLength(followAllButtons);
  expect(analytics.names).toEqual([view]);
  expect(analytics.params[view]).toMatchObject({ suggestedFriends, originScreen: 'ONBOARDING' });
  expect(reportedStates()).toEqual(['SuggestionsLoaded']);
});

it('has no more suggestions for a user who follows everybody they know', async () => {
  // Without contacts there is nobody left to suggest, but Maya's earlier follows still lead to the
  // list page and not to the empty one.
  backend.socialGraph.state.contacts = {};
  await open();
  expect(screen.getByText("We don't have more suggestions")).toBeOnTheScreen();
  expect(screen.queryByText(/Friends will need to accept/)).toBeNull();
  expect(buttons('Send invite')).toHaveLength(1);
});

it('keeps a followed person in the list, and then offers to finish', async () => {
  await open();
  // The finish button appears only after a follow, so it must be absent at first.
  expect(buttons(FINISH)).toHaveLength(0);
  await press(`Follow, ${members.hana.name}`);
  expect(rowOf(members.hana).getByText('Request sent')).toBeOnTheScreen();
  // The count stays at 4, because the followed person keeps their place in the list.
  expect(screen.getByText('We found 4 of your friends')).toBeOnTheScreen();
  await press(FINISH);
  expect(closedContainers()).toEqual(['first-run']);
});

it('follows all without a refetch, and offers no finish button outside the first run', async () => {
  await openFriends({ route: 'onboarding?skipToSuggestions=true' });
  await press('Follow all');
  expect(buttons(/^Request sent, /)).toHaveLength(4);
  // With all 4 requested there is nobody left to follow, and outside the first run the follow
  // doesn't bring up a finish button.
  expect([...buttons('Follow all'), ...buttons(FINISH)]).toEqual([]);
  // The one request is the initial load, which shows that the rows changed without a refetch.
  expect(backend.requestsTo(`GET ${API}/recommendations`)).toHaveLength(1);
  expect(backend.requestsTo(`GET ${API}/phonenumber`)).toEqual([]);
});

it('has followed all, though a single follow has refetched the lists meanwhile', async () => {
  await open();
  const [single, all] = [`PUT ${API}`, `POST ${API}/contacts/follow-all`];
  // The single follow is held back first and released while follow-all is still hanging. The lists
  // refetched after it know nothing of the other follows, and must not undo them on the screen.
  backend.faults.set(single, 'hang');
  await press(`Follow, ${members.hana.name}`);
  backend.faults.set(all, 'hang');
  await press('Follow all');
  backend.faults.clear(single);
  await pass(500);
  backend.faults.clear(all);
  await pass(500);
  expect(buttons(/^Request sent, /)).toHaveLength(4);
});

it('rolls a failed follow-all back, without waiting for the refetch', async () => {
  await open();
  backend.faults.set(`POST ${API}/contacts/follow-all`, { status: 500 });
  // The refetch after the failure never answers, so the 4 follow buttons can only have come back
  // through the rollback.
  backend.faults.set(`GET ${API}`, 'hang');
  await press('Follow all');
  expect(screen.getByText('Something went wrong. Please try again later.')).toBeOnTheScreen();
  expect(buttons(/^Follow, /)).toHaveLength(4);
  expect(buttons('Follow all')[0]).toBeEnabled();
  // One request is the initial load, the other the hanging refetch.
  expect(backend.requestsTo(`GET ${API}/recommendations`)).toHaveLength(2);
});

it('reports failed suggestions as failed, and retries', async () => {
  const analytics = recordAnalytics();
  backend.faults.set(`GET ${API}/recommendations`, { status: 500 });
  await open(people.noor);
  await pass(10_000);
  expect(screen.queryByText('You got here first.')).toBeNull();
  expect(reportedStates()).toEqual(['SuggestionsFailedToLoad']);
  // A failure sends no screen view; that waits for the first success.
  expect(analytics.names).toEqual([]);

  backend.faults.clear();
  await press('Try Again');
  expect(screen.getByText('You got here first.')).toBeOnTheScreen();
  // The retry adds the new outcome after the failure, so the host hears of both.
  expect(reportedStates()).toEqual(['SuggestionsFailedToLoad', 'SuggestionsLoaded']);
});

it("doesn't take an empty list from before the sync for the result", async () => {
  const { contacts } = backend.socialGraph.state;
  backend.socialGraph.state.contacts = {};
  // This first visit leaves an empty list in the query cache; unmounting then clears the screen
  // but not the cache.
  await openFriends();
  screen.unmount();

  const analytics = recordAnalytics();
  backend.socialGraph.state.contacts = contacts;
  // While the fresh request hangs, the cached empty list is all there is, and it must neither be
  // shown nor reported as the result.
  backend.faults.set(`GET ${API}/recommendations`, 'hang');
  await mountFriends('onboarding?skipToSuggestions=true');
  expect(screen.queryByText("We don't have more suggestions")).toBeNull();
  expect(reportedStates()).toEqual([]);

  backend.faults.clear();
  await pass();
  expect(analytics.params.ContactsFound).toMatchObject({ suggestedFriends: '4' });
  expect(reportedStates()).toEqual(['SuggestionsLoaded']);
});

it('follows all once on a double press', async () => {
  await open();
  await pressTwice('Follow all');
  // The second press must not send another request.
  expect(backend.requestsTo(`POST ${API}/contacts/follow-all`)).toHaveLength(1);
});

describe('above the loading step', () => {
  beforeEach(() => {
    setContactsPermission('granted');
    // The simulated sync is finished at the first poll, so the short waits below are enough to get
    // past the loading step.
    backend.socialGraph.state.pollsUntilFinished = 0;
  });

  it("leaves the whole flow on Android's back button", async () => {
    const pressBack = installBackButton();
    await openFriends({ route: 'introduction' });
    sendFocus('friends', true);
    await press('Find friends');
    await pass(500);
    expect(screen.getByText(/We found/)).toBeOnTheScreen();
    // A back handler returns true when it has dealt with the press, which keeps Android from
    // applying its default.
    expect(pressBack()).toBe(true);
    await pass(500);
    expect(screen.getByText('How to connect')).toBeOnTheScreen();
    expect(closedContainers()).toEqual([]);
  });

  it('dismisses instead of being swiped away', async () => {
    await openInFirstRun('socialContactsPermissions', { user: people.maya });
    await press('Find friends');
    await pass(500);
    // The test can't make a real swipe, so it finds the screen that blocks native dismissal and
    // reports a cancelled one on its behalf.
    const top = screen.UNSAFE_getAllByProps({ preventNativeDismiss: true })[0];
    act(() => top?.props.onNativeDismissCancelled({ nativeEvent: { dismissCount: 1 } }));
    await pass();
    // The swipe itself removes nothing: the step is still displayed, and the dismissal asks the
    // host to close the container.
    expect(screen.getByText(/We found/)).toBeOnTheScreen();
    expect(closedContainers()).toEqual(['first-run']);
  });
});
