/*
 * Drives the collection screen through the whole organizer root, against a simulated backend and
 * host. A test sets a fault for a request if it needs one, opens a route with a collection ID,
 * presses buttons by their accessible names, and then reads headings, requests and host calls.
 * Faults are set before the root opens, as the first requests would otherwise go through, and
 * cleared before a retry.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { shareSheet } from 'attendee-common';
import { installBackButton, pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers } from 'simulator/services';
import { openOrganizer } from '../testing';

const EVENTS = 'GET /collections/:id/events/public';
const COLLECTIONS = 'GET /organizers/:id/collections';
const { id } = organizers.harbour;
/**
 * A collection's ID here is the organizer's ID with two digits appended.
 */
const EVERYTHING = `${id}00`;
const LAST_SEASON = `${id}03`;

const open = (collectionId: string) =>
  openOrganizer({
    organizer: { id },
    initialRoute: `organizerCollectionDetails?collectionId=${collectionId}`,
  });
const heading = (name: string) => screen.queryByRole('header', { name });
/**
 * Gives the names of the trace calls in the order they were made. The label check tolerates host
 * calls without arguments.
 */
const ttiTraces = () =>
  host.calls
    .filter(({ args }) => (args[0] as { label?: string } | undefined)?.label === 'collection_details_tti')
    .map(({ method }) => method);

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

it('waits for the collections when the root starts with one of them', async () => {
  backend.faults.set(COLLECTIONS, 'hang');
  await open(EVERYTHING);
  expect(screen.getByLabelText('Loading')).toBeTruthy();

  backend.faults.clear();
  await pass();
  expect(heading('All Our Events')).toBeTruthy();
  expect(ttiTraces()).toEqual(['startTrace', 'stopTrace']);
  // Upcoming events are requested earliest first, past ones latest first.
  expect(backend.requestsTo(EVENTS).map(({ data }) => [data.time_filter, data.order_by])).toEqual([
    ['current_future', 'start_asc'],
    ['past', 'start_desc'],
    ['current_future', 'start_asc'],
    ['past', 'start_desc'],
  ]);
});

// The collection is missing from the provider's list, so this goes through the separate search,
// and the trace still starts and stops once.
it('finds a collection that is not on the first page of them', async () => {
  await open(`${id}13`);
  expect(heading('Only in Tokyo')).toBeTruthy();
  expect(ttiTraces()).toEqual(['startTrace', 'stopTrace']);
});

it('shows the error screen for an unknown collection, and from there the profile', async () => {
  await open('1');
  // A failed load abandons its trace instead of stopping it, so it leaves no finished timing.
  expect(ttiTraces()).toEqual(['startTrace', 'abandonTrace']);
  await press('Try Again');
  expect(heading('Upcoming events')).toBeTruthy();
});

it('says that the events are loading', async () => {
  backend.faults.set(EVENTS, 'hang');
  await open(EVERYTHING);
  expect(heading('All Our Events')).toBeTruthy();
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeTruthy();
});

it('loads the upcoming and the past events again after a failure', async () => {
  // Both event lists use this path, so both fail, while the collection itself still loads and
  // keeps its heading.
  backend.faults.set(EVENTS, { statusCode: 500 });
  await open(EVERYTHING);
  expect(heading('All Our Events')).toBeTruthy();
  expect(heading('Events in this collection')).toBeNull();

  backend.faults.clear();
  // The past events are not rendered until the upcoming ones have loaded, so there is a single
  // button of this name to find.
  await press('Try Again');
  expect(heading('Events in this collection')).toBeTruthy();
  expect(heading('Explore past events')).toBeTruthy();
});

it('leads from a collection without upcoming events to all past ones, and back with the back button', async () => {
  const pressBack = installBackButton();
  await open(LAST_SEASON);
  expect(screen.getByText('There are no events in Last Season yet')).toBeTruthy();
  await press('View all');
  expect(heading('Past events')).toBeTruthy();

  // True means that the press was handled within the app. It pops the inner stack, so the host
  // hears of no way back.
  expect(pressBack()).toBe(true);
  await pass();
  expect(heading('Past events')).toBeNull();
  expect(heading('Last Season')).toBeTruthy();
  expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([]);
});

it('opens the collection that the host asks for, also over the past events of another', async () => {
  await open(LAST_SEASON);
  await press('View all');
  act(() =>
    host.send('navigationEvent', {
      type: 'setRoute',
      identifier: 'organizer',
      route: `organizerCollectionDetails?collectionId=${EVERYTHING}`,
    }),
  );
  await pass();
  expect(heading('All Our Events')).toBeTruthy();
});

it('shows the whole summary on request', async () => {
  await open(EVERYTHING);
  // Looks the text up anew at each call, as the props change with the render. An undefined limit
  // shows all lines.
  const summary = () => screen.getByText(/^Everything we have on/).props.numberOfLines;
  expect(summary()).toBe(3);
  await press('View more');
  expect(summary()).toBeUndefined();
  await press('View less');
  expect(summary()).toBe(3);
});

it('opens the share sheet once, however often the button is pressed', async () => {
  const sheet = jest.spyOn(shareSheet, 'open').mockResolvedValue({ shared: false });
  await open(EVERYTHING);
  const button = screen.getByRole('button', { name: 'Share collection' });
  // Both presses come before the sheet's promise settles, so the second meets a share that is
  // still under way.
  fireEvent.press(button);
  fireEvent.press(button);
  await pass();
  expect(sheet).toHaveBeenCalledTimes(1);
});
