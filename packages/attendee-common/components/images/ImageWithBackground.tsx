/*
 * Draws the same URL twice: blurred and cropped to cover the frame, and on top of that in the
 * `resizeMode` the caller asks for. The frame's size comes from the parent, as both layers take
 * all of it.
 */
import { ImageBackground } from 'pellucine';
import { Image, type ImageResizeMode, StyleSheet } from 'react-native';
import { useT } from '../../translations/useT';

interface Props {
  url: string;
  resizeMode?: ImageResizeMode;
  onError?: () => void;
}

/** A picture over a blurred copy of itself, which fills what the picture leaves free. */
export function ImageWithBackground({ url, resizeMode, onError }: Props) {
  const t = useT();
  // The label sits on the outer layer alone, and `onError` on the inner one, so a failure is
  // reported once and not for each layer.
  return (
    <ImageBackground
      testID="event-image-background"
      source={{ uri: url }}
      resizeMode="cover"
      blurRadius={20}
      accessibilityRole="image"
      accessibilityLabel={t('Event cover image', {
        _context: 'For accessibility purposes: label for the event image',
      })}
      style={styles.background}
    >
      <Image
        testID="event-image"
        source={{ uri: url }}
        resizeMode={resizeMode}
        onError={onError}
        style={styles.picture}
      />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  background: { width: '100%', height: '100%', justifyContent: 'center', alignItems: 'center' },
  picture: { width: '100%', height: '100%' },
});
