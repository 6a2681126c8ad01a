/*
 * Frames the carousel as one entry of the feed list.
 */
import { Box } from 'pellucine';
import type { PeopleYouMayKnowEntry } from '../list/FeedEntry';
import { getEstimatedHeight } from '../list/FeedEntryType';
import { PeopleYouMayKnowCarousel } from './PeopleYouMayKnowCarousel';

interface Props {
  entry: PeopleYouMayKnowEntry;
  isAuthenticated: boolean;
}

export function FeedPeopleYouMayKnowEntryRenderer({ entry, isAuthenticated }: Props) {
  // No profiles at all means no section. If there were some and the user has dismissed them, the
  // carousel still appears, with its closing message.
  if (entry.profiles.length === 0) return null;
  return (
    <Box
      testID="people-you-may-know-section"
      minHeight={getEstimatedHeight(entry.type)}
      pb={20}
      mb={12}
      bg="$backgroundLightWarning"
    >
      <PeopleYouMayKnowCarousel
        profiles={entry.profiles}
        sectionKey={entry.sectionKey}
        isLoading={entry.isLoading}
        isAuthenticated={isAuthenticated}
      />
    </Box>
  );
}
