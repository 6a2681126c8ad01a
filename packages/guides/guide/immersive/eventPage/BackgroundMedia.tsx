/*
 * Fills an event page with its cover, a looping video or a still image, under a gradient that
 * darkens the lower part. Playback is driven from outside: an effect resumes or pauses the player
 * through a ref as isActive changes, and sound needs a page that is both active and unmuted.
 */
import {
  LinearGradient,
  processLinearGradientColors,
  useT,
  type VideoPlayer,
  VideoView,
} from 'attendee-common';
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { CoverMediaType } from '../../../data/model/constants';
import type { CoverMedia } from '../../../data/model/Guide';
import { guideLabels } from '../../guideLabels';

interface Props extends Pick<CoverMedia, 'mediaUrl' | 'type'> {
  testId: string;
  width: number;
  height: number;
  isMuted: boolean;
  isActive: boolean;
}

export function BackgroundMedia({ testId, mediaUrl, type, width, height, isMuted, isActive }: Props) {
  const t = useT();
  const player = useRef<VideoPlayer>(null);

  // Also runs on mount. It does not depend on mediaUrl, because the event page remounts this
  // component by its key when the url changes. With an image the ref stays null, and the optional
  // calls do nothing.
  useEffect(() => {
    if (isActive) player.current?.resume();
    else player.current?.pause();
  }, [isActive]);

  return (
    <View testID={testId} style={[StyleSheet.absoluteFill, styles.background]}>
      {type === CoverMediaType.VIDEO ? (
        <VideoView
          url={mediaUrl}
          width={width}
          height={height}
          loop
          muted={!isActive || isMuted}
          playerRef={player}
        />
      ) : (
        <Image
          accessible
          accessibilityRole="image"
          accessibilityLabel={guideLabels.eventCover(t)}
          source={{ uri: mediaUrl }}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
      <BottomShadowGradient />
    </View>
  );
}

/** Darkens the lower part of its parent, down to black with the opacity `gradientMax`. */
function BottomShadowGradient({ gradientMax = 1 }: { gradientMax?: number }) {
  // Both ends are black and differ only in opacity: a gradientMax of 0.5 runs from clear to
  // half-opaque black.
  const colors = processLinearGradientColors(['rgba(0, 0, 0, 0)', `rgba(0, 0, 0, ${gradientMax})`]);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <LinearGradient colors={colors} style={styles.band} />
    </View>
  );
}

/**
 * The band covers the lower 75%: on a page 800 high it starts 200 below the top.
 */
const styles = StyleSheet.create({
  background: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  band: { position: 'absolute', bottom: 0, width: '100%', height: '75%' },
});
