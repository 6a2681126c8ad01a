/*
 * Checks the two helpers that deal with event dates: the timestamp of a month ago and the sorting
 * by start.
 */
import { getPastMonthUtcIso8601 } from './getPastMonthUtcIso8601';
import { sortEvents } from './sortEvents';

// February 31 runs over into March: by three days in 2025, when February has 28, and by two in the
// leap year 2024.
it.each([
  ['2025-03-15T10:20:30.400Z', '2025-02-15T10:20:30Z'],
  ['2025-01-15T00:00:00Z', '2024-12-15T00:00:00Z'],
  // February has no 31st.
  ['2025-03-31T23:59:59Z', '2025-03-03T23:59:59Z'],
  ['2024-03-31T23:59:59Z', '2024-03-02T23:59:59Z'],
])('goes one month back from %s', (now, start) => {
  jest.setSystemTime(new Date(now));
  expect(getPastMonthUtcIso8601()).toBe(start);
});

it.each([
  ['date_asc', 'a b c undated'],
  ['date_desc', 'c b a undated'],
  [undefined, 'c undated a b'],
] as const)('sorts by %s', (sortBy, expected) => {
  // The undated event stands in the middle, so that both directions have to move it to the end.
  const events = [
    { id: 'c', startMs: 3 },
    { id: 'undated' },
    { id: 'a', startMs: 1 },
    { id: 'b', startMs: 2 },
  ].map(event => ({ name: '', isPromotedEvent: false, ...event }));
  expect(
    sortEvents(events, sortBy)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(expected);
});
