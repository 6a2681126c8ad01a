/*
 * Renders the feed row that opens the list of all vibes, followed by a divider. The entry carries
 * the target screen and its data, and a press is tracked before the navigation.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import type { CheckAllVibesEntry } from '../list/FeedEntry';
import { CheckAllVibesButton } from './CheckAllVibesButton';
import { FeedSeparatorEntryRenderer } from './FeedSeparatorEntryRenderer';
import { trackSeeAllScreen } from './trackSeeAll';

export function FeedCheckAllVibesEntryRenderer({ entry }: { entry: CheckAllVibesEntry }) {
  const navigation = useNavigation<NavigationProp<DiscoveryRoutes>>();

  function openAllVibes() {
    const { vibeSections, isAuthenticated } = entry.action.data;
    trackSeeAllScreen(entry.sectionKey);
    // The screen takes the list under the name `sections`, so the action's data can't be passed on
    // as it is.
    navigation.navigate(entry.action.screen, { title: 'All Vibes', sections: vibeSections, isAuthenticated });
  }

  return (
    <>
      <CheckAllVibesButton onPress={openAllVibes} />
      <FeedSeparatorEntryRenderer />
    </>
  );
}
