/*
 * A loading bar 16 high and 60% wide; the radius of 8, half the height, makes its ends round.
 */
import { LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { skeletonColors } from './skeletonColors';

export const PastOrdersSkeleton = () => (
  <LoadingArea>
    <Loading.ContentLoader height={16} {...skeletonColors}>
      <Loading.Rect width="60%" height={16} rx={8} />
    </Loading.ContentLoader>
  </LoadingArea>
);
