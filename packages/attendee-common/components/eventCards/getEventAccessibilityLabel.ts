import { t as textOfMoment } from '../../translations/t';

interface SpokenEvent {
  title?: string;
  badgeAccessibilityLabel?: string;
  dateTime?: string | null;
  venue?: string;
  price?: string;
  discountBadgeAccessibilityLabel?: string;
  neighborhood?: string;
}

/** What a screen reader says of a card as a whole. Screens pass their `t`, so that the label follows the language. */
export function getEventAccessibilityLabel(event: SpokenEvent, t = textOfMoment): string {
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
