import { type ReactNode, use, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useT } from '../../translations/useT';
import { CoverImage } from '../images/CoverImage';
import { FallbackImage } from '../images/FallbackImage';
import { ImageDisplayStyle } from '../images/ImageDisplayStyle';
import { MuteButton } from '../video/MuteButton';
import { MuteContext, MuteProvider, useMute } from '../video/MuteProvider';
import { PaginationDots } from '../video/PaginationDots';
import { VideoView } from '../video/VideoView';
import { type CarouselAction, CarouselActions } from './CarouselActions';
import { PlayButton } from './PlayButton';
import { useVideoPlayback } from './useVideoPlayback';

interface Props {
  videoUrl?: string;
  imageUrls?: readonly string[];
  width: number;
  /** The greatest height: in a lower parent the carousel is as high as that. */
  height: number;
  /** The carousel is the current one of its list, so that its video plays by itself. */
  isActive: boolean;
  onPress: () => void;
  /** Told what the user does to the video. */
  onAction?: (action: CarouselAction) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The media of an event side by side, the video first. */
export function CarouselView(props: Props) {
  // Lists use their rows again for other events, and those start at their own first page.
  const carousel = <Carousel key={[props.videoUrl, ...(props.imageUrls ?? [])].join(' ')} {...props} />;
  // The Discover root has one sound switch for all its videos. Elsewhere each has its own.
  return use(MuteContext) ? carousel : <MuteProvider>{carousel}</MuteProvider>;
}

function Carousel({
  videoUrl,
  imageUrls = [],
  width,
  height: greatestHeight,
  isActive,
  onPress,
  onAction,
  containerStyle,
}: Props) {
  const [height, setHeight] = useState(greatestHeight);
  const [current, setCurrent] = useState(0);
  const isVideoShown = videoUrl !== undefined && current === 0;
  const video = useVideoPlayback({ isActive, isShown: isVideoShown });
  const { isMuted } = useMute();

  const pictures = imageUrls.map(url => <Picture key={url} url={url} />);
  const cover = pictures[0] ?? <Picture />;
  const pages: ReactNode[] = videoUrl ? [cover, ...pictures] : pictures.length > 0 ? pictures : [cover];
  if (videoUrl && video.hasStarted) {
    pages[0] = (
      <VideoView url={videoUrl} width={width} height={height} loop muted={isMuted} playerRef={video.player} />
    );
  }

  function followSwipe({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const page = Math.round(nativeEvent.contentOffset.x / width);
    setCurrent(Math.max(0, Math.min(page, pages.length - 1)));
  }

  return (
    <View
      testID="media-carousel"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.frame, containerStyle, { width, height: greatestHeight }]}
    >
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={pages.length > 1}
        scrollEventThrottle={16}
        onScroll={followSwipe}
      >
        {pages.map((page, index) => (
          <Page key={index} width={width} isCurrent={index === current} onPress={onPress}>
            {Math.abs(index - current) <= 1 && page}
          </Page>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <View pointerEvents="none" style={styles.dots}>
          <PaginationDots totalDots={pages.length} currentIndex={current} />
        </View>
      )}
      {isVideoShown && (
        <View style={styles.buttons}>
          <PlayButton
            isPlaying={video.isPlaying}
            onPress={() => {
              video.togglePlay();
              onAction?.(video.isPlaying ? CarouselActions.PAUSE : CarouselActions.PLAY);
            }}
          />
          <MuteButton
            onToggle={wasMuted => onAction?.(wasMuted ? CarouselActions.UNMUTE : CarouselActions.MUTE)}
          />
        </View>
      )}
    </View>
  );
}

interface PageProps {
  width: number;
  isCurrent: boolean;
  onPress: () => void;
  children: ReactNode;
}

function Page({ width, isCurrent, onPress, children }: PageProps) {
  const t = useT();
  return (
    <View aria-hidden={!isCurrent} style={{ width }}>
      <Pressable
        tabIndex={isCurrent ? 0 : -1}
        accessibilityRole="button"
        accessibilityLabel={t('Event cover image', {
          _context: 'For accessibility purposes: label for the event image',
        })}
        onPress={() => onPress()}
        style={styles.page}
      >
        {children}
      </Pressable>
    </View>
  );
}

function Picture({ url }: { url?: string }) {
  if (!url) return <FallbackImage displayStyle={ImageDisplayStyle.Landscape} />;
  return (
    <CoverImage source={{ uri: url }} displayStyle={ImageDisplayStyle.Landscape} style={styles.picture} />
  );
}

const styles = StyleSheet.create({
  frame: { maxHeight: '100%', borderRadius: 8, overflow: 'hidden' },
  page: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  // The dots keep a distance of their own from the left.
  dots: { position: 'absolute', left: -8, bottom: 14 },
  buttons: { position: 'absolute', right: 12, bottom: 12, flexDirection: 'row', gap: 8 },
});
