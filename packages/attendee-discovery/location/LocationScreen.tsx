/*
 * The screen on which the user picks the place to search in, with a text field above a list of
 * results. A saved choice starts the search at that place and goes back; closing calls `onDismiss`
 * instead and then goes back. Both options come from the props or, where these are missing, from
 * the route's parameters.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { color, useT } from 'attendee-common';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { useCloseWithUser } from '../root/useCloseWithUser';
import { LocationInputBar } from '../search/overlay/bars/LocationInputBar';
import { useSearchContext } from '../search/state/SearchProvider';
import { TopAppBar } from '../sharedViews/TopAppBar';
import { LocationScreenResultsView } from './choice/LocationScreenResultsView';
import { useLocation } from './LocationProvider';

/** Each defaults to the route's parameter of the same name. */
interface Props {
  /** Called when the user closes the screen without a choice. */
  onDismiss?: () => void;
  /**
   * The boolean true and the text "true" both count. A missing value becomes the text "undefined"
   * and so counts as false.
   */
  isActiveSearch?: boolean;
}

export function LocationScreen(props: Props) {
  const t = useT();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<DiscoveryRoutes, 'LocationScreen'>>();
  const { locationInput } = useLocation();
  const { startAtChosenPlace } = useSearchContext();
  // Goes from false to true at the first press and is not reset while the screen is mounted.
  const [isSearchPressed, setIsSearchPressed] = useState(false);
  useCloseWithUser();
  // From a path, both arrive as text.
  const isActiveSearch = String(props.isActiveSearch ?? params?.isActiveSearch) === 'true';
  const onDismiss = props.onDismiss ?? params?.onDismiss;

  function goBack() {
    // Once the screen has lost focus, for instance because `onDismiss` navigated or a second tap
    // came late, going back again could close a different screen.
    if (navigation.isFocused()) navigation.goBack();
  }

  function searchThere() {
    startAtChosenPlace();
    goBack();
  }

  function dismiss() {
    // The parameter may be text when the route was opened from a path, so a check for a mere value
    // would not be enough before the call.
    if (typeof onDismiss === 'function') onDismiss();
    goBack();
  }

  return (
    <SafeAreaView edges={['top']} style={styles.screen}>
      <ScrollView testID="location-scroll-view" keyboardShouldPersistTaps="handled">
        <View style={styles.titleBar}>
          <TopAppBar title={t('Location', { _context: 'Location screen title' })} onClosePress={dismiss} />
        </View>
        <View style={styles.content}>
          <LocationInputBar
            isSearchPressed={isSearchPressed}
            onLocationSearchButtonTap={() => setIsSearchPressed(true)}
            initialSearchText={locationInput}
          />
          <LocationScreenResultsView onSaveLocation={searchThere} isActiveSearch={isActiveSearch} />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  titleBar: { paddingLeft: 16 },
  content: { gap: 12, paddingTop: 8, paddingHorizontal: 16 },
});
