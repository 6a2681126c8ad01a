/*
 * Renders a row of cards, each of which stands for a vibe section, and opens the matching event
 * list on a press. The cards hold only display items; the sections themselves come from the
 * action's data.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { allEventsOf } from '../list/allEventsOf';
import type { InfoItemCarouselEntry } from '../list/FeedEntry';
import type { InfoItem } from './InfoItem';
import { InfoItemCarousel } from './InfoItemCarousel';
import { trackSeeAllScreen } from './trackSeeAll';

export function FeedInfoItemCarouselEntryRenderer({ entry }: { entry: InfoItemCarouselEntry }) {
  const navigation = useNavigation<NavigationProp<DiscoveryRoutes>>();

  function openVibeList({ id }: InfoItem) {
    const { sectionsData, isAuthenticated } = entry.action.data;
    // The id of a card is the key of its section. A card without a section does nothing when
    // pressed, and no press is tracked for it.
    const section = sectionsData[id];
    if (!section) return;
    const { title, sectionKey, data: bucket } = section;
    trackSeeAllScreen(title);
    // The list screen gets the events as one flat set of params, with an empty subtitle where the
    // bucket has none.
    navigation.navigate('VibeListScreen', {
      title,
      subtitle: bucket.subtitle ?? '',
      events: allEventsOf(bucket),
      isAuthenticated,
      sectionKey,
    });
  }

  return (
    <View testID="info-item-section" style={styles.section}>
      <InfoItemCarousel items={entry.items} onPressCard={openVibeList} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: 12 } });
