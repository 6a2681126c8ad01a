/*
 * Shows one video tile whose playback has two sources: a delayed effect that follows `isActive`
 * and the pause for all videos, and taps, which command the player at once. The paused flag
 * belongs to the parent, which is told of each tap through `onPlayPause`, while the sound follows
 * the shared mute state. The overlay's opacity is an animated value, changed beside the player
 * commands and not by rendering.
 */
import { Icon, icons } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { MuteButton } from './MuteButton';
import { useMute } from './MuteProvider';
import { useVideoPause } from './VideoPauseProvider';
import { type VideoPlayer, VideoView } from './VideoView';

interface Props {
  url: string;
  width: number;
  height: number;
  /** The tile is the current one of its list and plays. */
  isActive: boolean;
  /** The user has paused it; `onPlayPause` turns this over. */
  isPaused: boolean;
  onPlayPause: () => void;
  /** Told whether the sound was off before the press. */
  onMuteToggle: (wasMuted: boolean) => void;
}

/** A looping video that a tap pauses and resumes. */
export function VideoItem({ url, width, height, isActive, isPaused, onPlayPause, onMuteToggle }: Props) {
  const t = useT();
  const { isMuted } = useMute();
  const { isPaused: areAllPaused } = useVideoPause();
  const player = useRef<VideoPlayer>(null);
  // Made once through the initialiser; a new value on each render would cut off a running fade.
  const [overlayOpacity] = useState(() => new Animated.Value(0));

  // A list that is scrolled fast passes many tiles: only the one that stays gets to play.
  useEffect(() => {
    // The delay applies to pausing too. Each change of the inputs starts the 300 ms again, so a
    // tile that is active for only 200 ms never gets a `resume`.
    const timer = setTimeout(() => {
      if (!isActive || areAllPaused) return player.current?.pause();
      player.current?.resume();
      overlayOpacity.setValue(0);
    }, 300);
    return () => clearTimeout(timer);
  }, [isActive, areAllPaused, overlayOpacity]);

  function togglePlay() {
    // `isPaused` is still the state before this press, so true means that the press resumes.
    if (player.current && isPaused) {
      player.current.resume();
      // Setting the value also stops a fade that is still running, so a quick second tap doesn't
      // leave the overlay half shown.
      overlayOpacity.setValue(0);
    } else if (player.current) {
      player.current.pause();
      Animated.timing(overlayOpacity, { toValue: 1, duration: 200, useNativeDriver: true }).start();
    }
    onPlayPause();
  }

  const playLabel = isPaused ? t('Play video') : t('Pause video');
  return (
    <View style={[styles.tile, { width, height }]}>
      <Pressable
        testID="video-touchable"
        accessibilityRole="button"
        accessibilityLabel={playLabel}
        onPress={togglePlay}
      >
        <VideoView url={url} width={width} height={height} loop muted={isMuted} playerRef={player} />
      </Pressable>
      {Platform.OS === 'ios' && (
        <Animated.View style={[styles.overlay, { opacity: overlayOpacity }]}>
          <Pressable
            testID="play-pause-button"
            accessibilityRole="button"
            accessibilityLabel={playLabel}
            onPress={togglePlay}
            style={styles.playButton}
          >
            {isPaused && <Icon as={icons.PlayIcon} color={color.background.fgInverse} />}
          </Pressable>
        </Animated.View>
      )}
      <View style={styles.mute}>
        <MuteButton onToggle={onMuteToggle} />
      </View>
    </View>
  );
}

/**
 * The overlay's corner is placed at 50% of the tile, and negative margins of half this size, 24,
 * pull its centre there. The size and the margins must therefore change together.
 */
const PLAY_BUTTON = 48;

const styles = StyleSheet.create({
  tile: { backgroundColor: color.background.bgBase, overflow: 'hidden' },
  overlay: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    marginTop: -PLAY_BUTTON / 2,
    marginLeft: -PLAY_BUTTON / 2,
  },
  playButton: {
    width: PLAY_BUTTON,
    height: PLAY_BUTTON,
    borderRadius: PLAY_BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.background.inverseBgTransparent,
  },
  mute: { position: 'absolute', right: 12, bottom: 12 },
});
