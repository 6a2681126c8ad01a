/*
 * Builds one spoken sentence list for an event card from whichever facts are present: each part is
 * either a text or an empty value, the empty ones are dropped, and the rest are joined in a fixed
 * order.
 */
import type { ScreenText } from '../../translations/useT';

interface SpokenEvent {
  title?: string;
  badgeAccessibilityLabel?: string;
  dateTime?: string | null;
  venue?: string;
  price?: string;
  discountBadgeAccessibilityLabel?: string;
  neighborhood?: string;
}

/** What a screen reader says of a card as a whole. */
export function getEventAccessibilityLabel(event: SpokenEvent, t: ScreenText): string {
  // A title "Late Jazz" with only a venue "Boiler House" gives "Late Jazz. Venue: Boiler House".
  return [
    event.title,
    event.badgeAccessibilityLabel,
    event.dateTime,
    event.venue && t('Venue: {venue}', { venue: event.venue }),
    event.price,
    event.discountBadgeAccessibilityLabel,
    event.neighborhood && t('Neighborhood: {neighborhood}', { neighborhood: event.neighborhood }),
  ]
    .filter(Boolean)
    .join('. ');
}
