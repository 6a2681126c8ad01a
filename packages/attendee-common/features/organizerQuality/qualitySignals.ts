import { asList, asNumber, asRecord } from '../../outsideData/readers';

/** Only their places in the list tell the signals apart. */
const EVENTS_HOSTED_INDEX = 3;
const TENURE_IN_MONTHS_INDEX = 4;

/** What the quality service knows of an organizer's experience. */
export function readQualitySignals(response: unknown) {
  // An unreadable signal keeps its place, or the others would move.
  const signals = asList(asRecord(response)?.hypothesis, signal => asRecord(signal) ?? {}) ?? [];
  const valueAt = (index: number) => asRecord(signals[index]?.value);
  return {
    eventsHosted: asNumber(valueAt(EVENTS_HOSTED_INDEX)?.eventsHosted),
    tenureInMonths: asNumber(valueAt(TENURE_IN_MONTHS_INDEX)?.tenureInMonths),
  };
}

/** Months up to a year, then years. One that has begun counts as a whole one. */
export function toHostingTime(months: number | null | undefined) {
  if (!months) return undefined;
  if (months < 12) return { count: months, unit: months === 1 ? 'month' : 'months' };
  const years = Math.ceil(months / 12);
  return { count: years, unit: years === 1 ? 'year' : 'years' };
}
