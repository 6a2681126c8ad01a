/*
 * Checks the labels, the order and the copying of events measured from a place at 40 degrees
 * north. The venues share its longitude, so distance depends on latitude alone.
 */
import type { QVLocation } from 'attendee-common';
import { processEventsWithDistances } from './processEventsWithDistances';

/**
 * Coordinates are text, as in a read record. One degree is 111.2 km or 69.1 miles, and a tenth of
 * it 6.9. Empty text can't be parsed and gives no distance.
 */
const at = (eid: string, latitude: string) => ({
  eid,
  primary_venue: { address: { latitude, longitude: '10' } },
});
const events = [at('unknown', ''), at('far', '41'), { eid: 'online' }, at('near', '40.1')];
const location: QVLocation = {
  name: 'Alba',
  coordinates: { latitude: 40, longitude: 10 },
  location_type: 'gps',
};

it('sorts nearest first, with events without a distance last', () => {
  expect(
    processEventsWithDistances(events, location, true).map(({ eid, distance }) => [eid, distance]),
  ).toEqual([
    ['near', '6.9mi from you'],
    ['far', '69.1mi from you'],
    ['unknown', undefined],
    ['online', undefined],
  ]);
});

it.each([
  [{ location_type: 'deep_link' }, '69.1mi from central Alba'],
  [{ isMapPoint: true }, '69.1mi from the chosen point'],
] as const)('names the chosen place %j, keeps the order and leaves its input alone', (fields, label) => {
  // The list isn't sorted here, so index 1 is still the far event. The original must stay without
  // a label, since the label belongs on a copy.
  const labelled = processEventsWithDistances(events, { ...location, ...fields });
  expect(labelled[1]?.distance).toBe(label);
  expect(events[1]).not.toHaveProperty('distance');
});

it('returns the same list without coordinates', () => {
  expect(processEventsWithDistances(events, { ...location, coordinates: undefined }, true)).toBe(events);
});
