import { use, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CoverButton } from '../images/CoverButton';
import { CoverImage } from '../images/CoverImage';
import { FallbackImage } from '../images/FallbackImage';
import { ImageDisplayStyle } from '../images/ImageDisplayStyle';
import { MuteContext, MuteProvider } from '../video/MuteProvider';
import { PaginationDots } from '../video/PaginationDots';
import type { CarouselAction } from './CarouselActions';
import { VideoPage } from './VideoPage';

interface Props {
  eventTitle: string;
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
  const { width, videoUrl, imageUrls = [] } = props;
  // Lists use their rows again for other events, and those start at their own first page. At another width, phones would
  // stop between two pages.
  const carousel = <Carousel key={[width, videoUrl, ...imageUrls].join(' ')} {...props} />;
  // The Discover root has one sound switch for all its videos. Elsewhere each has its own.
  return use(MuteContext) ? carousel : <MuteProvider>{carousel}</MuteProvider>;
}

function Carousel({
  eventTitle,
  videoUrl,
  imageUrls = [],
  width,
  height,
  isActive,
  onPress,
  onAction,
  containerStyle,
}: Props) {
  const [current, setCurrent] = useState(0);
  const media = videoUrl ? [videoUrl, ...imageUrls] : imageUrls;
  const pages: readonly (string | undefined)[] = media.length > 0 ? media : [undefined];

  function followSwipe({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const page = Math.round(nativeEvent.contentOffset.x / width);
    setCurrent(Math.max(0, Math.min(page, pages.length - 1)));
  }

  function pageAt(index: number) {
    const isCurrent = index === current;
    if (index > 0 || !videoUrl) {
      return (
        <CoverButton eventTitle={eventTitle} isCurrent={isCurrent} onPress={onPress}>
          <Picture url={pages[index]} />
        </CoverButton>
      );
    }
    return (
      <VideoPage
        eventTitle={eventTitle}
        url={videoUrl}
        cover={<Picture url={imageUrls[0]} />}
        width={width}
        isActive={isActive}
        isCurrent={isCurrent}
        onPress={onPress}
        onAction={onAction}
      />
    );
  }

  return (
    <View testID="media-carousel" style={[styles.frame, containerStyle, { width, height }]}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={pages.length > 1}
        scrollEventThrottle={16}
        onScroll={followSwipe}
      >
        {pages.map((_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the index is the page number
          <View key={index} aria-hidden={index !== current} style={{ width }}>
            {Math.abs(index - current) <= 1 && pageAt(index)}
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 && (
        <View pointerEvents="none" style={styles.dots}>
          <PaginationDots totalDots={pages.length} currentIndex={current} />
        </View>
      )}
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
  picture: { width: '100%', height: '100%' },
  // The dots keep a distance of their own from the left.
  dots: { position: 'absolute', left: -8, bottom: 14 },
});
