/*
 * Tests the suggested guides against a simulated backend and host, from the yes-or-no check up to
 * the mounted carousel. Faults set on the backend make requests fail or hang, and `pass` lets
 * pending work go on between the steps. The log and analytics spies are shared by the tests and
 * renewed before each one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { QVLocation } from 'attendee-common';
import { leaveApp, pass, returnToApp, TestRoot } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, cities, guideCatalogue } from 'simulator/services';
import {
  commonStore,
  hostLinks,
  resetSharedState,
  shownTitles,
  skeletonCount,
  titlesOf,
  traceCalls,
} from '../cards/testing';
import { guideKey } from '../data/storeKeys';
import { API, captureLog } from '../data/testing';
import { spyOnAnalytics, viewTraces } from '../guide/testing/views';
import { hasSuggestedGuides } from './hasSuggestedGuides';
import { SuggestedGuidesCarousel } from './SuggestedGuidesCarousel';

const { nights, weekend, firstDates, london } = guideCatalogue;

/**
 * Leaves out the slug, so that analytics have to fall back to the name.
 */
const at = ({ name, latitude, longitude }: typeof cities.london): QVLocation => ({
  name,
  coordinates: { latitude, longitude },
  location_type: 'google_place_selection',
});
const newYork = { ...at(cities.newYork), location_slug: 'ny--new-york' };
/**
 * Keeps the slug of New York but has no coordinates, like a place that can't be searched nearby.
 */
const online = { ...newYork, coordinates: undefined };

/**
 * Used for the first render and for each rerender, so the component stays mounted and sees just a
 * new location.
 */
const carousel = (location: QVLocation) => <SuggestedGuidesCarousel location={location} />;
async function show(location: QVLocation) {
  render(carousel(location), { wrapper: TestRoot });
  await pass();
}

let logLines: ReturnType<typeof captureLog>;
let analytics: ReturnType<typeof spyOnAnalytics>;
/**
 * Reduces each tracked call to its action and params, in the order of sending.
 */
const sentEvents = () => analytics.events.mock.calls.map(([{ action, params }]) => [action, params]);

beforeEach(async () => {
  logLines = captureLog();
  analytics = spyOnAnalytics();
  await resetSharedState();
});
afterEach(() => jest.restoreAllMocks());

describe('hasSuggestedGuides', () => {
  async function check(location: QVLocation) {
    // Started before time moves on, and awaited by the caller after it, so that a failing load
    // also has time to end.
    const result = hasSuggestedGuides(location);
    await pass(5000);
    return result;
  }

  it('counts only valid guides', async () => {
    expect(await check(at(cities.london))).toBe(true);
    // Changes the backend's own record. An empty name makes the one guide of London invalid, so
    // the same request now gives false.
    backend.guides.find(london.guideId).name = '';
    expect(await check(at(cities.london))).toBe(false);
  });

  it('makes no request without coordinates', async () => {
    expect(await check(online)).toBe(false);
    expect(backend.requestsTo(API)).toEqual([]);
  });

  // The fault comes in two shapes, and both must end as a logged line and false, not as a
  // rejection.
  it.each([{ status: 500 }, { statusCode: 500 }])('logs the failure %j and returns false', async fault => {
    backend.faults.set(API, fault);
    expect(await check(newYork)).toBe(false);
    expect(logLines().join()).toContain('Failed to load suggested guides: ');
  });
});

it('shows the guides nearby, tracks them and opens one', async () => {
  await show(newYork);
  expect(shownTitles()).toEqual(titlesOf(nights, weekend, firstDates));
  expect(backend.requestsTo(`${API}/guides`)).toMatchObject([{ data: { curated: 'true' } }]);

  fireEvent.press(screen.getByText('FIRST DATES'));
  await pass();
  expect(hostLinks()).toEqual(['/guides/guide?id=5003']);
  const area = {
    pageArea: 'Discovery Guides Carousel',
    inDiscoveryFeed: 'true',
    searchLocation: 'ny--new-york',
  };
  // An exact match: the view comes first, then the press with the guide's own params beside those
  // of the carousel, and no other event in between.
  expect(sentEvents()).toEqual([
    ['ViewSuggestedGuides', area],
    [
      'ViewGuide',
      {
        ...area,
        jubrelId: '5003',
        jubrelName: 'First Dates',
        jubrelAuthor: 'Nora Castellan',
        jubrelAuthorId: '7001',
      },
    ],
  ]);

  // Leaving the screen is what ends the view trace; until then it has just been started.
  screen.unmount();
  await pass();
  expect(viewTraces().map(([method]) => method)).toEqual(['startView', 'stopView']);
});

// One response hangs over two passes, in which the other details arrive. Three requests for three
// guides prove that none was repeated meanwhile.
it('requests the details of each guide once, however slowly they arrive', async () => {
  backend.faults.set(`${API}/guide/${weekend.guideId}`, 'hang');
  await show(newYork);
  await pass();
  backend.faults.clear();
  await pass();
  expect(backend.requestsTo(`${API}/guide`)).toHaveLength(3);
  const { get } = commonStore();
  for (const { guideId } of [nights, weekend, firstDates])
    expect(get(guideKey(guideId))).toMatchObject({ guideId });
});

// The request for New York still hangs when the place changes to London, so its late answer would
// show the wrong guides if it weren't dropped.
it('drops the load of the previous place, and traces only the first', async () => {
  backend.faults.set(`${API}/guides`, 'hang');
  await show(newYork);
  screen.rerender(carousel(at(cities.london)));
  await pass();
  expect(skeletonCount()).toBe(3);
  // Dropping the first load has already stopped its trace. The load for London runs untraced, so
  // the count is still 2 at the end.
  expect(traceCalls()).toEqual(['startTrace', 'stopTrace']);

  backend.faults.clear();
  await pass();
  expect(shownTitles()).toEqual(titlesOf(london));
  expect(traceCalls()).toHaveLength(2);
  expect(sentEvents().at(-1)).toMatchObject(['ViewSuggestedGuides', { searchLocation: 'London' }]);
});

// Starts from a loaded carousel, which proves that a failure for the new place also removes the
// guides of the old one.
it('is empty after a failed load', async () => {
  await show(newYork);
  backend.faults.set(`${API}/guides`, { status: 500 });
  screen.rerender(carousel(online));
  await pass(5000);
  // Missing coordinates are sent as zeros.
  expect(backend.requestsTo(`${API}/guides`).at(-1)?.data.location).toBe('0,0');
  expect([shownTitles(), skeletonCount()]).toEqual([[], 0]);
  expect(logLines().join()).toContain('Failed to load feed: ');
});

// The place doesn't change here, so the second load can come from the return to the app alone.
it('loads again when the user is back after a failure', async () => {
  backend.faults.set(`${API}/guides`, { status: 500 });
  await show(newYork);
  await pass(5000);
  expect(shownTitles()).toEqual([]);
  backend.faults.clear();
  leaveApp();
  await returnToApp();
  expect(shownTitles()).toHaveLength(3);
});

it('loads although the tracer fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  host.override('DevTrackerBridge', 'startTrace', () => Promise.reject(new Error('No tracer')));
  await show(newYork);
  expect(shownTitles()).toHaveLength(3);
});
