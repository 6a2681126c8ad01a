/*
 * Shows a picture from a URL and swaps in an icon when there is nothing to show. The test IDs come
 * from the caller, as the card and the toast both use it.
 */
import { Avatar, AvatarImage } from 'pellucine';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrganizerAvatarFallbackIcon } from './OrganizerAvatarFallbackIcon';

interface Props {
  name: string;
  url?: string;
  size: 'sm' | 'md';
  testIDs: { image: string; fallback: string };
}

/** The organizer's logo, or the fallback icon if there is none or it fails to load. */
export function OrganizerPicture({ name, url, size, testIDs }: Props) {
  // Keeps the URL that failed rather than a flag, so a new URL is tried at once: after a.png has
  // failed, b.png differs from it and is loaded.
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <Avatar size={size} bg="$bgLightInverseBase">
      {url && url !== failedUrl ? (
        <AvatarImage
          testID={testIDs.image}
          source={{ uri: url }}
          alt={name}
          onError={() => setFailedUrl(url)}
        />
      ) : (
        <View testID={testIDs.fallback} style={StyleSheet.absoluteFill}>
          <OrganizerAvatarFallbackIcon testID={`${testIDs.fallback}-icon`} />
        </View>
      )}
    </Avatar>
  );
}
