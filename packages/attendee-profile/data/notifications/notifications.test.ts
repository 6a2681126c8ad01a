/*
 * Runs raw platform records through reading and display together, so the cases check what the
 * notification centre would list. The clock stands still at `NOW`, and each case changes a few
 * fields of `RECORD`, which by itself is a valid notification one hour old.
 */
import { readUserNotifications } from './readUserNotifications';
import { toShownNotifications } from './toShownNotifications';

// On the phone's own clock, because it counts months on its own calendar.
const NOW = new Date('2026-12-26T12:00:00');
const RECORD = { message_id: 7, message_status: 'viewed', created: '2026-12-26T11:00:00' };

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  // `toShownNotifications` takes the current time itself, so the clock has to be set rather than
  // passed in.
  jest.setSystemTime(NOW);
});
afterEach(() => jest.restoreAllMocks());

const shown = (...notifications: unknown[]) => toShownNotifications(readUserNotifications({ notifications }));

it.each([[null], [{}], [{ notifications: null }]])('refuses %j, which holds no list', response => {
  expect(() => readUserNotifications(response)).toThrow('No notifications in received data');
});

// The limit is exclusive: four months after 26 August 12:00 is exactly `NOW`, which is already too
// old, while 12:01 still counts.
it.each([
  ['an hour old', {}, true],
  ['dated in the future', { created: '2026-12-27T12:00:00' }, true],
  ['a minute short of four months old', { created: '2026-08-26T12:01:00' }, true],
  ['four months old', { created: '2026-08-26T12:00:00' }, false],
  ['deleted by the user', { message_status: 'hidden' }, false],
  ['without a readable date', { created: 'yesterday' }, false],
  ['without an id', { message_id: '' }, false],
])('lists a notification %s: %s', (_, fields, isListed) => {
  // The second, valid record keeps the list readable, since a list in which no entry can be read
  // fails as a whole.
  const messageIds = shown({ ...RECORD, message_id: 'other' }, { ...RECORD, ...fields }).map(
    ({ messageId }) => messageId,
  );
  // The id stays the number 7, as the platform sent it.
  expect(messageIds).toEqual(isListed ? ['other', 7] : ['other']);
});

it('lists a notification once that the platform sends twice', () => {
  expect(shown(RECORD, { ...RECORD, message_id: 8 }, RECORD).map(({ messageId }) => messageId)).toEqual([
    7, 8,
  ]);
});

it.each([
  [16000, { id: '16000', category: 1 }],
  ['16000', { id: '16000', category: 1 }],
  ['NEW_FOLLOW_REQUESTS_NOTIFICATIONS', { id: '16000', category: 1 }],
  ['16001', { id: '16001', category: 0 }],
  [undefined, { id: undefined, category: 0 }],
])('sorts the channel %s', (channel_id, channel) => {
  expect(shown({ ...RECORD, channel_id })).toMatchObject([{ channel }]);
});

it.each([
  ['Ana María de la Cruz', { firstName: 'Ana', lastName: 'María de la Cruz' }],
  [' Ana ', { firstName: ' Ana ', lastName: '' }],
  ['', undefined],
  [null, undefined],
])('splits the name "%s"', (full_name, relatedUser) => {
  const [notification] = shown({ ...RECORD, extra_data: { related_user: { full_name, image: null } } });
  expect(notification?.relatedUser).toEqual(relatedUser);
});

// A unit is used from two of it onwards, and the count is then rounded. 47 hours 54 minutes is
// short of two days, so it stays in hours and rounds to 48. 59 days is short of two 30-day months
// and gives 8 weeks; 60 days gives 2 months.
it.each([
  ['2026-12-26T12:00:03', '0 seconds ago'],
  ['2026-12-26T11:58:01', '119 seconds ago'],
  ['2026-12-26T11:58:00', '2 minutes ago'],
  ['2026-12-24T12:06:00', '48 hours ago'],
  ['2026-12-12T14:24:00', '14 days ago'],
  ['2026-12-12T12:00:00', '2 weeks ago'],
  ['2026-10-28T12:00:00', '8 weeks ago'],
  ['2026-10-27T12:00:00', '2 months ago'],
])('gives the age of one from %s as "%s"', (created, date) => {
  expect(shown({ ...RECORD, created })).toMatchObject([{ date }]);
});
