import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useStableCallback } from 'attendee-common';
import { Box } from 'pellucine';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { useSearchContext } from '../../search/state/SearchProvider';
import type { HeaderEntry } from '../list/FeedEntry';
import { PeopleYouMayKnowBucketKey } from '../model/bucketKeys';
import { SectionHeader } from './SectionHeader';
import { trackSeeAll, trackSeeAllScreen } from './trackSeeAll';

export function FeedHeaderEntryRenderer({ type, sectionKey, title, subtitle, action }: HeaderEntry) {
  const navigation = useNavigation<NavigationProp<DiscoveryRoutes>>();
  const { resetEventSearchState, setEventSearchState, setCityBrowseSearchState } = useSearchContext();

  const seeAll = useStableCallback(() => {
    if (action?.type === 'search') {
      resetEventSearchState();
      setEventSearchState(defaults => ({ ...defaults, ...action.eventSearchStateChanges }));
      setCityBrowseSearchState(action.cityBrowseSearchChanges);
      trackSeeAll(sectionKey);
      action.goToSearch();
    } else if (action) {
      trackSeeAllScreen(title);
      if (action.screen === 'VibeListScreen') navigation.navigate(action.screen, action.data);
      else navigation.navigate(action.screen, action.data);
    }
  });

  return (
    <Box px={16} bg={sectionKey === PeopleYouMayKnowBucketKey ? '$backgroundLightWarning' : undefined}>
      <SectionHeader title={title} subtitle={subtitle} headerType={type} onActionPress={action && seeAll} />
    </Box>
  );
}
