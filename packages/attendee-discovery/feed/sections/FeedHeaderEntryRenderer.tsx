/*
 * Renders the header row of a feed section and carries out its "View all" action. An action either
 * fills the shared search state and goes to the search, or opens a screen with the data that the
 * entry brings along.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useStableCallback } from 'attendee-common';
import { Box } from 'pellucine';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { useSearchContext } from '../../search/state/SearchProvider';
import type { HeaderEntry } from '../list/FeedEntry';
import { PeopleYouMayKnowBucketKey } from '../model/bucketKeys';
import { FeedSectionHeader } from './FeedSectionHeader';
import { trackSeeAll, trackSeeAllScreen } from './trackSeeAll';

/**
 * Spread over the box of the people section only. For other sections the condition is false, and
 * spreading false adds no props.
 */
const TOP_OF_PEOPLE_SECTION = { bg: '$backgroundLightWarning', mt: 12, pt: 8 } as const;

export function FeedHeaderEntryRenderer({ entry }: { entry: HeaderEntry }) {
  const { type, sectionKey, title, subtitle, action } = entry;
  const navigation = useNavigation<NavigationProp<DiscoveryRoutes>>();
  const { resetEventSearchState, setEventSearchState, setCityBrowseSearchState } = useSearchContext();

  const seeAll = useStableCallback(() => {
    if (action?.type === 'search') {
      // The reset has to come first, since afterwards it would wipe out the changes that the
      // action brings. `goToSearch` comes last, when the new state has been set.
      resetEventSearchState();
      setEventSearchState(defaults => ({ ...defaults, ...action.eventSearchStateChanges }));
      setCityBrowseSearchState(action.cityBrowseSearchChanges);
      trackSeeAll(sectionKey);
      action.goToSearch();
    } else if (action) {
      trackSeeAllScreen(title);
      // Two branches, so that the type checker can pair each screen with its params.
      if (action.screen === 'VibeListScreen') navigation.navigate(action.screen, action.data);
      else navigation.navigate(action.screen, action.data);
    }
  });

  // Without an action `onActionPress` is undefined, and the header leaves out its button.
  return (
    <Box px={16} {...(sectionKey === PeopleYouMayKnowBucketKey && TOP_OF_PEOPLE_SECTION)}>
      <FeedSectionHeader
        title={title}
        subtitle={subtitle}
        headerType={type}
        onActionPress={action && seeAll}
      />
    </Box>
  );
}
