import { FlashList, useT } from 'attendee-common';
import { Divider, Text } from 'pellucine';
import { useState } from 'react';
import { type LayoutChangeEvent, type ScrollViewProps, StyleSheet } from 'react-native';
import { type FollowedOrganizer, useFollowingOrganizers } from '../data/userProfile/useFollowingOrganizers';
import { EmptyCase } from './EmptyCase';
import { ErrorCase } from './ErrorCase';
import { OrganizerRow } from './OrganizerRow';
import { UnfollowOrganizerBottomSheet } from './UnfollowOrganizerBottomSheet';
import { useUnfollowOrganizer } from './useUnfollowOrganizer';

interface Props {
  onScroll: ScrollViewProps['onScroll'];
  /** Tells the layout of the large title. */
  onLayout: (event: LayoutChangeEvent) => void;
}

export function OrganizersYouFollowList({ onScroll, onLayout }: Props) {
  const t = useT();
  const { followingOrganizers, isLoading, isError } = useFollowingOrganizers();
  const unfollow = useUnfollowOrganizer();
  const [chosen, setChosen] = useState<FollowedOrganizer>();

  function unfollowChosen() {
    if (!chosen) return;
    setChosen(undefined);
    unfollow(chosen.id);
  }

  if (isLoading) return null;
  if (followingOrganizers.length === 0) return isError ? <ErrorCase /> : <EmptyCase />;
  return (
    <>
      <FlashList
        data={followingOrganizers}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <OrganizerRow organizer={item} onOptions={() => setChosen(item)} />}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={
          <Text
            accessibilityRole="header"
            size="2xl"
            fontFamily="$medium"
            $android-fontFamily="$bold"
            py="$2"
            onLayout={onLayout}
          >
            {t('Organizers you follow')}
          </Text>
        }
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      />
      <UnfollowOrganizerBottomSheet
        isOpen={chosen !== undefined}
        onClose={() => setChosen(undefined)}
        onUnfollow={unfollowChosen}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 60 },
});
