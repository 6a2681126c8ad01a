/*
 * Shows a profile picture enlarged over a dimmed backdrop, where a press on either one closes the
 * modal. The picture is prefetched first, and its address reaches EnlargedPicture once that has
 * succeeded. Until the image has loaded or failed, a spinner takes its place. Two opacities are at
 * work: the caller's fadeAnim covers the whole dialog, while EnlargedPicture fades in the image
 * alone.
 */
import { Logger, useT } from 'attendee-common';
import { Modal, Spinner } from 'pellucine';
import { useEffect, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, useWindowDimensions } from 'react-native';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  profilePictureUrl: string;
  /** The opacity of everything in the modal. */
  fadeAnim: Animated.Value;
}

export function ProfilePictureModal({ isOpen, onClose, profilePictureUrl, fadeAnim }: Props) {
  const prefetch = usePrefetch(profilePictureUrl);
  return (
    <Modal isOpen={isOpen} onClose={onClose}>
      <Animated.View role="dialog" style={[StyleSheet.absoluteFill, styles.centered, { opacity: fadeAnim }]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onClose}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <EnlargedPicture
          uri={prefetch === 'done' ? profilePictureUrl : undefined}
          isUnavailable={prefetch === 'failed'}
          onPress={onClose}
        />
      </Animated.View>
    </Modal>
  );
}

function usePrefetch(url: string) {
  const [state, setState] = useState<'running' | 'done' | 'failed'>('running');
  useEffect(() => {
    // No rejection handler is needed, since prefetchPicture turns a failure into the state
    // 'failed'.
    prefetchPicture(url).then(setState);
  }, [url]);
  return state;
}

async function prefetchPicture(url: string) {
  try {
    await Image.prefetch(url);
    return 'done';
  } catch (error) {
    Logger.log('Image prefetch failed', error);
    return 'failed';
  }
}

interface EnlargedPictureProps {
  /**
   * Undefined until the prefetch is done; no image is mounted before that.
   */
  uri?: string;
  isUnavailable: boolean;
  onPress: () => void;
}

function EnlargedPicture({ uri, isUnavailable, onPress }: EnlargedPictureProps) {
  const t = useT();
  // 80% of the window's width, capped at 300: a width of 320 gives 256, and 390 would give 312, so
  // 300 is used.
  const size = Math.min(useWindowDimensions().width * 0.8, 300);
  // True after a load as well as after an error, so that a broken image doesn't leave the spinner
  // turning.
  const [hasSettled, setHasSettled] = useState(false);
  // The initializer creates the value once, so a new render doesn't reset a running fade.
  const [opacity] = useState(() => new Animated.Value(0));

  function fadeIn() {
    setHasSettled(true);
    Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start();
  }

  return (
    <Pressable
      accessibilityRole="image"
      accessibilityLabel={t('Expanded Profile picture', {
        _comment: 'Accessibility label of the enlarged profile picture of a friend',
      })}
      accessibilityHint={t('Tap to close')}
      onPress={onPress}
      style={[styles.centered, { width: size, height: size }]}
    >
      {uri !== undefined && (
        <Animated.Image
          testID="enlarged-picture"
          source={{ uri }}
          onLoad={fadeIn}
          onError={() => setHasSettled(true)}
          style={[styles.picture, { width: size, height: size, borderRadius: size / 2, opacity }]}
        />
      )}
      {!hasSettled && !isUnavailable && (
        <Spinner testID="enlarged-picture-spinner" size="large" color="$white" />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center', justifyContent: 'center' },
  // A blur would need a native library that the host doesn't link.
  backdrop: { backgroundColor: 'rgba(22, 23, 25, 0.85)' },
  picture: { position: 'absolute' },
});
