/*
 * Draws the grey placeholder of an event card, an image area with four lines of text below it. All
 * sizes derive from the window's width and the shared spacings, so it follows a rotation.
 */
import { Loading } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { Colors, lineHeight, Sizes, Spacing } from '../../styles';

/** As wide as a card between the list's margins. */
export function FullEventCardSkeleton() {
  // The two margins match the horizontal padding that SavedEventsScreen gives the skeletons;
  // change them together.
  const width = useWindowDimensions().width - 2 * Spacing.lg;
  const imageHeight = width / 2;
  // One gap above the image and one below it.
  const textTop = imageHeight + 2 * Spacing.md;
  const corners = { rx: Sizes.radius.md, ry: Sizes.radius.md };

  return (
    <Loading.ContentLoader
      testID="event-card-skeleton"
      width={width}
      height={textTop + LINES.length * LINE_STEP}
      backgroundColor={Colors.Background.Skeleton}
      foregroundColor={Colors.Background.Primary}
    >
      <Loading.Rect {...corners} y={Spacing.md} width={width} height={imageHeight} />
      {LINES.map(({ line, share }) => (
        <Loading.Rect
          {...corners}
          key={line}
          y={textTop + line * LINE_STEP}
          width={share * width}
          height={lineHeight.sm}
        />
      ))}
    </Loading.ContentLoader>
  );
}

/**
 * Each line brings the gap below it, so four steps also leave a gap at the bottom.
 */
const LINE_STEP = lineHeight.sm + Spacing.md;
const LINES = [
  { line: 0, share: 1 },
  { line: 1, share: 1 },
  { line: 2, share: 0.5 },
  { line: 3, share: 0.5 },
];
