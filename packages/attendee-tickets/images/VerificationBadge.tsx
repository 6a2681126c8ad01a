import { VerificationBadge as Seal } from 'attendee-common';

/** The organizer card's seal, in the brand's own orange. */
export function VerificationBadge() {
  return <Seal height={29} color="#FF5E30" />;
}
