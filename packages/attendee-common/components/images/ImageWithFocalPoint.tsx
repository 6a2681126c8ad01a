import { memo } from 'react';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CoverImage, imageKey } from './CoverImage';
import { cropAround, type FocalPoint } from './cropAround';
import type { ImageDisplayStyle } from './ImageDisplayStyle';

interface Props {
  source: ImageSourcePropType;
  containerWidth: number;
  containerHeight: number;
  /** The middle, unless it is given. */
  focalPoint?: FocalPoint;
  /** Width over height of the whole picture. */
  aspectRatio?: number;
  /** The shape of the placeholder that follows a failure. */
  displayStyle?: ImageDisplayStyle;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Fills its frame with the part of a picture around the focal point. Memoised, as it is the most expensive part of a
 * list of events. `displayStyle` and `containerStyle` are not compared: a change of them alone doesn't render it again.
 */
export const ImageWithFocalPoint = memo(function ImageWithFocalPoint({
  source,
  containerWidth: width,
  containerHeight: height,
  focalPoint,
  aspectRatio,
  displayStyle,
  containerStyle,
}: Props) {
  return (
    <View style={[styles.frame, containerStyle, { width, height }]}>
      <CoverImage
        testID="event-image-with-focal-point"
        source={source}
        displayStyle={displayStyle}
        style={[styles.picture, cropAround(focalPoint ?? center, { width, height }, aspectRatio)]}
      />
    </View>
  );
}, showSame);

function showSame(before: Props, after: Props) {
  return (
    imageKey(before.source) === imageKey(after.source) &&
    before.containerWidth === after.containerWidth &&
    before.containerHeight === after.containerHeight &&
    before.focalPoint === after.focalPoint &&
    before.aspectRatio === after.aspectRatio
  );
}

const center = { x: 0.5, y: 0.5 };

const styles = StyleSheet.create({
  frame: { borderRadius: 8, overflow: 'hidden' },
  picture: { position: 'absolute' },
});
