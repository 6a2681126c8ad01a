import { useT } from '../../translations/useT';
import { convertBadgeData } from '../badges/convertBadgeData';
import type { EventCardProps } from './EventCardProps';
import { getEventAccessibilityLabel } from './getEventAccessibilityLabel';

/** The chip on a card, which a discount replaces, and what a screen reader says of the card. */
export function useBadgeAndLabel(event: EventCardProps) {
  const t = useT();
  const { discountBadge } = event;
  const type = discountBadge ? undefined : event.badge;
  const badge = type && convertBadgeData(type, t);
  const label = getEventAccessibilityLabel(
    {
      ...event,
      badgeAccessibilityLabel: badge?.accessibilityLabel,
      discountBadgeAccessibilityLabel: discountBadge?.accessibilityLabel ?? discountBadge?.label,
    },
    t,
  );
  return { badge, label };
}
