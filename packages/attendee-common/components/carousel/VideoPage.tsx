import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CoverButton } from '../images/CoverButton';
import { MuteButton } from '../video/MuteButton';
import { useMute } from '../video/MuteProvider';
import { VideoView } from '../video/VideoView';
import { type CarouselAction, CarouselActions } from './CarouselActions';
import { PlayButton } from './PlayButton';
import { useVideoPlayback } from './useVideoPlayback';

interface Props {
  eventTitle: string;
  url: string;
  /** Shown until the video starts. */
  cover: ReactNode;
  width: number;
  /** The carousel is the current one of its list. */
  isActive: boolean;
  isCurrent: boolean;
  onPress: () => void;
  onAction?: (action: CarouselAction) => void;
}

/** The video of an event. What it knows of its player goes with the player when the page is taken off. */
export function VideoPage({ eventTitle, url, cover, width, isActive, isCurrent, onPress, onAction }: Props) {
  const [height, setHeight] = useState(0);
  const video = useVideoPlayback({ isActive, isShown: isCurrent });
  const { isMuted } = useMute();

  function togglePlay() {
    video.togglePlay();
    onAction?.(video.isPlaying ? CarouselActions.PAUSE : CarouselActions.PLAY);
  }

  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.page}>
      <CoverButton eventTitle={eventTitle} isCurrent={isCurrent} onPress={onPress}>
        {video.hasStarted ? (
          <VideoView url={url} width={width} height={height} loop muted={isMuted} playerRef={video.player} />
        ) : (
          cover
        )}
      </CoverButton>
      {isCurrent && (
        <View style={styles.buttons}>
          <PlayButton isPlaying={video.isPlaying} onPress={togglePlay} />
          <MuteButton
            onToggle={wasMuted => onAction?.(wasMuted ? CarouselActions.UNMUTE : CarouselActions.MUTE)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  // Each button's touch area ends where the other one begins.
  buttons: { position: 'absolute', right: 12, bottom: 12, flexDirection: 'row', gap: 20 },
});
