/*
 * Checks how `permissions` turns the library's answers into a status. Android's two location
 * permissions merge into one, a "blocked" is judged by how long the request took, and quiet
 * notifications are told apart. Answers are faked at `requestMultiple` or at the native module,
 * and the tests move the clock by hand.
 */
import { NativeModules } from 'react-native';
import { requestMultiple } from 'react-native-permissions';
import { poseAs } from '../testing';
import { permissions } from './permissions';

// Only `requestMultiple` is replaced, which the two Android location permissions go through. A
// single permission still runs through the real library to the native module, where the tests
// below spy.
jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions'),
  requestMultiple: jest.fn(),
}));

const FINE = 'android.permission.ACCESS_FINE_LOCATION';
const COARSE = 'android.permission.ACCESS_COARSE_LOCATION';

it.each`
  answer                       | fine         | coarse       | status
  ${'the exact position'}      | ${'granted'} | ${'granted'} | ${'granted'}
  ${'the approximate one'}     | ${'denied'}  | ${'granted'} | ${'granted'}
  ${'no'}                      | ${'denied'}  | ${'denied'}  | ${'denied'}
  ${'no, and never ask again'} | ${'blocked'} | ${'blocked'} | ${'blocked'}
`('on Android, "$answer" makes the location $status', async ({ fine, coarse, status }) => {
  poseAs('android');
  jest.mocked(requestMultiple).mockImplementation(async () => ({ [FINE]: fine, [COARSE]: coarse }) as never);
  expect(await permissions.request('location')).toBe(status);
  expect(requestMultiple).toHaveBeenCalledWith([FINE, COARSE]);
});

// On Android 300 ms is under the limit of 1000, so "blocked" stands; 2000 ms counts as a dismissed
// dialog and becomes "denied". iOS returns its status without looking at the time.
it.each([
  ['android', 'without a dialog', 300, 'blocked'],
  ['android', 'once the user has dismissed its dialog', 2000, 'denied'],
  ['ios', 'once the user has refused', 2000, 'blocked'],
] as const)('on %s, "blocked" %s after %i ms means %s', async (platform, _, after, status) => {
  poseAs(platform);
  jest
    .spyOn(NativeModules.RNPermissions, 'request')
    .mockImplementation(() => new Promise(resolve => setTimeout(resolve, after, 'blocked')));
  const answer = permissions.request('contacts');
  await jest.advanceTimersByTimeAsync(after);
  expect(await answer).toBe(status);
});

// The set of dismissed permissions outlives a test, and `contacts` is already in it from the case
// above, so this test needs another permission.
it('leads to the settings at the second press on a phone that is slow without a dialog, too', async () => {
  poseAs('android');
  jest
    .spyOn(NativeModules.RNPermissions, 'request')
    .mockImplementation(() => new Promise(resolve => setTimeout(resolve, 1500, 'blocked')));
  // Both requests take 1500 ms, over the limit of 1000. The first adds `camera` to the set and
  // gives "denied"; the second finds it there and gives "blocked".
  for (const status of ['denied', 'blocked']) {
    const answer = permissions.request('camera');
    await jest.advanceTimersByTimeAsync(1500);
    expect(await answer).toBe(status);
  }
});

it('tells quiet notifications that iOS allowed by itself from those that the user allowed', async () => {
  const answer = jest.spyOn(NativeModules.RNPermissions, 'checkNotifications');
  answer.mockResolvedValue({ status: 'granted', settings: { provisional: true } });
  expect(await permissions.check('notifications')).toBe('provisional');
  answer.mockResolvedValue({ status: 'granted', settings: { provisional: false } });
  expect(await permissions.check('notifications')).toBe('granted');
});
