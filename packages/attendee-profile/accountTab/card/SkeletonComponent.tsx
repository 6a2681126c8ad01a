/*
 * Draws the loading state of the profile card and provides the frame for anything that replaces
 * the card. TypicalCard lays out a sample user with the real ProfileTexts at zero opacity, which
 * alone sets the height, and then puts its children on top. SkeletonComponent fills that space
 * with a circle and bars.
 */
import { LoadingArea } from 'attendee-common';
import { HStack, Loading } from 'pellucine';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AVATAR_SIZE, CardFrame } from './CardFrame';
import { ProfileTexts } from './ProfileTexts';
import { skeletonColors } from './skeletonColors';

/**
 * The bars are placed in percentages, so they stretch with the typical card: the first covers 8%
 * to 31% of the height, the second 45% to 61%, and the last two share 76% to 92%, with a gap from
 * 35% to 40% of the width.
 */
export const SkeletonComponent = () => (
  <LoadingArea>
    <TypicalCard>
      <HStack flex={1} space="lg" alignItems="center">
        <Loading.ContentLoader width={AVATAR_SIZE} height={AVATAR_SIZE} {...skeletonColors}>
          <Loading.Circle cx={AVATAR_SIZE / 2} cy={AVATAR_SIZE / 2} r={AVATAR_SIZE / 2} />
        </Loading.ContentLoader>
        <View style={styles.texts}>
          <Loading.ContentLoader height="100%" {...skeletonColors}>
            <Loading.Rect y="8%" width="100%" height="23%" rx={8} />
            <Loading.Rect y="45%" width="100%" height="16%" rx={8} />
            <Loading.Rect y="76%" width="35%" height="16%" rx={8} />
            <Loading.Rect x="40%" y="76%" width="35%" height="16%" rx={8} />
          </Loading.ContentLoader>
        </View>
      </HStack>
    </TypicalCard>
  </LoadingArea>
);

/** For what stands in for the card: at every text size as large as a typical user's, so that the menu below stays put. */
export const TypicalCard = ({ children }: { children: ReactNode }) => (
  <CardFrame>
    <View>
      <View aria-hidden style={styles.unseen}>
        <HStack space="lg" alignItems="center">
          <View style={styles.avatar} />
          <ProfileTexts {...TYPICAL_USER} disabled />
        </HStack>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  </CardFrame>
);

/**
 * Never seen, only measured. Each value is filled in because ProfileTexts drops empty and
 * undefined ones, which would make the card too low.
 */
const TYPICAL_USER = {
  name: 'First Lastname',
  locationLabel: 'New York',
  attendedEvents: 10,
  followingCount: 10,
  followersCount: 10,
};

/**
 * Zero opacity hides the sample but keeps its place in the layout. The content is positioned
 * absolutely, so it can't change the height, and the full height of texts gives the percentage
 * bars something to refer to.
 */
const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE },
  content: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  texts: { flex: 1, height: '100%' },
});
