/*
 * Draws the placeholder for one event card, with the same picture size and outer spacing as the
 * real card so that the list hardly shifts on loading.
 */
import { Box, Loading } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';
import { SMALL_EVENT_CARD_THUMBNAIL_HEIGHT as SIDE } from './SmallEventCard';

export function SmallEventCardSkeleton() {
  const { width } = useWindowDimensions();
  // Bars start 12 after the square of 88. Being as wide as the window they run past the right
  // edge, where the box clips them.
  const bar = { x: 100, width, rx: Sizes.radius.xs };
  return (
    <Box mx={Spacing.lg} my={6} overflow="hidden">
      <Loading.ContentLoader height={SIDE} backgroundColor={Colors.Background.Skeleton}>
        <Loading.Rect width={SIDE} height={SIDE} rx={10} />
        <Loading.Rect {...bar} y={8} height={24} />
        <Loading.Rect {...bar} y={44} height={12} />
        <Loading.Rect {...bar} y={62} height={12} />
      </Loading.ContentLoader>
    </Box>
  );
}
