import { VerificationBadge as Seal } from 'attendee-common';

/** The mark of a verified organizer. */
export const VerificationBadge = ({ size = 28 }: { size?: number }) => (
  <Seal width={size} height={size} color="#FF5E30" />
);
