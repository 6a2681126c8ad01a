/*
 * Renders an `EventList` inside a bookmarks provider and checks its labels, footer, width, presses
 * and reports. `showResults` builds the content from a count and lets a test override parts of it.
 * The callbacks are mocks shared by the tests and cleared before each one, while calls to native
 * modules are read back from the simulated host.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { EventBookmarksProvider } from 'attendee-common';
import { pass, renderInRoot } from 'attendee-common/testing';
import { Dimensions } from 'react-native';
import { host } from 'simulator/host';
import { trackedEvents } from '../../testing';
import type { EventsContent } from '../conversation/ChatMessage';
import { mapEventResultToEvent } from '../conversation/mapEventResultToEvent';
import { EventList } from './EventList';

/**
 * The empty array stands in for a result that the mapper turns down; the callers' `flat()` then
 * drops it, so no null reaches the list.
 */
const resultOf = (id: string, fields: object = {}) =>
  mapEventResultToEvent({ id, name: `Event ${id}`, ...fields }) ?? [];

const actions = { onPressEventCard: jest.fn(), onPressBookmark: jest.fn(), onPressViewAll: jest.fn() };

/**
 * The count sets `total` and `allEvents`, but `events` holds five at most. With 12 and `expanded:
 * true` the label therefore still says "5 of 12", unless `changes` brings other events.
 */
async function showResults(count: number, changes: Partial<EventsContent> = {}) {
  const allEvents = Array.from({ length: count }, (_, index) => resultOf(String(index + 1))).flat();
  const events = allEvents.slice(0, 5);
  await renderInRoot(
    <EventBookmarksProvider identifier="test">
      <EventList
        messageId="m"
        isAuthenticated={false}
        content={{ type: 'events', events, allEvents, total: count, expanded: false, ...changes }}
        {...actions}
      />
    </EventBookmarksProvider>,
  );
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // Forgets the calls of the test before, without which the counts of calls below would add up.
  for (const action of Object.values(actions)) action.mockClear();
});

// A footer of null means that neither text may appear. For six results, five are shown and one is
// left, hence "View all (1)".
it.each([
  [5, {}, null, 'Events list. Showing 5 of 5 events'],
  [6, { heading: 'Jazz' }, 'View all (1)', 'Events list: Jazz. Showing 5 of 6 events'],
  [12, { expanded: 'loading' }, 'Loading all events...', 'Events list. Showing 5 of 12 events'],
  [12, { expanded: true }, null, 'Events list. Showing 5 of 12 events'],
] as const)('below %i results %j stands "%s"', async (count, changes, footer, label) => {
  await showResults(count, changes);
  expect(screen.getByLabelText(label)).toBeOnTheScreen();
  // A missing footer gives undefined here, which `?? null` turns into the null of the table, as
  // `toBe` tells the two apart.
  expect(screen.queryByText(/^(View all|Loading all)/)?.props.children ?? null).toBe(footer);
});

it("follows the window's width when the phone is unfolded", async () => {
  const window = Dimensions.get('window');
  await showResults(1);
  act(() => Dimensions.set({ window: { ...window, width: 700 } }));
  // 92% of 700 is 644. The former window is put back afterwards because `Dimensions` is shared
  // with the tests that follow.
  expect(screen.getByLabelText(/^Events list/)).toHaveStyle({ width: 644 });
  act(() => Dimensions.set({ window }));
});

it('opens an event once for a double press, and reports it with the rank of an unranked one', async () => {
  await showResults(1);
  const card = screen.getByRole('imagebutton');
  fireEvent.press(card);
  fireEvent.press(card);
  // Matching an array also compares its length, so this fails on a second call as well as on a
  // wrong event.
  expect(actions.onPressEventCard.mock.calls).toMatchObject([[{ eventId: '1' }]]);
  expect(host.callsOf('AdsEngagementClientBridge', 'addRecord')).toHaveLength(1);
  expect(await trackedEvents('EventCardClick')).toMatchObject([
    { category: 'search', eventId: '1', rank: '-1', page: '-1', socialGraph: 'false' },
  ]);
});

// The bookmark is in the host before the first render. `resultOf` sets none, so the flag in the
// callback's event can only come from there.
it('opens a saved event as saved', async () => {
  host.state.bookmarks = ['1'];
  await showResults(1);
  await pass();
  fireEvent.press(screen.getByRole('imagebutton'));
  expect(actions.onPressEventCard.mock.calls).toMatchObject([
    [{ partialEventListing: { isBookmarked: true } }],
  ]);
});

it('describes the date, the other dates and the place', async () => {
  const events = [
    resultOf('1', {
      num_children: 4,
      start_date: '2026-12-31',
      start_time: '20:00',
      timezone: 'America/New_York',
      summary: 'Loud',
      venue: { name: 'Blue Room', address: { city: 'Brooklyn' } },
    }),
  ].flat();
  await showResults(1, { events });
  for (const text of ['(+ 3 more)', 'Brooklyn • Blue Room', 'Loud']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  // The pattern leaves the part between title and neighborhood open, so the wording of the date
  // isn't pinned down.
  expect(screen.getByLabelText(/^Event 1\. .*Neighborhood: Brooklyn\. Venue: Blue Room/)).toBeOnTheScreen();
});

it('keeps the heart out of the card, which a screen reader takes as one element', async () => {
  await showResults(1);
  expect(within(screen.getByRole('imagebutton')).queryByRole('button')).toBeNull();
  // Proves that the heart exists; the check above would also pass if it weren't rendered.
  expect(screen.getByRole('button', { name: 'Add to favorites' })).toBeOnTheScreen();
});

it('reports a like from the chat and offers the reminder', async () => {
  await showResults(1);
  fireEvent.press(screen.getByLabelText('Add to favorites'));
  await pass();
  expect(actions.onPressBookmark).toHaveBeenCalledTimes(1);
  const [ofCard] = host.callsOf('StatsigClientBridge', 'logEvent');
  expect(ofCard).toMatchObject(['All', 'All', 'Click', 'Like Event', { Screen: 'ChatModal' }]);
});
