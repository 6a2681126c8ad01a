import { color, useAuthenticationState, useExperimentEnabled } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DISTANCE_SORT_WITH_LABELS_EXPERIMENT } from '../config/experiments';
import { FeedListView } from '../feed/FeedListView';
import { useAppStateChange } from '../location/bootstrap/useAppStateChange';
import { useLocation } from '../location/LocationProvider';
import { ReminderSheets } from '../reminders/ReminderSheets';
import { SearchBarComponentRenderer } from '../search/overlay/SearchBarComponentRenderer';
import { SearchResultsRenderer } from '../search/results/SearchResultsRenderer';
import { FeedLoadingState } from '../sharedViews/loading/FeedLoadingState';
import { HomeScreenState } from './HomeScreenState';
import { useHomeScreenState } from './useHomeScreenState';
import { useHostLocationEvents } from './useHostLocationEvents';
import { usePauseVideosOutOfSight } from './usePauseVideosOutOfSight';

/** The tab's main screen: the feed or the search results, and the reminder sheets. */
export function HomeScreen() {
  const appState = useAppStateChange();
  const { screenState, ...transitions } = useHomeScreenState();
  const { initialLocationChecked, separateLocationEnabled } = useLocation();
  const { authState } = useAuthenticationState();
  useHostLocationEvents();
  usePauseVideosOutOfSight(appState);

  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <View style={styles.screen}>
        <SearchBarComponentRenderer
          {...transitions}
          isActiveSearch={screenState === HomeScreenState.searchResults}
          initialLocationChecked={initialLocationChecked}
          isAuthenticated={authState?.isAuthenticated ?? false}
          separateLocationEnabled={separateLocationEnabled}
        />
        <View style={styles.content}>
          <HomeContent screenState={screenState} />
        </View>
      </View>
      <ReminderSheets />
    </SafeAreaView>
  );
}

function HomeContent({ screenState }: { screenState: HomeScreenState }) {
  const { location } = useLocation();
  const { authState, authLoading } = useAuthenticationState();
  const showsDistances = useExperimentEnabled(DISTANCE_SORT_WITH_LABELS_EXPERIMENT);

  if (!location || authLoading) return <FeedLoadingState screenState={screenState} />;
  if (screenState === HomeScreenState.feed) return <FeedListView />;
  return (
    <SearchResultsRenderer
      isAuthenticated={authState?.isAuthenticated}
      shouldCalculateDistance={showsDistances}
    />
  );
}

/** The room for the search bar, which floats over the content. */
const CONTENT_TOP = 90;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  content: { flex: 1, marginTop: CONTENT_TOP },
});
