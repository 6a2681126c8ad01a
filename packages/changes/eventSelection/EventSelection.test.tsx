/*
 * Plays the event list of the change flow against the simulated backend, from filtering and paging
 * to the review of the chosen date. The setup walks through the real screens up to the list, and
 * the helpers then press, type or scroll and let the clock run on. Checks compare the recorded
 * requests with the rows passed to the list, because the two differ where sold-out events are left
 * out.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { dark } from 'pellucine/palette';
import { useColorScheme } from 'react-native';
import { backend } from 'simulator/services';
import {
  analytics,
  chooseAndContinue,
  continueButton,
  EVENTS,
  openLink,
  press,
  signInWithOrder,
} from '../testing';

// By the end of this the default list has been requested, so it is the first entry of `queries()`
// and many checks skip it with `slice(1)`.
beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.setSystemTime(new Date('2031-03-02T12:00:00Z'));
  await signInWithOrder();
  await openLink('?id=5&canChange=true');
  await press('Continue');
  await chooseAndContinue(/General admission/);
});

const queries = () => backend.requestsTo(EVENTS).map(({ data: { token, page_size, ...query } }) => query);
const pages = () => queries().map(({ page }) => page);
/**
 * Reads the props of the list itself, so the tests see all its rows, not just the rendered ones,
 * and can call `onEndReached` without a real scroll.
 */
const list = () => screen.UNSAFE_getAllByProps({ testID: 'events' })[0]?.props;

async function scrollToEnd() {
  act(() => list()?.onEndReached());
  await pass();
}

async function chooseOption(filter: RegExp, option: string | RegExp) {
  await press(filter);
  await pass(500);
  await press(option, 'radio');
  await pass(500);
}

/**
 * The default wait outlasts the delay after typing, which the search test below shows to lie
 * between 200 and 400 ms.
 */
async function search(text: string, wait = 400) {
  fireEvent.changeText(screen.getByLabelText('Search events...'), text);
  await pass(wait);
}

it('lists one page by date at first, without sold-out events', async () => {
  await scrollToEnd();
  expect(queries()).toEqual([{ page: '1', sort_by: 'start_date' }]);
  // The page holds ten events, one of them sold out, so nine rows remain, while `results_returned`
  // below still counts ten.
  expect(list()?.data).toHaveLength(9);
  expect(screen.getByText(/^Tue, Mar 4, 2031 · 7:30\sPM$/)).toBeOnTheScreen();
  expect((await analytics()).slice(-3)).toEqual([
    ['event-selection-loaded', { process: 'date', number_selected: '1' }],
    ['event-filter-selected', { process: 'date' }],
    ['events-returned', { process: 'date', results_returned: '10' }],
  ]);
});

it('pages until a short page, and after a failure goes on only with Retry', async () => {
  await chooseOption(/^Sort/, 'Hour');
  backend.faults.set(EVENTS, { status: 500 });
  await scrollToEnd();
  await scrollToEnd();
  // The first "1" is the default list, the second the list by hour, and "2" the page that failed.
  // The second scroll adds nothing, as a failed page isn't asked for again by scrolling.
  expect(pages()).toEqual(['1', '1', '2']);

  backend.faults.clear();
  await press('Retry');
  await scrollToEnd();
  await scrollToEnd();
  // Retry repeats page 2 and the next scroll gets page 3. With 27 events, that page has only 7 of
  // a possible 10, so the last scroll requests nothing.
  expect(pages()).toEqual(['1', '1', '2', '2', '3']);
  expect(list()?.data).toHaveLength(24);
  expect((await analytics()).at(-1)).toEqual([
    'events-returned',
    { sorting: 'time', process: 'date', results_returned: '27' },
  ]);
});

it('goes on past a first page of sold-out events without a scroll', async () => {
  // A count of 10 means a full page, so another may follow, although no row can be shown from this
  // one. Without rows there is nothing to scroll, so the screen has to ask for page 2 by itself.
  const soldOut = { transferrable_events: [{ event_id: 1, remaining_capacity: 0 }], object_count: 10 };
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(soldOut));
  await chooseOption(/^Sort/, 'Date');
  expect(pages().at(-1)).toBe('2');
  expect(list()?.data).toHaveLength(9);
});

it('searches once the typing has stopped, and returns to the default list without filters', async () => {
  await search('la', 200);
  await search('late', 200);
  // 200 ms after the last letter only the default list has been requested; "la" never gets a
  // request of its own.
  expect(queries()).toHaveLength(1);
  await pass(200);
  await search('');
  expect(queries().slice(1)).toEqual([
    { page: '1', name: 'late', sort_by: 'start_date' },
    { page: '1', sort_by: 'start_date' },
  ]);
});

