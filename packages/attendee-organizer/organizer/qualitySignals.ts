/*
 * Reads the hosting figures out of a quality response.
 */
import { readQualitySignals, toHostingTime } from 'attendee-common';

export const mapToTotalEvents = (signals: unknown): number | undefined =>
  readQualitySignals(signals).eventsHosted;

export function mapToHostingTime(signals: unknown, t: (text: string) => string): string | undefined {
  const time = toHostingTime(readQualitySignals(signals).tenureInMonths);
  // Only the unit is translated, as in "6 years"; an unknown tenure gives undefined.
  return time && `${time.count} ${t(time.unit)}`;
}
