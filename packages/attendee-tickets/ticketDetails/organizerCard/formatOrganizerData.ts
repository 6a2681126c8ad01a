/*
 * Turns three answers of unknown shape into the few values that the card shows.
 * formatOrganizerData reads the figures and the name, then passes the counts through
 * formatFollowers and formatHostingTime, which end in the same dash when they have nothing to
 * show.
 */
import {
  asNumber,
  asRecord,
  asText,
  readQualitySignals,
  toHostingTime,
  type t as translate,
} from 'attendee-common';

type Translate = typeof translate;

/** The organizer as the card shows it; "-" stands for what isn't known. */
export interface OrganizerProfileData {
  name: string;
  numberOfFollowers: number | string;
  numberOfEvents: number | string;
  hostingTime: string;
  logoUrl?: string;
  showBadge: boolean;
}

export function formatOrganizerData(
  organizer: unknown,
  badge: unknown,
  signals: unknown,
  t: Translate,
): OrganizerProfileData {
  const { eventsHosted, tenureInMonths } = readQualitySignals(signals);
  const { name, follow_status, logo } = asRecord(organizer) ?? {};
  return {
    // The platform writes a missing name so.
    name: name === 'null' ? '' : (asText(name) ?? ''),
    numberOfFollowers: formatFollowers(asNumber(asRecord(follow_status)?.num_followers)),
    numberOfEvents: eventsHosted || UNKNOWN,
    hostingTime: formatHostingTime(t, tenureInMonths),
    logoUrl: asText(asRecord(logo)?.url),
    showBadge: Boolean(badge),
  };
}

const UNKNOWN = '-';

export function formatFollowers(count: number | null | undefined): number | string {
  // Zero counts as not known, so a new organizer shows a dash too.
  if (!count) return UNKNOWN;
  // Rounding to hundreds comes first: 1250 gives 12.5, then 13, and is written as 1.3k. Below 1000
  // the plain number is returned.
  return count < 1000 ? count : `${(Math.round(count / 100) / 10).toFixed(1)}k`;
}

export function formatHostingTime(t: Translate, months: number | null | undefined): string {
  const time = toHostingTime(months);
  return time ? `${time.count} ${t(time.unit, { _context: `Text for ${time.unit}` })}` : UNKNOWN;
}
