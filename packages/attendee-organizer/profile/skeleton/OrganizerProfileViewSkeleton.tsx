/*
 * Stacks the placeholders of the header, the tabs and the upcoming events below the real
 * navigation bar. Only that bar gets the id, and it is told to show no name.
 */
import { color } from 'attendee-common';
import { SafeAreaView } from 'pellucine';
import { StyleSheet } from 'react-native';
import { UpcomingEventsSkeleton } from '../../eventsTab/UpcomingEventsSkeleton';
import { OrganizerProfileTopNavBar } from '../OrganizerProfileTopNavBar';
import { OrganizerProfileHeaderSkeleton } from './OrganizerProfileHeaderSkeleton';
import { OrganizerProfileTabBarSkeleton } from './OrganizerProfileTabBarSkeleton';

/** The profile while the organizer loads. Going back and sharing need only the id, so they work already. */
export const OrganizerProfileViewSkeleton = ({ id }: { id: string }) => (
  <SafeAreaView testID="organizer-profile-skeleton" style={styles.screen}>
    <OrganizerProfileTopNavBar id={id} displayName={false} rightContent="share" />
    <OrganizerProfileHeaderSkeleton />
    <OrganizerProfileTabBarSkeleton />
    <UpcomingEventsSkeleton />
  </SafeAreaView>
);

/**
 * The view itself does not scroll, so placeholders that reach below the screen are cut off by
 * `overflow`.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase, overflow: 'hidden' },
});
