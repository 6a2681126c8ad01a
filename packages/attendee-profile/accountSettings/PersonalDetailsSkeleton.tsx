/*
 * Draws a circle and three labelled boxes while the profile loads. The boxes are the same
 * `BasicInput` as the real fields, which shows its own text skeleton when the value is undefined.
 */
import { LoadingArea, useT } from 'attendee-common';
import { Loading } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import { skeletonColors } from '../accountTab/card/skeletonColors';
import { BasicInput } from './BasicInput';

const AVATAR_SIZE = 96;

/** As tall as the picture, the name and the address that take its place. */
export function PersonalDetailsSkeleton() {
  const t = useT();
  // The space under the circle grows with the font size: 26 at a scale of 1, 35 at 1.5.
  const { fontScale } = useWindowDimensions();
  return (
    <>
      <LoadingArea style={{ alignItems: 'center', paddingBottom: 8 + 18 * fontScale }}>
        <Loading.ContentLoader width={AVATAR_SIZE} height={AVATAR_SIZE} {...skeletonColors}>
          <Loading.Circle cx={AVATAR_SIZE / 2} cy={AVATAR_SIZE / 2} r={AVATAR_SIZE / 2} />
        </Loading.ContentLoader>
      </LoadingArea>
      {[t('First name'), t('Last name'), t('Email')].map(label => (
        <BasicInput key={label} label={label} value={undefined} />
      ))}
    </>
  );
}
