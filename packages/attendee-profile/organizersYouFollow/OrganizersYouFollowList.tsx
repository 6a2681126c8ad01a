/*
 * Chooses between skeleton, failure, empty view and the list itself, and owns the unfollow flow. A
 * row's options button stores its organizer as the chosen one, which opens the sheet; the sheet's
 * button clears that choice and starts the unfollow. The row leaves when the shared query delivers
 * a new list, not through state kept here.
 */
import { FlashList, LoadFailure, LoadingArea, PageTitle, useOneAtATime, useT } from 'attendee-common';
import { Box, Divider, Loading } from 'pellucine';
import { useState } from 'react';
import { type LayoutChangeEvent, type ScrollViewProps, StyleSheet } from 'react-native';
import { skeletonColors } from '../accountTab/card/skeletonColors';
import { type FollowedOrganizer, useFollowingOrganizers } from '../data/userProfile/useFollowingOrganizers';
import { EmptyCase } from './EmptyCase';
import { OrganizerRow } from './OrganizerRow';
import { UnfollowOrganizerBottomSheet } from './UnfollowOrganizerBottomSheet';
import { useUnfollowOrganizer } from './useUnfollowOrganizer';

interface Props {
  onScroll: ScrollViewProps['onScroll'];
  /** Tells the layout of the large title. */
  onLayout: (event: LayoutChangeEvent) => void;
}

export function OrganizersYouFollowList({ onScroll, onLayout }: Props) {
  const { followingOrganizers, isLoading, isError, refetch } = useFollowingOrganizers();
  // Undefined means that the sheet is closed; there is no separate flag to keep in step.
  const [chosen, setChosen] = useState<FollowedOrganizer>();
  const [unfollow] = useOneAtATime(useUnfollowOrganizer(), chosen?.id);

  // The sheet closes at once, without waiting for the host. `chosen` still holds the organizer
  // after the setter, because it belongs to this render. For the same reason a second press in the
  // frame gets this far too, and the one-at-a-time wrapper has to drop it.
  function unfollowChosen() {
    if (!chosen) return;
    setChosen(undefined);
    unfollow(chosen.id);
  }

  if (isLoading) return <OrganizersSkeleton />;
  // Checked before the rows, so the hook must report an error only while it has no list to show;
  // otherwise a failed refresh would hide loaded rows.
  if (isError) {
    return (
      <Box px="$4">
        <ListTitle />
        <LoadFailure onRetry={refetch} />
      </Box>
    );
  }
  if (followingOrganizers.length === 0) return <EmptyCase />;
  return (
    <>
      <FlashList
        data={followingOrganizers}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <OrganizerRow organizer={item} onOptions={() => setChosen(item)} />}
        ItemSeparatorComponent={Divider}
        ListHeaderComponent={<ListTitle onLayout={onLayout} />}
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

/**
 * The skeleton and the failure view pass no `onLayout`, so only the real list's title is measured.
 */
function ListTitle({ onLayout }: { onLayout?: Props['onLayout'] }) {
  const t = useT();
  return (
    <PageTitle py="$2" onLayout={onLayout}>
      {t('Organizers you follow')}
    </PageTitle>
  );
}

/**
 * Height of one placeholder row. The circle's centre lies at 31.5, and the 16-high bar runs from
 * 23.5 to 39.5, so both are centred on the same line.
 */
const ROW_HEIGHT = 63;

const OrganizersSkeleton = () => (
  <Box px="$4">
    <ListTitle />
    <LoadingArea>
      {[1, 2, 3, 4, 5, 6].map(row => (
        <Loading.ContentLoader key={row} height={ROW_HEIGHT} {...skeletonColors}>
          <Loading.Circle cx={16} cy={ROW_HEIGHT / 2} r={16} />
          <Loading.Rect x={44} y={ROW_HEIGHT / 2 - 8} width="45%" height={16} rx={8} />
        </Loading.ContentLoader>
      ))}
    </LoadingArea>
  </Box>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 60 },
});
