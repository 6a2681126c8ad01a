import { LoadingArea } from 'attendee-common';
import { HStack, Loading } from 'pellucine';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { skeletonColors } from './skeletonColors';

/** Of the texts beside the avatar: the card keeps its size when they have loaded. */
const TEXT_HEIGHT = 98;

export const SkeletonComponent = () => (
  <LoadingArea>
    <CardFrame>
      <HStack space="lg" alignItems="center">
        <Loading.ContentLoader width={AVATAR_SIZE} height={AVATAR_SIZE} {...skeletonColors}>
          <Loading.Circle cx={AVATAR_SIZE / 2} cy={AVATAR_SIZE / 2} r={AVATAR_SIZE / 2} />
        </Loading.ContentLoader>
        <Loading.ContentLoader height={TEXT_HEIGHT} style={{ flex: 1 }} {...skeletonColors}>
          <Loading.Rect y={8} width="100%" height={22.5} rx={8} />
          <Loading.Rect y={44} width="100%" height={16} rx={8} />
          <Loading.Rect y={74} width="35%" height={16} rx={8} />
          <Loading.Rect x="40%" y={74} width="35%" height={16} rx={8} />
        </Loading.ContentLoader>
      </HStack>
    </CardFrame>
  </LoadingArea>
);
