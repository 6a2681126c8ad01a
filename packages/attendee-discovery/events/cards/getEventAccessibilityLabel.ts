/*
 * Builds one spoken sentence list for an event card from its separate texts, leaving out those the
 * event lacks.
 */
import { t } from 'attendee-common';

interface SpokenEvent {
  title?: string;
  badgeAccessibilityLabel?: string;
  dateTime?: string | null;
  /** The line about a series' other dates. */
  numOfChildren?: string;
  neighborhood?: string;
  venue?: string;
  price?: string;
  summary?: string;
}

export function getEventAccessibilityLabel(event: SpokenEvent): string {
  const { numOfChildren, neighborhood, venue, summary } = event;
  // The order here is the order of speech. Undefined, null and empty parts are dropped before
  // joining, so only a title "Jazz" and a price "Free" give "Jazz. Free".
  return [
    event.title,
    event.badgeAccessibilityLabel,
    event.dateTime,
    numOfChildren && t('{numOfChildren}', { numOfChildren }),
    neighborhood && t('Neighborhood: {neighborhood}', { neighborhood }),
    venue && t('Venue: {venue}', { venue }),
    event.price,
    summary && t('Summary: {summary}', { summary }),
  ]
    .filter(Boolean)
    .join('. ');
}
