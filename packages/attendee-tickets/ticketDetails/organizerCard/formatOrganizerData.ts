import { readQualitySignals, toHostingTime, type t as translate } from 'attendee-common';
import type { OrganizerRecord } from './organizerRequests';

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
  organizer: OrganizerRecord,
  badge: unknown,
  signals: unknown,
  t: Translate,
): OrganizerProfileData {
  const { eventsHosted, tenureInMonths } = readQualitySignals(signals);
  return {
    // The platform writes a missing name so.
    name: organizer.name && organizer.name !== 'null' ? organizer.name : '',
    numberOfFollowers: formatFollowers(organizer.follow_status?.num_followers),
    numberOfEvents: eventsHosted || UNKNOWN,
    hostingTime: formatHostingTime(t, tenureInMonths),
    logoUrl: organizer.logo?.url ?? undefined,
    showBadge: Boolean(badge),
  };
}

const UNKNOWN = '-';

export function formatFollowers(count: number | null | undefined): number | string {
  if (!count) return UNKNOWN;
  return count < 1000 ? count : `${(Math.round(count / 100) / 10).toFixed(1)}k`;
}

export function formatHostingTime(t: Translate, months: number | null | undefined): string {
  const time = toHostingTime(months);
  return time ? `${time.count} ${t(time.unit, { _context: `Text for ${time.unit}` })}` : UNKNOWN;
}
