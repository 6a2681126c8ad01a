/*
 * Draws the placeholder of an event page while it loads: bars for the texts, two pills for the
 * footer and a column of circles for the buttons. The shapes share one canvas of fixed height at
 * the bottom of a black page, so their y values count from the top of that canvas.
 */
import { LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';

export function GuideImmersiveEventSkeleton({ width, height }: { width: number; height: number }) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.page, { width, height, paddingBottom: insets.bottom }]}>
      <LoadingArea>
        <Loading.ContentLoader
          width={width}
          height={CONTENT_HEIGHT}
          backgroundColor={Colors.Background.SkeletonDark}
          foregroundColor={Colors.Background.SkeletonDarkFg}
        >
          <DetailsSkeleton
            width={289}
            heightLarge={24}
            spacingLarge={12}
            heightSmall={12}
            spacingSmall={6}
            heightOffset={122}
          />
          <FooterSkeleton width={width} contentHeight={CONTENT_HEIGHT} footerWidth={190} footerHeight={48} />
          <ActionButtonsSkeleton radius={16} widthOffset={width - Spacing.lg - 16} space={32} />
        </Loading.ContentLoader>
      </LoadingArea>
    </View>
  );
}

/**
 * The texts end at 224 and the pills start at 296 - 48 = 248, which leaves a gap of 24. Check both
 * when changing this height.
 */
const CONTENT_HEIGHT = 296;
/**
 * Used for the small bars and for the circles, so a fifth entry would add one of each.
 */
const ROWS = [0, 1, 2, 3];

type Lengths<Name extends string> = Record<Name, number>;

function DetailsSkeleton({
  width,
  heightLarge,
  spacingLarge,
  heightSmall,
  spacingSmall,
  heightOffset,
}: Lengths<'width' | 'heightLarge' | 'spacingLarge' | 'heightSmall' | 'spacingSmall' | 'heightOffset'>) {
  const bar = { x: Spacing.lg, width, rx: Sizes.radius.xs };
  // Here 122 + 24 + 12 = 158. The small bars follow every 12 + 6 = 18, at 158, 176, 194 and 212.
  const firstRow = heightOffset + heightLarge + spacingLarge;
  return (
    <>
      <Loading.Rect {...bar} y={heightOffset} height={heightLarge} />
      {ROWS.map(row => (
        <Loading.Rect
          key={row}
          {...bar}
          y={firstRow + row * (heightSmall + spacingSmall)}
          height={heightSmall}
        />
      ))}
    </>
  );
}

function FooterSkeleton({
  width,
  contentHeight,
  footerWidth,
  footerHeight,
}: Lengths<'width' | 'contentHeight' | 'footerWidth' | 'footerHeight'>) {
  // Sets the pills on the bottom edge of the canvas. The radius of 25 is more than half their
  // height of 48, so the ends are round.
  const pill = { y: contentHeight - footerHeight, width: footerWidth, height: footerHeight, rx: 25 };
  return (
    <>
      <Loading.Rect {...pill} x={Spacing.lg} />
      <Loading.Rect {...pill} x={width - Spacing.lg - footerWidth} />
    </>
  );
}

/**
 * The offsets are centres, not edges: with radius 16 and space 32 they lie at 16, 80, 144 and 208.
 * The last circle ends at 224, level with the last bar.
 */
function ActionButtonsSkeleton({ radius, widthOffset, space }: Lengths<'radius' | 'widthOffset' | 'space'>) {
  return ROWS.map(row => (
    <Loading.Circle key={row} r={radius} x={widthOffset} y={radius + row * (2 * radius + space)} />
  ));
}

const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', backgroundColor: 'black' },
});
