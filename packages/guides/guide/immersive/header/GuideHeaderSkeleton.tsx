import { HStack, Loading } from 'pellucine';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { BackButton } from './BackButton';
import { ChevronLeftIcon } from './ChevronLeftIcon';

interface Props {
  width: number;
  onBack: () => void;
  setHeaderHeight: (height: number) => void;
}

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
