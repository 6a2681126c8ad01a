import { Avatar, AvatarImage } from 'pellucine';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { OrganizerAvatar } from '../../assets/OrganizerAvatar';
import { VerificationBadge } from '../../assets/VerificationBadge';

interface OrganizerLogoProps {
  url?: string | null;
  showBadge?: boolean;
  size: 'sm' | 'xl';
}

/** An organizer's logo, or a drawing in its place, with the seal of a verified one. The name stands beside it. */
export function OrganizerLogo({ url, showBadge = false, size }: OrganizerLogoProps) {
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <Avatar size={size} bg="$backgroundLight100">
      {url && url !== failedUrl ? (
        <AvatarImage source={{ uri: url }} alt="" onError={() => setFailedUrl(url)} />
      ) : (
        <OrganizerAvatar width="100%" height="100%" testID="organizer-avatar" />
      )}
      {showBadge && <VerificationBadge testID="verification-badge" style={[styles.seal, sealPlaces[size]]} />}
    </Avatar>
  );
}

/** The middle of the seal lies on the rim of the logo. */
const sealPlaces = { sm: { right: -9, bottom: -9 }, xl: { right: 0, bottom: 0 } };

const styles = StyleSheet.create({ seal: { position: 'absolute' } });
