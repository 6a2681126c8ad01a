import { createIcon, HStack, Loading, svg } from 'pellucine';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { BackButton } from './BackButton';

interface Props {
  width: number;
  onBack: () => void;
  /**
   * Runs on each layout of the row, so it may be called again with a new height.
   */
  setHeaderHeight: (height: number) => void;
}

/**
 * With a width of 390 the loader is 318 wide, and the right circle, at 306 with a radius of 12,
 * ends exactly at its edge.
 */
export function GuideHeaderSkeleton({ width, onBack, setHeaderHeight }: Props) {
  return (
    <HStack alignItems="center" onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
      <BackButton icon={ChevronLeftIcon} color={Colors.Icon.CoreBase} onBack={onBack} />
      <Loading.ContentLoader
        width={width - 72}
        height={32}
        backgroundColor={Colors.Background.SkeletonDarkSecondary}
        foregroundColor={Colors.Background.SkeletonDarkFg}
      >
        <Loading.Rect width={32} height={32} rx={Sizes.radius.md} />
        <Loading.Rect x={48} width={200} height={12} rx={Sizes.radius.xs} />
        <Loading.Rect x={48} y={20} width={200} height={12} rx={Sizes.radius.xs} />
        <Loading.Circle r={12} x={width - 124} y={12} />
        <Loading.Circle r={12} x={width - 84} y={12} />
      </Loading.ContentLoader>
    </HStack>
  );
}

/**
 * Filled with currentColor, so the button's colour decides how it looks.
 */
const ChevronLeftIcon = createIcon({
  viewBox: '0 0 12 24',
  path: (
    <svg.Path
      fill="currentColor"
      fillRule="evenodd"
      clipRule="evenodd"
      d="M1.5 12 9.1 4.7l1.4 1.45L4.4 12l6.1 5.85-1.4 1.45z"
    />
  ),
});
