/*
 * Checks which address is opened for a URL and tab, and that exactly one outcome is logged each
 * time. Linking is mocked, so nothing leaves the test.
 */
import { Linking } from 'react-native';
import { host } from 'simulator/host';
import { ChannelCategory } from '../../data/notifications/channels';
import { openNotificationUrl } from './openNotificationUrl';

const { ACTIVITY, REQUEST } = ChannelCategory;
const AFF = 'aff=qvesesnotificationcenter';

beforeEach(() => {
  // Refuses only URLs containing "blocked". The javascript: row therefore fails through mayOpen,
  // not through this mock.
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async url => !url.includes('blocked'));
  jest.mocked(Linking.openURL).mockClear();
});

// In the second row, both aff values give way to a single one in the first one's place, while b
// and the fragment stay. A request's URL keeps the aff it came with.
it.each([
  [ACTIVITY, 'https://q.example/e/1', `https://q.example/e/1?${AFF}`, 'success'],
  [ACTIVITY, 'https://q.example/?aff=a&b=1&aff=c#top', `https://q.example/?${AFF}&b=1#top`, 'success'],
  [REQUEST, 'https://q.example/e/1?aff=friend', 'https://q.example/e/1?aff=friend', 'success'],
  [ACTIVITY, 'quorvia://event/1', `quorvia://event/1?${AFF}`, 'success'],
  [REQUEST, undefined, undefined, 'failure.no_url'],
  [ACTIVITY, '', undefined, 'failure.no_url'],
  [REQUEST, 'https://blocked.example/', undefined, 'failure.cannot_open_url'],
  [ACTIVITY, 'javascript:alert(1)', undefined, 'failure.cannot_open_url'],
])('in tab %i, the URL %s opens %s', async (category, url, opened, outcome) => {
  await openNotificationUrl(url, { id: '1', category });
  expect(jest.mocked(Linking.openURL).mock.calls.flat()).toEqual(opened ? [opened] : []);
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toMatchObject([
    [{ feature: 'Profile', label: `open_notification_${outcome}` }],
  ]);
});
