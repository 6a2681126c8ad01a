/*
 * A loading bar in the place of one line, used while the attended events load.
 */
import { LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { skeletonColors } from './skeletonColors';

/**
 * At normal text size. A font scale of 1.5 makes it 27, of which the bar fills 80%.
 */
const LINE_HEIGHT = 18;

/** Stands in for a line of text. */
export function TextSkeleton() {
  const { fontScale } = useWindowDimensions();
  return (
    <LoadingArea>
      <Loading.ContentLoader height={LINE_HEIGHT * fontScale} {...skeletonColors}>
        <Loading.Rect y="10%" width="60%" height="80%" rx={8} />
      </Loading.ContentLoader>
    </LoadingArea>
  );
}
