import { Toast, ToastTitle, theme } from 'pellucine';
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { SquarePlaceholderImageAsset } from '../../assets/placeholderImages';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { getRandomPlaceholderImage } from '../images/getRandomPlaceholderImage';
import { ImageDisplayStyle } from '../images/ImageDisplayStyle';
import { ImageWithFocalPoint } from '../images/ImageWithFocalPoint';
import type { EventPicture } from './useShowToast';

interface Props extends EventPicture {
  id: string;
  message: string;
  onViewAll: () => void;
}

/** Says what has become of an event, and leads to all that are saved. */
export function EventBookmarkToast({
  id,
  message,
  imageUrl,
  focalPoint = center,
  aspectRatio = 2,
  onViewAll,
}: Props) {
  const t = useT();
  const [placeholder] = useState(() => getRandomPlaceholderImage(SquarePlaceholderImageAsset));
  return (
    <Toast
      nativeID={`favorite-toast-${id}`}
      action="success"
      variant="solid"
      accessible
      accessibilityRole="alert"
      accessibilityLabel={message}
      accessibilityActions={[{ name: 'viewAll', label: t('View All') }]}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'viewAll' && onViewAll()}
      style={styles.toast}
    >
      <ImageWithFocalPoint
        source={imageUrl ? { uri: imageUrl } : placeholder}
        containerWidth={32}
        containerHeight={32}
        focalPoint={focalPoint}
        aspectRatio={imageUrl ? aspectRatio : 1}
        displayStyle={ImageDisplayStyle.Squared}
      />
      <ToastTitle numberOfLines={1} ellipsizeMode="tail" style={[styles.text, styles.message]}>
        {message}
      </ToastTitle>
      <Pressable accessibilityRole="button" hitSlop={13} onPress={onViewAll}>
        <Text numberOfLines={1} style={[styles.text, styles.link]}>
          {t('View All')}
        </Text>
      </Pressable>
    </Toast>
  );
}

const center = { x: 0.5, y: 0.5 };

const styles = StyleSheet.create({
  toast: {
    alignItems: 'center',
    gap: 8,
    height: 56,
    borderRadius: 2,
    paddingHorizontal: 18,
    paddingVertical: 0,
  },
  text: { fontSize: 15, lineHeight: 18, color: color.text.fgBase },
  message: { flex: 1 },
  link: { fontFamily: theme.config.tokens.fonts.regular, textDecorationLine: 'underline' },
});