it('sends whole date and time ranges, and the default query for half a range', async () => {
  await press('Select Dates');
  await pass(500);
  // The later day is pressed first, yet the range sent below runs from the 6th to the 7th. After
  // this first press the range is only half set, which gives the default query in the expected
  // list.
  await press(/March 7th/);
  await press(/March 6th/);
  await pass(500);
  expect(screen.getByRole('button', { name: 'Thu, Mar 6, 2031 - Fri, Mar 7, 2031' })).toBeOnTheScreen();
  await chooseOption(/^Time/, /^8:00\sAM - 12:00\sPM$/);

  const days = { page: '1', start_date_from: '2031-03-06', start_date_to: '2031-03-07' };
  expect(queries().slice(1)).toEqual([
    { page: '1', sort_by: 'start_date' },
    days,
    { ...days, start_time_from: '08:00', start_time_to: '12:00' },
  ]);
  expect((await analytics()).at(-1)?.[1]).toMatchObject({ filters_selected: 'date, time' });
});

it('opens dark sheets on a dark phone', async () => {
  jest.mocked(useColorScheme).mockReturnValue('dark');
  await chooseOption(/^Sort/, 'Hour');
  await press(/^Sort/);
  expect(screen.getByLabelText('Sort')).toHaveStyle({ backgroundColor: dark.core.background.base });
  // The mocked value would otherwise stay in force for later renders.
  jest.mocked(useColorScheme).mockReturnValue('light');
});

it('offers no day that has ended, although UTC still has it', async () => {
  // Without a "Z" this is local time. In a zone more than eight hours ahead of UTC, the UTC date
  // is still March 4.
  jest.setSystemTime(new Date('2031-03-05T08:00:00'));
  await press('Select Dates');
  await pass(500);
  expect(screen.getByRole('button', { name: /March 4th/ })).toBeDisabled();
  expect(screen.getByRole('button', { name: /March 5th/ })).toBeEnabled();
});

it('keeps the choice while new results hold it, and drops it for good when they do not', async () => {
  fireEvent.press(screen.getByTestId('903'));
  await search('late');
  expect(continueButton()).toBeEnabled();
  // Event 903 is missing from these results, which clears the choice. The next search lists it
  // again, but the button stays disabled because the id was dropped, not just hidden.
  await search('morning');
  await search('late');
  expect(continueButton()).toBeDisabled();
});

it('says that a search has found nothing, but not before its response', async () => {
  const notice = () => screen.queryByText("We couldn't find another event or time.");
  backend.faults.set(EVENTS, 'hang');
  await search('no such event');
  expect(notice()).toBeNull();
  backend.faults.clear();
  await pass();
  expect(notice()).toBeOnTheScreen();

  backend.faults.set(EVENTS, { status: 500 });
  // A failed search has no rows either, but that doesn't mean that nothing was found.
  await search('nor this');
  expect(notice()).toBeNull();
});

it('keeps the earlier rows above the error of a new query', async () => {
  backend.faults.set(EVENTS, 'network');
  await search('late');
  // The nine rows are those of the default list, since the failed query brought none.
  expect(list()?.data).toHaveLength(9);
  expect(screen.getByRole('button', { name: 'Retry' })).toBeOnTheScreen();
});

it('ignores the late response to a replaced query', async () => {
  let respond = (_: Response) => {};
  // Holds back the reply to "morning" only; the request for "late" gets its answer from the
  // simulator. The empty reply then arrives last and would clear the rows if it were accepted.
  jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(new Promise(resolve => (respond = resolve)));
  await search('morning');
  await search('late');
  respond(Response.json({ transferrable_events: [], object_count: 0 }));
  await pass();
  expect(screen.getAllByText('Late: Jazz')).not.toHaveLength(0);
});

it('reviews the move to another date, without cost rows when nothing is owed', async () => {
  fireEvent.press(screen.getByTestId('902'));
  await press('Continue');
  await chooseAndContinue(/No additional cost/);
  expect(screen.getByText(/^Tue, Mar 4, 2031 · 7:30\sPM$/)).toBeOnTheScreen();
  expect(screen.getByText(/^Wed, Mar 5, 2031 · 2:30\sPM$/)).toBeOnTheScreen();
  expect(screen.getByText('€0.00')).toBeOnTheScreen();
  expect(screen.queryByText(/Additional cost/)).toBeNull();
});
