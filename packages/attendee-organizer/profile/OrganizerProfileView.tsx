/*
 * Puts the profile together: header, tab bar and the selected tab's content in one scroll view,
 * beneath a bar that stays. The content component holds the selected tab and picks the skeleton,
 * nothing or the profile by the provider's loading state. Profile takes its measurements from
 * useProfileScroll, whose isHeaderGone gives the top bar the name and swaps share for follow.
 */
import { color, DevViewTracingProvider } from 'attendee-common';
import { SafeAreaView } from 'pellucine';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CollectionsList } from '../collectionsTab/CollectionsList';
import { UpcomingEventsList } from '../eventsTab/UpcomingEventsList';
import { useOrganizerInfo } from '../provider/OrganizerProfileProvider';
import { trackScreenView } from '../telemetry/analytics';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { ORGANIZER_PROFILE_TTI, ORGANIZER_PROFILE_VIEW } from '../telemetry/traces';
import { useLoadOutcome } from '../useLoadOutcome';
import { OrganizerProfileAboutTab } from './aboutTab/OrganizerProfileAboutTab';
import { OrganizerProfileHeader } from './header/OrganizerProfileHeader';
import { OrganizerProfileTabBar, type TabKey } from './OrganizerProfileTabBar';
import { OrganizerProfileTopNavBar } from './OrganizerProfileTopNavBar';
import { OrganizerProfileViewSkeleton } from './skeleton/OrganizerProfileViewSkeleton';
import { useProfileScroll } from './useProfileScroll';

export const OrganizerProfileView = () => (
  <DevViewTracingProvider ttiTraceInfo={ORGANIZER_PROFILE_TTI} viewInfo={ORGANIZER_PROFILE_VIEW}>
    <OrganizerProfileViewContent />
  </DevViewTracingProvider>
);

function OrganizerProfileViewContent() {
  const { organizer, isLoadingOrganizer, errorLoadingOrganizer } = useOrganizerInfo();
  // Held above Profile because the tracking effect needs it, and because the choice then survives
  // if the skeleton takes Profile's place.
  const [selectedTab, setSelectedTab] = useState<TabKey>('events');

  // Above the loading state: the first view counts even when the organizer fails to load.
  useEffect(() => trackScreenView({ screen: SCREENS[selectedTab] }), [selectedTab]);
  const outcome = isLoadingOrganizer ? 'loading' : errorLoadingOrganizer ? 'failed' : 'loaded';
  // Called ahead of the early returns, since a hook may not be skipped and both loading and
  // failure have to be reported.
  useLoadOutcome(outcome, 'reloadOrganizer');

  if (isLoadingOrganizer) return <OrganizerProfileViewSkeleton id={organizer.id} />;
  // Nothing is drawn here for a failure; this component only passes it on through the outcome
  // above.
  if (errorLoadingOrganizer) return null;
  return <Profile selectedTab={selectedTab} onTabChange={setSelectedTab} />;
}

function Profile({ selectedTab, onTabChange }: { selectedTab: TabKey; onTabChange: (tab: TabKey) => void }) {
  const { organizer } = useOrganizerInfo();
  const { isHeaderGone, minHeight, keepTabsInPlace, renderLimit, measureHeader, followScroll } =
    useProfileScroll();

  function chooseTab(tab: TabKey) {
    // Comes before the change, while the old tab's content still fills the scroll view. A shorter
    // tab could otherwise pull the scroll position up; minHeight, from the same hook, sets the
    // least height of the content.
    keepTabsInPlace();
    onTabChange(tab);
  }

  // stickyHeaderIndices counts the scroll view's children from 0, so 1 is the tab bar. A child
  // added before it would stick in its place unless the index moves too. Only the selected tab's
  // content is mounted, so state kept inside a tab is lost on leaving it.
  return (
    <SafeAreaView style={styles.screen}>
      <OrganizerProfileTopNavBar
        id={organizer.id}
        name={organizer.name}
        imageUrl={organizer.imageUrl}
        isVerified={organizer.isVerified}
        displayName={isHeaderGone}
        rightContent={isHeaderGone ? 'follow' : 'share'}
      />
      <ScrollView
        testID="organizer-profile"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        stickyHeaderIndices={[1]}
        contentContainerStyle={{ minHeight }}
        onScroll={followScroll}
      >
        <View testID="profile-header" onLayout={measureHeader}>
          <OrganizerProfileHeader {...organizer} />
        </View>
        <OrganizerProfileTabBar selectedTab={selectedTab} onTabChange={chooseTab} />
        <View>
          {selectedTab === 'events' && (
            <UpcomingEventsList organizerName={organizer.name} renderLimit={renderLimit} />
          )}
          {selectedTab === 'collections' && <CollectionsList />}
          {selectedTab === 'about' && <OrganizerProfileAboutTab />}
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * May stand below its use, because the effect reads it only after the module has been evaluated.
 */
const SCREENS = {
  events: HEAP_SCREENS.ORGANIZER_PROFILE_EVENTS_PAGE,
  collections: HEAP_SCREENS.ORGANIZER_PROFILE_COLLECTIONS_PAGE,
  about: HEAP_SCREENS.ORGANIZER_PROFILE_ABOUT_PAGE,
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.background.bgBase } });
