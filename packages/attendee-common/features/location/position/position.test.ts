/*
 * Checks the way from the permission question to the finished place, with the device's position
 * mocked and a simulated backend that answers the lookup. One case follows the good path; the
 * others end in undefined, because the lookup hangs, the device has no position or the permission
 * is refused.
 */
import { Alert } from 'react-native';
import { backend } from 'simulator/services';
import { PositionError } from '../../../device/PositionError';
import { permissions } from '../../../device/permissions';
import { position } from '../../../device/position';
import { getUserCurrentLocation } from './getUserCurrentLocation';

const chicago = { latitude: 41.9, longitude: -87.6 };

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

it('names the place around the device, and asks only once whether it may', async () => {
  const fix = jest.spyOn(position, 'current').mockResolvedValue(chicago);
  const request = jest.spyOn(permissions, 'request');
  const found = {
    place_id: '85940195',
    name: 'Chicago',
    coordinates: { latitude: 41.881832, longitude: -87.623177 },
    location_slug: 'il--chicago',
    location_type: 'gps',
  };
  expect(await getUserCurrentLocation()).toEqual(found);
  expect(fix).toHaveBeenCalledWith({ timeout: 15_000, maximumAge: 10_000 });
  // From here on the check says "granted", so the second call returns before it reaches the
  // request. The single request counted below is the first call's.
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  expect(await getUserCurrentLocation()).toEqual(found);
  expect(request).toHaveBeenCalledTimes(1);
});

it('gives up on a place that never comes', async () => {
  jest.spyOn(position, 'current').mockResolvedValue(chicago);
  backend.faults.set('GET /geo/hierarchy_from_coordinates', 'hang');
  // Not awaited yet: the lookup hangs until the clock is moved, so an await here would never get
  // to the next line.
  const place = getUserCurrentLocation();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await place).toBeUndefined();
});

it('finds nothing when the device has no position', async () => {
  jest.spyOn(position, 'current').mockRejectedValue(new PositionError(3, 'Too late'));
  expect(await getUserCurrentLocation()).toBeUndefined();
});

// Each answer is given to two calls. "denied" shows no alert, as the system may still be asked
// again; "blocked" shows one per call, hence 2.
it.each([
  ['denied', 0],
  ['blocked', 2],
] as const)('leads to the settings when the answer is "%s": %i of 2 times', async (answer, alerts) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const openSettings = jest.spyOn(permissions, 'openSettings');
  const fix = jest.spyOn(position, 'current');
  jest.spyOn(permissions, 'request').mockResolvedValue(answer);
  expect(await getUserCurrentLocation()).toBeUndefined();
  expect(await getUserCurrentLocation()).toBeUndefined();
  expect(fix).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(alerts);
  for (const [title, , buttons] of alert.mock.calls) {
    expect(title).toBe('Location permission denied');
    expect(buttons?.map(({ text }) => text)).toEqual(['Cancel', 'Go to settings']);
    // Presses "Go to settings", the last button. With "denied" there are no alerts, so the loop
    // doesn't run and openSettings stays at 0 calls.
    buttons?.at(-1)?.onPress?.();
  }
  expect(openSettings).toHaveBeenCalledTimes(alerts);
});
