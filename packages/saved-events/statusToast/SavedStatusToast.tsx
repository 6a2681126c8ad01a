/*
 * Renders a toast as a row: a square picture, if there is a URL for one, and the message beside
 * it.
 */
import { HStack, Toast, ToastDescription } from 'pellucine';
import { Image, StyleSheet } from 'react-native';
import { fontSize, lineHeight, Sizes, Spacing } from '../styles';

interface Props {
  /**
   * Becomes part of the native id: "7" gives "toast-7".
   */
  id: string;
  message: string;
  imageUrl?: string;
}

export function SavedStatusToast({ id, message, imageUrl }: Props) {
  // The text may shrink, so a long message wraps beside the picture instead of running past the
  // edge.
  return (
    <Toast nativeID={`toast-${id}`} action="success" variant="solid" style={styles.toast}>
      <HStack width="100%" alignItems="center" space="sm">
        {imageUrl ? <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.image} /> : null}
        <ToastDescription
          flexShrink={1}
          fontFamily="$regular"
          fontSize={fontSize.sm}
          lineHeight={lineHeight.sm}
          color="$bgLightInverseBase"
        >
          {message}
        </ToastDescription>
      </HStack>
    </Toast>
  );
}

/**
 * The height is a minimum, so the toast grows with a message of several lines.
 */
const styles = StyleSheet.create({
  toast: {
    minHeight: 56,
    borderRadius: Sizes.radius.sm,
    paddingHorizontal: Spacing.md,
    paddingVertical: Spacing.sm,
  },
  image: { width: Sizes.guide_image_size, height: Sizes.guide_image_size, borderRadius: Sizes.radius.md },
});
