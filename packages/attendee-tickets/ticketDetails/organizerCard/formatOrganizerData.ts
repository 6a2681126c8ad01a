import type { t as translate } from 'attendee-common';
import type { OrganizerRecord, QualitySignals } from './organizerRequests';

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
  signals: QualitySignals | null,
  t: Translate,
): OrganizerProfileData {
  const { eventsHosted } = signals?.hypothesis?.[3]?.value ?? {};
  const { tenureInMonths } = signals?.hypothesis?.[4]?.value ?? {};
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
  if (!months) return UNKNOWN;
  if (months < 12) {
    const unit =
      months === 1
        ? t('month', { _context: 'Text for month' })
        : t('months', { _context: 'Text for months' });
    return `${months} ${unit}`;
  }
  const years = Math.ceil(months / 12);
  const unit =
    years === 1 ? t('year', { _context: 'Text for year' }) : t('years', { _context: 'Text for years' });
  return `${years} ${unit}`;
}
