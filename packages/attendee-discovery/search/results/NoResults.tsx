/*
 * Chooses what fills the results area when no event is listed, going by the search state alone.
 * Loading is checked first, then whether a page ever arrived, and what remains is a search that
 * found nothing. Retrying is left to the parent, while the reset button changes the shared
 * criteria itself.
 */
import { useT } from 'attendee-common';
import { icons, useAnnouncement } from 'pellucine';
import { useState } from 'react';
import { HomeScreenState } from '../../home/HomeScreenState';
import { EmptyStateView } from '../../sharedViews/EmptyStateView';
import { EventsFailure } from '../../sharedViews/EventsFailure';
import { FeedLoadingState } from '../../sharedViews/loading/FeedLoadingState';
import { useSearchContext } from '../state/SearchProvider';
import type { SearchResultsState } from './manager/SearchResultsState';

interface Props {
  searchState: SearchResultsState;
  onRetry(): void;
}

/** What shows while the list has no events: the skeleton, a failure or the empty state. */
export function NoResults({ searchState: { loading, hasFetchedData, page }, onRetry }: Props) {
  if (loading || !hasFetchedData) return <FeedLoadingState screenState={HomeScreenState.searchResults} />;

  // A search that succeeds without results still counts as page 1, so 0 after loading means that
  // no page came.
  const hasFailed = page === 0;
  return hasFailed ? <EventsFailure onRetry={onRetry} /> : <NothingFound />;
}

/**
 * Tags are read at mount only. The skeleton replaces this view during the next load, so a later
 * empty result mounts it anew and reads them again.
 */
function NothingFound() {
  const t = useT();
  const { eventSearchState, setEventSearchState } = useSearchContext();
  // The criteria change a moment before their search begins, and the changed text would be read out.
  const [hasTags] = useState(eventSearchState.tags.length > 0);
  const body = hasTags
    ? t("We couldn't find anything. Try another search term or adjust your filters.")
    : t("We couldn't find anything. Try another search term.");
  useAnnouncement(body);

  return (
    <EmptyStateView
      icon={icons.Search}
      title={t('*Tumbleweeds*', { _context: 'No search results found title placholder' })}
      body={body}
      buttonTitle={t('Reset filters', { _context: 'Reset search filters' })}
      onButtonPress={hasTags ? () => setEventSearchState(criteria => ({ ...criteria, tags: [] })) : undefined}
      accessibilityLiveRegion="polite"
    />
  );
}
