/*
 * Shows a toast with a message and, when there is an address for it, a small picture in front.
 */
import { HStack, Toast, ToastDescription } from 'pellucine';
import { Image, StyleSheet } from 'react-native';
import { Sizes } from '../../styles/Sizes';
import { colors, fonts } from '../../styles/themeTokens';
import { fontSize } from '../../styles/typography';

interface Props {
  /**
   * Becomes part of the native id: '7' gives `toast-7`.
   */
  id: string;
  message: string;
  /**
   * When missing or empty, no image is rendered and the message starts at the left.
   */
  imageUrl?: string;
}

export function AugmentedToast({ id, message, imageUrl }: Props) {
  return (
    <Toast nativeID={`toast-${id}`} action="success" variant="solid" style={styles.toast}>
      <HStack width="100%" alignItems="center" columnGap="$2">
        {imageUrl ? <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.image} /> : null}
        <ToastDescription
          flexShrink={1}
          fontSize={fontSize.sm}
          lineHeight={18}
          color={colors.bgLightInverseBase}
          fontFamily={fonts.regular}
        >
          {message}
        </ToastDescription>
      </HStack>
    </Toast>
  );
}

/**
 * `minHeight` keeps toasts with and without a picture equally tall, while a longer message can
 * still grow them.
 */
const styles = StyleSheet.create({
  toast: { minHeight: 56, alignItems: 'center', borderRadius: Sizes.radius.sm },
  image: { width: 32, height: 32, borderRadius: Sizes.radius.md, overflow: 'hidden' },
});
