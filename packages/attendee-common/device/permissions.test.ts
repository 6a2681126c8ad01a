import { NativeModules } from 'react-native';
import { requestMultiple } from 'react-native-permissions';
import { poseAs } from '../testing';
import { permissions } from './permissions';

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

it('tells quiet notifications that iOS allowed by itself from those that the user allowed', async () => {
  const answer = jest.spyOn(NativeModules.RNPermissions, 'checkNotifications');
  answer.mockResolvedValue({ status: 'granted', settings: { provisional: true } });
  expect(await permissions.check('notifications')).toBe('provisional');
  answer.mockResolvedValue({ status: 'granted', settings: { provisional: false } });
  expect(await permissions.check('notifications')).toBe('granted');
});
