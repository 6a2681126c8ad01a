/*
 * Draws a black badge with an icon and a translated text. The cards show it while
 * `shouldShowOrderForm` is set, and `useSpokenLabel` speaks the same words.
 */
import { useT } from 'attendee-common';
import { Badge, BadgeIcon, BadgeText, icons } from 'pellucine';

/** The organizer still waits for answers about the attendees. */
export function InfoBadge() {
  const t = useT();
  return (
    <Badge bg="$black" alignSelf="flex-start">
      <BadgeIcon as={icons.custom.SymbolInfoCompact} color="$white" />
      <BadgeText color="$white" bold textTransform="uppercase">
        {t('Info needed', { _context: 'Text for info needed badge' })}
      </BadgeText>
    </Badge>
  );
}
