/*
 * Draws two loading bars in place of the owner's row.
 */
import { LoadingArea } from 'attendee-common';
import { Box, Loading } from 'pellucine';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';

/**
 * In the area of 48, the first bar covers 0 to 24 and the second 36 to 48, which leaves a gap of
 * 12.
 */
export function GuideOwnerAttributionSkeleton() {
  return (
    <Box px={Spacing.lg} py={Spacing.md}>
      <LoadingArea>
        <Loading.ContentLoader height={48} backgroundColor={Colors.Background.Skeleton}>
          <Loading.Rect width={240} height={24} rx={Sizes.radius.xs} />
          <Loading.Rect y={36} width={240} height={12} rx={Sizes.radius.xs} />
        </Loading.ContentLoader>
      </LoadingArea>
    </Box>
  );
}
