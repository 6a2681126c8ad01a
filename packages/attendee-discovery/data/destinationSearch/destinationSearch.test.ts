/*
 * Runs searches and detail requests through the request code against a simulated host, and checks
 * what was sent or what came back. Cases change single fields of the default criteria through the
 * search helper. Other tests replace a bridge call to provoke a refusal or a particular answer.
 */
import { host } from 'simulator/host';
import { backend, listedEvents } from 'simulator/services';
import { PLACE_ID_TO_SEARCH_EXPERIMENT } from '../../config/experiments';
import { defaultCriteria } from '../../search/state/criteriaSteps';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { buildSearchBody } from './buildSearchBody';
import { fetchExpandedEventDetails } from './fetchExpandedEventDetails';
import { getDestinationSearchRequest } from './getDestinationSearchRequest';
import { withExpandedDetails } from './withExpandedDetails';

const SEARCH = 'POST /destination/search';
const point_radius = { latitude: 40.7, longitude: -73.9, radius: '80km' };
const places = ['1'];
const places_or = ['borough/2'];
const date_range = { from: '2027-01-01', to: '2027-01-02' };

/**
 * Sends a first page and returns the data of the latest search request. The cases thus see the
 * criteria after both corrections, the one in buildSearchBody and the one in
 * getDestinationSearchRequest.
 */
async function search(fields: Partial<EventSearchState>) {
  await getDestinationSearchRequest(await buildSearchBody({ ...defaultCriteria(), places, ...fields }, 0));
  return backend.requestsTo(SEARCH).at(-1)?.data as {
    event_search: Record<string, unknown>;
    stableID?: string;
  };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

// Each row holds a title, the fields to change and the part of the sent search to check. An
// expected undefined means that the field must have been dropped.
it.each<[string, Partial<EventSearchState>, Record<string, unknown>]>([
  [
    'online',
    { online_events_only: true, sort: 'distance', point_radius },
    { places: [], point_radius: undefined, sort: 'date_and_time' },
  ],
  ['an empty list of places', { places: [] }, { online_events_only: true }],
  ['absent places', { places: undefined }, { online_events_only: false }],
  ['a date range', { dates: 'choose_a_date', date_range }, { dates: undefined, date_range }],
  ['neighbourhoods', { places_or, point_radius }, { places_or, places: undefined, point_radius: undefined }],
  ['no neighbourhoods', { places_or: [] }, { places_or: undefined, places }],
  ['a point', { point_radius }, { point_radius, places: undefined }],
  [
    'few aggregations',
    { aggs: ['places_borough', 'tags'] },
    { aggs: ['places_borough', 'tags', 'places_neighborhood', 'qv_category_tags'], dedup: true },
  ],
])('corrects a search with %s', async (_, fields, expected) => {
  const { event_search } = await search(fields);
  // Picks just the expected keys, so that a row need not repeat the rest of the search.
  expect(Object.fromEntries(Object.keys(expected).map(key => [key, event_search[key]]))).toEqual(expected);
});

// The setting may arrive as text: 'true' counts as on and 'false' as off, although a non-empty
// string is truthy.
it.each([
  [true, places],
  ['true', places],
  ['false', undefined],
])('with the experiment at %j sends the place ids %j beside a point', async (enabled, sent) => {
  host.state.experiments[PLACE_ID_TO_SEARCH_EXPERIMENT.key] = { enabled };
  expect((await search({ point_radius })).event_search.places).toEqual(sent);
});

it('searches when the experiments service refuses', async () => {
  const refuse = () => Promise.reject(new Error('Not initialised'));
  // With both calls refused, the search still goes out: it has no stable id, and the experiment
  // counts as off, so the place ids give way to the point.
  host.override('StatsigClientBridge', 'getExperiment', refuse);
  host.override('StatsigClientBridge', 'getStableID', refuse);
  const request = await search({ point_radius });
  expect(request.stableID).toBeUndefined();
  expect(request.event_search.places).toBeUndefined();
});

it('fails and logs when the response has no events', async () => {
  // {} has no `events`, so reading it throws. The one log entry shows that an unreadable answer is
  // reported like a failed request.
  host.override('HTTPClientBridge', 'post', async () => ({}));
  await expect(search({})).rejects.toThrow('events');
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toHaveLength(1);
  expect(JSON.stringify(host.callsOf('DevTrackerBridge', 'logAction'))).toContain('search Error');
});

it('fetches details in batches of twenty', async () => {
  const ids = listedEvents.slice(0, 45).map(event => event.id);
  expect((await fetchExpandedEventDetails(ids)).map(event => event.eid)).toEqual(ids);
  // 45 ids make batches of 20, 20 and 5, and the details come back in the order of the ids.
  expect(backend.requests.map(({ data }) => String(data.event_ids).split(',').length)).toEqual([20, 20, 5]);
});

it('finds details by either id, and takes a picture only where the event has none', async () => {
  const image = { url: 'details.jpg' };
  // The answer ignores the ids asked for, so a single id is enough to load all the details. They
  // mix numeric and text ids, and the null must be skipped.
  host.override('HTTPClientBridge', 'get', async () => ({
    events: [
      { id: 1, image, primary_venue: { name: 'Hall' } },
      { id: 'x', eid: 2, image_large: image },
      { id: '3', image_large: image },
      null,
    ],
  }));
  // Event 1 has a blank picture address, so it takes the picture from the details, where `image`
  // stands in for `image_large`. Event 2 keeps its own picture and venue, event 3 already has a
  // picture in `images`, and event 4 has no details.
  const events = [
    { eid: '1', image_large: { url: ' ' } },
    { eid: '2', image_large: { url: 'own.jpg' }, primary_venue: { name: 'Own' } },
    { eid: '3', images: ['own.jpg'] },
    { eid: '4' },
  ];
  expect(withExpandedDetails(events, await fetchExpandedEventDetails(['1']))).toEqual([
    { eid: '1', image_large: image, primary_venue: { name: 'Hall' } },
    ...events.slice(1),
  ]);
});
