/*
 * Shows the organizer's picture in a circle, or the default one if there is no address or loading
 * it fails. A verified organizer gets a badge in the lower right corner.
 */
import { color, OrganizerAvatar as DefaultPicture, VerificationBadge as Seal } from 'attendee-common';
import { Image } from 'pellucine';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  imageUrl?: string | null;
  /** The diameter. */
  size?: number;
  isVerified?: boolean | null;
}

/** The organizer's round picture. The name stands beside it, so it has no text of its own. */
export function OrganizerAvatar({ imageUrl, size = 96, isVerified }: Props) {
  // Keeps the address that failed instead of a mere flag, so a new `imageUrl` is tried at once
  // without a reset.
  const [failedUrl, setFailedUrl] = useState<string>();
  // 30% of the diameter but at least 16: a picture of 96 has a badge of 28.8, and one of 32 would
  // get 9.6 and so has 16.
  const badgeSize = Math.max(size * 0.3, 16);
  return (
    <View style={{ width: size, height: size }}>
      {imageUrl && imageUrl !== failedUrl ? (
        <Image
          source={{ uri: imageUrl }}
          alt=""
          onError={() => setFailedUrl(imageUrl)}
          style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
        />
      ) : (
        <DefaultPicture width={size} height={size} testID="default-avatar" />
      )}
      {isVerified && (
        <View testID="verification-badge" style={[styles.badge, { margin: -size * 0.02 }]}>
          <VerificationBadge size={badgeSize} />
        </View>
      )}
    </View>
  );
}

/** The mark of a verified organizer. */
const VerificationBadge = ({ size = 28 }: { size?: number }) => (
  <Seal width={size} height={size} color="#FF5E30" />
);

const styles = StyleSheet.create({
  picture: { backgroundColor: color.background.skeleton },
  badge: { position: 'absolute', right: 0, bottom: 0 },
});
