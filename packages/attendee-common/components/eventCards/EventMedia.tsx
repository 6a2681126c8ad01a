/*
 * Shows the visual part of an event card: a carousel where there is a video or more than one
 * image, otherwise a single picture that acts as a button. Either one opens the event through
 * `onPress`, and actions in the carousel are also tracked. The badge lies over the corner, hidden
 * from screen readers and letting touches through to what is below.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEventAction } from '../../analytics/trackEventAction';
import { LandscapePlaceholderImageAsset } from '../../assets/placeholderImages';
import { Badge } from '../badges/Badge';
import type { BadgeData } from '../badges/convertBadgeData';
import { CarouselView } from '../carousel/CarouselView';
import { CoverButton } from '../images/CoverButton';
import { getRandomPlaceholderImage } from '../images/getRandomPlaceholderImage';
import { ImageDisplayStyle } from '../images/ImageDisplayStyle';
import { ImageWithFocalPoint } from '../images/ImageWithFocalPoint';
import type { EventCardProps } from './EventCardProps';
import { VideoStatus } from './VideoStatus';

interface Props {
  event: EventCardProps;
  badge?: BadgeData;
  tracking: TrackEventBaseVars;
  onPress: () => void;
}

/** The picture of an event, or all that it has to show, below its badge. */
export function EventMedia({ event, badge, tracking, onPress }: Props) {
  const window = useWindowDimensions();
  const { video, images, enabledSummary } = event;
  // Without a given width, the card is taken to fill the window but for 32: a window of 390 gives
  // 358, and a single picture 358 wide and 179 high.
  const itemWidth = event.itemWidth ?? window.width - 32;
  // A video with a url makes a carousel whatever its status, but the url is handed on only once
  // the status is `READY`. Until then the carousel has just the images. A missing list of images
  // counts as 0.
  const isCarousel = typeof video?.url === 'string' || (images?.length ?? 0) > 1;
  // With the summary on, the lower corners stay square.
  const corners = enabledSummary ? styles.roundTop : styles.round;
  return (
    <View style={[styles.media, corners]}>
      {isCarousel ? (
        <CarouselView
          eventTitle={event.title}
          videoUrl={video?.status === VideoStatus.READY && video.url ? video.url : undefined}
          imageUrls={images}
          width={itemWidth}
          height={itemWidth}
          isActive={event.isActive ?? false}
          onPress={onPress}
          onAction={action => trackEventAction(HEAP_EVENTS[`${action}_EVENT_CARD`], tracking)}
          containerStyle={corners}
        />
      ) : (
        <Picture event={event} width={itemWidth} onPress={onPress} />
      )}
      {badge && (
        <View aria-hidden pointerEvents="none" style={styles.badge}>
          <Badge {...badge} />
        </View>
      )}
    </View>
  );
}

function Picture({ event, width, onPress }: { event: EventCardProps; width: number; onPress: () => void }) {
  // The initializer runs once per mount, so the random placeholder stays the same when the card
  // renders again.
  const [placeholder] = useState(() => getRandomPlaceholderImage(LandscapePlaceholderImageAsset));
  // The organizer's picture goes first, and `||` passes over an empty url as well as a missing
  // one. The ratio follows the same choice: `aspectRatioOriginal` counts only along with its own
  // picture, and `aspectRatio` steps in where it is missing.
  const url = event.imageUrlOriginal || event.imageUrl;
  return (
    <CoverButton eventTitle={event.title} onPress={onPress}>
      <ImageWithFocalPoint
        source={url ? { uri: url } : placeholder}
        containerWidth={width}
        containerHeight={width / 2}
        focalPoint={event.focalPoint}
        aspectRatio={(event.imageUrlOriginal && event.aspectRatioOriginal) || event.aspectRatio}
        displayStyle={ImageDisplayStyle.Landscape}
        containerStyle={event.enabledSummary && styles.roundTop}
      />
    </CoverButton>
  );
}

/**
 * The ratio of 2 in `media` has to agree with the `width / 2` that `Picture` uses as its height;
 * `overflow` cuts whatever reaches past the rounded corners.
 */
const styles = StyleSheet.create({
  media: { width: '100%', aspectRatio: 2, overflow: 'hidden' },
  round: { borderRadius: 8 },
  roundTop: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  badge: { position: 'absolute', top: 12, right: 12 },
});
