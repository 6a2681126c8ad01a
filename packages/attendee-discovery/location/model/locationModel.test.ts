/*
 * Checks the rules by which locations are compared, recognised as online and turned into search
 * fields. Most cases are table rows that change a field or two of a common record, so that a
 * single rule decides the outcome. The online name is cached in its module on first use, and the
 * mocked translation is what ends up there.
 */
import type { Position, QVLocation } from 'attendee-common';
import type { LocationState } from '../LocationProvider';
import { getPointRadius } from './getPointRadius';
import { isSamePlace } from './isSamePlace';
import {
  DEFAULT_DEEPLINK_ONLINE_LOCATION,
  DEFAULT_ONLINE_LOCATION,
  isOnlineLocation,
} from './onlineLocation';
import { searchCenter } from './searchCenter';

// Only the translation is replaced. Its result differs from the English name, so a match by
// translated name can't pass as a match by the English one.
jest.mock('attendee-common', () => ({
  ...jest.requireActual('attendee-common'),
  t: () => 'Eventos en línea',
}));

// An undefined radius takes the default of 80 km. A 0 in either coordinate counts as unknown and
// gives no point radius at all.
it.each([
  [{ latitude: 1.5, longitude: -2 }, undefined, { latitude: 1.5, longitude: -2, radius: '80km' }],
  [{ latitude: 1.5, longitude: -2 }, 25, { latitude: 1.5, longitude: -2, radius: '25km' }],
  [{ latitude: 0, longitude: -2 }, 25, undefined],
  [{ latitude: 1.5, longitude: 0 }, 25, undefined],
  [undefined, 25, undefined],
])('builds the point radius of %j and %s km', (coordinates, radius, expected) => {
  expect(getPointRadius(coordinates, radius)).toEqual(expected);
});

it('recognises online locations, also by their translated name', () => {
  const place = { name: 'Paris', location_type: 'ip' } as const;
  // Reading the name runs the getter that caches the translation. This record has no slug, so that
  // cached name is all it can be recognised by.
  expect(DEFAULT_ONLINE_LOCATION.name).toBe('Eventos en línea');
  const online = [
    DEFAULT_ONLINE_LOCATION,
    { ...DEFAULT_ONLINE_LOCATION },
    DEFAULT_DEEPLINK_ONLINE_LOCATION,
    { ...place, name: 'ONLINE EVENTS' },
    { ...place, location_slug: 'online' },
  ];
  expect(online.filter(isOnlineLocation)).toEqual(online);
  // The slug is compared with its case, unlike the name: "Online" as a slug doesn't count.
  expect([place, { ...place, location_slug: 'Online' }, null].filter(isOnlineLocation)).toEqual([]);
});

// The place lies more than 20 km from the phone in the first row, yet the shared id makes it the
// phone's own. The other rows each break one condition: the same place, no map point, the gps
// type.
it.each<[string, Partial<LocationState['location']>, Position, 'phone' | 'place']>([
  ["the phone's own place", {}, { latitude: 40.81, longitude: -73.95 }, 'phone'],
  [
    "the phone's own place, which it has left",
    { place_id: '1' },
    { latitude: 41.9, longitude: -87.6 },
    'place',
  ],
  ['a point on the map', { isMapPoint: true }, { latitude: 40.81, longitude: -73.95 }, 'place'],
  [
    'a chosen place',
    { location_type: 'google_place_selection' },
    { latitude: 40.81, longitude: -73.95 },
    'place',
  ],
])('measures from %s (%j) while the phone is at %j: from the %s', (_, fields, coordinates, center) => {
  const phone: QVLocation = { place_id: '2', name: 'New York', coordinates, location_type: 'gps' };
  const place = { ...phone, coordinates: { latitude: 40.58, longitude: -73.82 }, ...fields };
  // `toBe` compares identity, so the result has to be the very coordinates record of the phone or
  // of the place.
  expect(searchCenter({ location: place, userCurrentLocation: phone })).toBe(
    { phone, place }[center].coordinates,
  );
});

describe('the same place', () => {
  const town: QVLocation = {
    place_id: '85940195',
    name: 'Springfield',
    location_slug: 'il--springfield',
    coordinates: { latitude: 39.78, longitude: -89.65 },
    location_type: 'google_place_selection',
  };
  // Sets the fields to undefined and doesn't remove them; `isSamePlace` treats both alike.
  const without = (...fields: (keyof QVLocation)[]): QVLocation => ({
    ...town,
    ...Object.fromEntries(fields.map(field => [field, undefined])),
  });
  // About 5 km from the town, and `farAway` over 400 km, so they fall on either side of the 20 km
  // limit.
  const nearby = { latitude: 39.8, longitude: -89.7 };
  const farAway = { latitude: 37.2, longitude: -93.3 };
  // Each of these three records takes away one more means of comparison, leaving first the slug,
  // then the position, then the name to decide.
  const unnumbered = without('place_id');
  const unlisted = without('place_id', 'location_slug');
  const named = without('place_id', 'location_slug', 'coordinates');

  // Map points are compared by identity, so even an exact copy of this one is another place.
  const mapPoint = { ...town, isMapPoint: true };

  it.each<[boolean, string, QVLocation | null, QVLocation | null | undefined]>([
    [false, 'a point on the map of the town', town, mapPoint],
    [false, 'two points on the map', mapPoint, { ...mapPoint }],
    [true, 'a point on the map and itself', mapPoint, mapPoint],
    [
      true,
      'a position fix on the other side of town',
      town,
      { ...town, location_type: 'gps', coordinates: nearby },
    ],
    [true, 'one id under two names', town, { ...town, name: 'Springfield, IL', location_slug: undefined }],
    [false, 'two ids under one name', town, { ...town, place_id: '2' }],
    [true, 'one slug, with an id on one side', town, unnumbered],
    [false, 'two slugs without ids', unnumbered, { ...unnumbered, location_slug: 'mo--springfield' }],
    [true, 'two points of one town', unlisted, { ...unlisted, name: '', coordinates: nearby }],
    [false, 'two towns of one name', unlisted, { ...unlisted, coordinates: farAway }],
    [true, 'one name and no more', named, { ...town, location_slug: undefined }],
    [false, 'two names and no more', named, { ...named, name: 'Shelbyville' }],
    [true, 'both online locations', DEFAULT_ONLINE_LOCATION, DEFAULT_DEEPLINK_ONLINE_LOCATION],
    [false, 'a town and online events', town, DEFAULT_ONLINE_LOCATION],
    [true, 'no location', null, undefined],
    [false, 'a town and no location', town, null],
  ])('is %s for %s', (expected, _, a, b) => {
    // Both orders are tried, because many pairs lack a field on one side only.
    expect([isSamePlace(a, b), isSamePlace(b, a)]).toEqual([expected, expected]);
  });
});
