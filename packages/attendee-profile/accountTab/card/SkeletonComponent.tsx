import { LoadingArea } from 'attendee-common';
import { HStack, Loading } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { ProfileTexts } from './ProfileTexts';
import { skeletonColors } from './skeletonColors';

/** Unseen, it gives the skeleton the size of the card at every text size. */
const TYPICAL_USER = {
  name: 'First Lastname',
  locationLabel: 'New York',
  attendedEvents: 10,
  followingCount: 10,
  followersCount: 10,
};

export const SkeletonComponent = () => (
  <LoadingArea>
    <CardFrame>
      <HStack space="lg" alignItems="center">
        <Loading.ContentLoader width={AVATAR_SIZE} height={AVATAR_SIZE} {...skeletonColors}>
          <Loading.Circle cx={AVATAR_SIZE / 2} cy={AVATAR_SIZE / 2} r={AVATAR_SIZE / 2} />
        </Loading.ContentLoader>
        <View style={styles.texts}>
          <View aria-hidden style={styles.unseen}>
            <ProfileTexts {...TYPICAL_USER} disabled />
          </View>
          <Loading.ContentLoader height="100%" style={StyleSheet.absoluteFill} {...skeletonColors}>
            <Loading.Rect y="8%" width="100%" height="23%" rx={8} />
            <Loading.Rect y="45%" width="100%" height="16%" rx={8} />
            <Loading.Rect y="76%" width="35%" height="16%" rx={8} />
            <Loading.Rect x="40%" y="76%" width="35%" height="16%" rx={8} />
          </Loading.ContentLoader>
        </View>
      </HStack>
    </CardFrame>
  </LoadingArea>
);

const styles = StyleSheet.create({
  texts: { flex: 1 },
  unseen: { flexDirection: 'row', opacity: 0 },
});
