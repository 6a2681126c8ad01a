import { HStack, Loading } from 'pellucine';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { skeletonColors } from './skeletonColors';

/** Has the size of the card that is loading. */
export const SkeletonComponent = () => (
  <CardFrame>
    <HStack space="lg">
      <Loading.ContentLoader width={AVATAR_SIZE} height={AVATAR_SIZE} {...skeletonColors}>
        <Loading.Circle cx={AVATAR_SIZE / 2} cy={AVATAR_SIZE / 2} r={AVATAR_SIZE / 2} />
      </Loading.ContentLoader>
      <Loading.ContentLoader height={AVATAR_SIZE} style={{ flex: 1 }} {...skeletonColors}>
        <Loading.Rect y={4} width="100%" height={22.5} rx={8} />
        <Loading.Rect y={38} width="100%" height={16} rx={8} />
        <Loading.Rect y={66} width="35%" height={16} rx={8} />
        <Loading.Rect x="40%" y={66} width="35%" height={16} rx={8} />
      </Loading.ContentLoader>
    </HStack>
  </CardFrame>
);
