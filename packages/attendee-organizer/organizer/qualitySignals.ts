import { asList, asNumber, asRecord } from 'attendee-common';

/** Only their places in the list tell the findings apart. */
export const EVENTS_HOSTED_INDEX = 3;
export const TENURE_IN_MONTHS_INDEX = 4;

export const mapToTotalEvents = (signals: unknown): number | undefined =>
  asNumber(findingAt(signals, EVENTS_HOSTED_INDEX).eventsHosted);

/** Counts a year that has begun as a whole one. */
export function mapToHostingTime(signals: unknown, t: (text: string) => string): string | undefined {
  const months = asNumber(findingAt(signals, TENURE_IN_MONTHS_INDEX).tenureInMonths);
  if (!months) return undefined;
  if (months < 12) return `${months} ${months === 1 ? t('month') : t('months')}`;
  const years = Math.ceil(months / 12);
  return `${years} ${years === 1 ? t('year') : t('years')}`;
}

function findingAt(signals: unknown, index: number): Record<string, unknown> {
  // An unreadable finding keeps its place, or the others would move.
  const findings = asList(asRecord(signals)?.hypothesis, finding => asRecord(finding) ?? {});
  return asRecord(findings?.[index]?.value) ?? {};
}
