/*
 * Shows the saved events of the signed-in user as skeletons, an empty state or the list, depending
 * on the status of the feed. The outer component ties everything to the session and the tracing;
 * the inner one holds the feed, the refreshing flag and the top padding. The feed reports through
 * a setter whether it is refreshing, and the list receives both.
 */
import { LoadingArea, useContactSyncToast, useSession } from 'attendee-common';
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EmptyStateAuthenticated } from '../emptyStates/EmptyStateAuthenticated';
import { SavedTitle } from '../SavedTitle';
import { Colors, lineHeight, Spacing } from '../styles';
import { DevViewTracingProvider } from '../telemetry/DevViewTracingProvider';
import { SAVED_EVENTS_TTI } from '../telemetry/telemetry';
import { FullEventCardSkeleton } from './eventCard/FullEventCardSkeleton';
import { useSavedEventsFeed } from './feed/useSavedEventsFeed';
import { SavedEventsList } from './list/SavedEventsList';

export function SavedEventsScreen() {
  // Another user can sign in without a sign-out in between.
  const session = useSession();
  // A changed key makes React discard the whole content and mount it anew, so the feed, the
  // padding and the refreshing flag of one user don't carry over to the next.
  return (
    <DevViewTracingProvider key={session} ttiTraceInfo={SAVED_EVENTS_TTI}>
      <SavedEventsScreenContent />
    </DevViewTracingProvider>
  );
}

function SavedEventsScreenContent() {
  const { top } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  // The content must not jump when a call or a hotspot changes the status bar. Out of sight, iOS measures no inset.
  const [paddingTop, setPaddingTop] = useState(top);
  // Takes over the first inset above 0 and ignores later ones: 0, 47, 67 leaves the padding at 47.
  // Setting state while rendering is fine here because the condition is false on the next pass.
  if (paddingTop === 0 && top > 0) setPaddingTop(top);
  // Kept here because the feed writes it and the list reads it.
  const [isRefreshing, setRefreshing] = useState(false);
  const feed = useSavedEventsFeed(setRefreshing);
  useContactSyncToast();

  const isLoadingGuides = feed.screenStatus === 'LoadingGuides';
  // The first sub-header comes above the skeletons later.
  const subHeaderHeight = Spacing.lg + lineHeight.lg * fontScale;
  // The title stays mounted while the skeletons show, so it holds its place and the content below
  // doesn't move when it appears. The skeletons start lower by the height of a sub-header, which
  // grows with the user's font size.
  return (
    <View style={[styles.screen, { paddingTop }]}>
      {feed.screenStatus === 'Empty' ? (
        <EmptyStateAuthenticated />
      ) : (
        <>
          <SavedTitle isShown={!isLoadingGuides} />
          {isLoadingGuides ? (
            <ScrollView
              nestedScrollEnabled
              contentContainerStyle={[styles.skeletons, { paddingTop: subHeaderHeight }]}
            >
              <LoadingArea>
                <FullEventCardSkeleton />
                <FullEventCardSkeleton />
              </LoadingArea>
            </ScrollView>
          ) : (
            <SavedEventsList feed={feed} isRefreshing={isRefreshing} />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Background.Primary },
  skeletons: { paddingHorizontal: Spacing.lg, paddingBottom: Spacing.xxl },
});
