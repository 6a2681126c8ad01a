/*
 * Checks two halves of the ads request: which place the body names for given criteria, and what a
 * bulk fetch returns when its request goes wrong. Both build their body through the same helper,
 * which lays the fields under test over the default criteria.
 */
import type { QVLocation } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { DEFAULT_ONLINE_LOCATION } from '../../location/model/onlineLocation';
import { defaultCriteria } from '../../search/state/criteriaSteps';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { fetchBulkPromoted } from './fetchPromoted';
import { getPromotedRequestBody } from './getPromotedRequestBody';

const bodyOf = (fields: Partial<EventSearchState>, location?: QVLocation) =>
  getPromotedRequestBody(2, { ...defaultCriteria(), ...fields }, 0, [], 'UTC', 'search_results', location);
/**
 * 80 km is about 49.7 miles, which the body is expected to carry as 50.
 */
const point_radius = { latitude: 1, longitude: 2, radius: '80km' };

// The rows fix a precedence: online beats a place id, whether it comes from the criteria or the
// location, and a point with a radius beats a place id too.
it.each<[Partial<EventSearchState>, QVLocation | undefined, object]>([
  [{ online_events_only: true, places: ['7'] }, undefined, { is_online: true }],
  [{ places: ['7'] }, DEFAULT_ONLINE_LOCATION, { is_online: true }],
  [
    { places: ['7'], point_radius },
    undefined,
    { is_online: false, geo_point: { lat: 1, lon: 2, radius: 50 } },
  ],
  [{ places: ['7'] }, undefined, { is_online: false, place_id: '7' }],
  [{}, undefined, { is_online: true }],
])('names the place of %j', (fields, location, place) => {
  expect(bodyOf(fields, location).search.place).toEqual(place);
});

it.each([
  ['a rejection', () => Promise.reject(new Error('Offline'))],
  ['an error record', async () => ({ status_code: 500 })],
  ['a response that is not a list', async () => ({ events: [] })],
  ['a wait without a response', () => new Promise(() => {})],
])('has no ads after %s, and logs it', async (_, respond) => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  host.override('HTTPClientBridge', 'post', respond);
  const ads = fetchBulkPromoted({ top: bodyOf({}) });
  // The request in the last row never settles, so a time limit has to end the fetch within these
  // 45 seconds.
  await pass(45_000);
  expect(await ads).toEqual({ top: [] });
  expect(JSON.stringify(host.callsOf('DevTrackerBridge', 'logAction'))).toContain('promoted/events Error');
});
