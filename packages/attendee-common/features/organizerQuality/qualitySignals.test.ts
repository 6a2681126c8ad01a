/*
 * Checks how quality signals are read from a response, and how months become a hosting time.
 */
import { readQualitySignals, toHostingTime } from './qualitySignals';

const signals = (...hypothesis: unknown[]) => ({ hypothesis });

// In the second row the unreadable entries must keep their places, or the tenure at index 4 would
// be missed. The text '148' is not taken for a number.
it.each([
  [signals({}, {}, {}, { value: { eventsHosted: 148 } }, { value: { tenureInMonths: 62 } }), 148, 62],
  [signals('?', null, undefined, null, { value: { tenureInMonths: 62 } }), undefined, 62],
  [signals({}, {}, {}, { value: { eventsHosted: '148' } }), undefined, undefined],
  ['busy', undefined, undefined],
  [null, undefined, undefined],
])('reads %j', (response, eventsHosted, tenureInMonths) => {
  expect(readQualitySignals(response)).toEqual({ eventsHosted, tenureInMonths });
});

// 13 months give 2 years, as 13 / 12 is rounded up.
it.each([
  [1, { count: 1, unit: 'month' }],
  [11, { count: 11, unit: 'months' }],
  [12, { count: 1, unit: 'year' }],
  [13, { count: 2, unit: 'years' }],
  [24, { count: 2, unit: 'years' }],
  [0, undefined],
])('counts %i months', (months, time) => {
  expect(toHostingTime(months)).toEqual(time);
});
