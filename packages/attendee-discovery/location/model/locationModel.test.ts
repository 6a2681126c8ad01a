import { getPointRadius } from './getPointRadius';
import {
  DEFAULT_DEEPLINK_ONLINE_LOCATION,
  DEFAULT_ONLINE_LOCATION,
  isOnlineLocation,
} from './onlineLocation';

jest.mock('attendee-common', () => ({
  ...jest.requireActual('attendee-common'),
  t: () => 'Eventos en línea',
}));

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
  expect(DEFAULT_ONLINE_LOCATION.name).toBe('Eventos en línea');
  const online = [
    DEFAULT_ONLINE_LOCATION,
    { ...DEFAULT_ONLINE_LOCATION },
    DEFAULT_DEEPLINK_ONLINE_LOCATION,
    { ...place, name: 'ONLINE EVENTS' },
    { ...place, location_slug: 'online' },
  ];
  expect(online.filter(isOnlineLocation)).toEqual(online);
  expect([place, { ...place, location_slug: 'Online' }, null].filter(isOnlineLocation)).toEqual([]);
});
