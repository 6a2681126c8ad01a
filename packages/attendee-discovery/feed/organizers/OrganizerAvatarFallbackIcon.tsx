import { OrganizerAvatar } from 'attendee-common';

interface Props {
  size?: number | string;
  /** The inverse background colour by default. */
  backgroundColor?: string;
  /** The inverse text colour by default. */
  foregroundColor?: string;
  testID?: string;
}

export function OrganizerAvatarFallbackIcon({ size = '100%', ...props }: Props) {
  return (
    <OrganizerAvatar
      {...props}
      width={size}
      height={size}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Organizer avatar fallback icon"
    />
  );
}
