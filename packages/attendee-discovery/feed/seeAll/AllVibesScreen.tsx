/*
 * Stacks the vibe sections handed over in the route, each with a header and a carousel of its
 * events. Pressing a header's action opens that section's full list. The route's records stay
 * unmapped on their way to the next screen, which maps them again for itself.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { FeedEntryType } from '../list/FeedEntryType';
import { FeedSectionHeader } from '../sections/FeedSectionHeader';
import { VibeCarousel } from '../sections/VibeCarousel';
import { SeeAllFrame } from './SeeAllFrame';
import { type VibeSection, withList } from './seeAllParams';
import { useMappedEvents } from './useMappedEvents';

type Props = NativeStackScreenProps<DiscoveryRoutes, 'AllVibesScreen'>;

export function AllVibesScreen({ route, navigation }: Props) {
  // Without an array in `sections` all parameters are dropped, the title included, and the
  // defaults leave an empty frame.
  const { title, sections = [], isAuthenticated = false } = withList(route.params, 'sections');

  return (
    <SeeAllFrame title={title}>
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
        {sections.map(section => (
          <VibeBlock
            key={section.sectionKey}
            section={section}
            isAuthenticated={isAuthenticated}
            onViewAll={() => navigation.navigate('VibeListScreen', { ...section, isAuthenticated })}
          />
        ))}
      </ScrollView>
    </SeeAllFrame>
  );
}

interface BlockProps {
  section: VibeSection;
  isAuthenticated: boolean;
  onViewAll: () => void;
}

/**
 * A component of its own because `useMappedEvents` is a hook: called in the loop over the
 * sections, it would run a varying number of times within one component, which React forbids.
 */
function VibeBlock({ section, isAuthenticated, onViewAll }: BlockProps) {
  const { title, subtitle, sectionKey } = section;
  const events = useMappedEvents(section.events);
  return (
    <View style={styles.block}>
      <FeedSectionHeader
        title={title}
        subtitle={subtitle}
        headerType={FeedEntryType.Header}
        onActionPress={onViewAll}
      />
      <VibeCarousel
        events={events}
        sectionKey={sectionKey}
        sectionName={title}
        isAuthenticated={isAuthenticated}
        horizontalInset={0}
      />
    </View>
  );
}

/**
 * The block's margin already insets the header and the carousel by 16, which is why the carousel
 * gets a `horizontalInset` of 0.
 */
const styles = StyleSheet.create({
  block: { marginHorizontal: 16, marginBottom: 16 },
});
