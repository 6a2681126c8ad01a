import { Loading } from 'pellucine';
import { useWindowDimensions, View } from 'react-native';
import { Colors } from '../../styles/Colors';
import { Sizes } from '../../styles/Sizes';
import { Spacing } from '../../styles/Spacing';
import { lineHeight } from '../../styles/typography';

/** As wide as the window unless told otherwise. */
export function FullEventCardSkeleton({ maxContentWidth }: { maxContentWidth?: number }) {
  const window = useWindowDimensions();
  const width = maxContentWidth ?? window.width;
  const innerWidth = width - 2 * Spacing.lg;
  const imageHeight = innerWidth / 2;
  const textTop = imageHeight + 2 * Spacing.md;
  const corners = { rx: Sizes.radius.md, ry: Sizes.radius.md };

  return (
    <View style={maxContentWidth ? { width: maxContentWidth } : undefined}>
      <Loading.ContentLoader
        testID="event-card-skeleton"
        width={width}
        height={textTop + LINES.length * LINE_STEP}
        backgroundColor={Colors.Background.Skeleton}
        foregroundColor={Colors.Background.Primary}
      >
        <Loading.Rect {...corners} y={Spacing.md} width={innerWidth} height={imageHeight} />
        {LINES.map(({ line, share }) => (
          <Loading.Rect
            {...corners}
            key={line}
            y={textTop + line * LINE_STEP}
            width={share * innerWidth}
            height={lineHeight.sm}
          />
        ))}
      </Loading.ContentLoader>
    </View>
  );
}

const LINE_STEP = lineHeight.sm + Spacing.md;
const LINES = [
  { line: 0, share: 1 },
  { line: 1, share: 1 },
  { line: 2, share: 0.5 },
  { line: 3, share: 0.5 },
];
