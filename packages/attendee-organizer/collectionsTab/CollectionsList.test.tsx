/*
 * Opens the collections tab of an organizer's profile and checks its paging: which pages are
 * requested, how many rows appear and when more are offered. A request is known by its
 * continuation, which is undefined for a first page. Opening the profile and then the tab makes
 * two such requests, so later tests skip them with slice(2).
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { AnalyticsClient } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers } from 'simulator/services';
import { openOrganizer } from '../testing';

const COLLECTIONS = 'GET /organizers/:id/collections';
const FAILURE = 'Something happened while loading more collections. Please try again later.';
const requests = () => backend.requestsTo(COLLECTIONS).map(({ data }) => data.continuation);
/**
 * Counts the rows by the text on each, which also matches 'No upcoming events', so collections
 * without any are included.
 */
const collections = () => screen.queryAllByText(/upcoming event/);
/**
 * A query gives null where a get would throw, so the button's absence can be checked too.
 */
const showMore = () => screen.queryByRole('button', { name: 'Show more' });

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
}

async function openCollections() {
  await openOrganizer({ organizer: { id: organizers.harbour.id } });
  fireEvent.press(screen.getByText('Collections'));
  await pass();
}

it('offers the tab only with collections, and then starts with a fresh first page', async () => {
  await openOrganizer({ organizer: { id: organizers.newcomer.id } });
  expect(requests()).toEqual([undefined]);
  expect(screen.queryByText('Collections')).toBeNull();
  screen.unmount();

  // Empties the record, so that the request for the first organizer is not counted with those of
  // the next.
  backend.requests = [];
  await openCollections();
  expect(requests()).toEqual([undefined, undefined]);
  expect(collections()).toHaveLength(5);
});

it('adds page after page; a page that fails can be asked for again', async () => {
  const sent = jest.spyOn(AnalyticsClient.prototype, 'sendEvent').mockImplementation();
  await openCollections();
  backend.faults.set(COLLECTIONS, { status: 500 });
  await press('Show more');
  expect(screen.getByText(FAILURE)).toBeTruthy();
  // A failed page leaves the rows that are already there.
  expect(collections()).toHaveLength(5);

  backend.faults.clear();
  await press('Show more');
  expect(collections()).toHaveLength(10);
  await press('Show more');
  // The failed page does not move the continuation: 'from-5' is asked for twice, and 'from-10'
  // only after it has succeeded. The third page is the last, so the button goes.
  expect(requests().slice(2)).toEqual(['from-5', 'from-5', 'from-10']);
  expect(showMore()).toBeNull();
  expect(sent.mock.calls.map(([{ action }]) => action)).toEqual([
    'ShowMoreEventsClick',
    'ShowMoreEventsFailure',
    'ShowMoreEventsClick',
    'ShowMoreEventsCompletedSuccessfully',
    'ShowMoreEventsClick',
    'ShowMoreEventsCompletedSuccessfully',
  ]);
});

// The simulated answer promises more in both cases, so only the limit of 250 can hide the button.
it.each([
  [249, true],
  [250, false],
])('with %i collections, offers more: %s', async (count, isOffered) => {
  // This answers any GET of the host alike, so it carries the organizer's ID and name as well as
  // the collections.
  host.override('HTTPClientBridge', 'get', async () => ({
    id: organizers.harbour.id,
    name: organizers.harbour.name,
    collections: Array.from({ length: count }, (_, index) => ({ id: index })),
    pagination: { has_more_items: true, continuation: 'next' },
  }));
  await openCollections();
  expect(collections()).toHaveLength(count);
  expect(showMore() !== null).toBe(isOffered);
});

it('says a collection to a screen reader as its name and the number of its events', async () => {
  await openCollections();
  expect(screen.getByRole('button', { name: 'Last Season, No upcoming events' })).toBeTruthy();
});

it('asks for the next page once, however often the button is pressed', async () => {
  await openCollections();
  // The request never ends, so the second press comes while the first page asked for is still on
  // its way.
  backend.faults.set(COLLECTIONS, 'hang');
  const button = screen.getByRole('button', { name: 'Show more' });
  fireEvent.press(button);
  fireEvent.press(button);
  await pass();
  expect(requests().slice(2)).toEqual(['from-5']);
});
