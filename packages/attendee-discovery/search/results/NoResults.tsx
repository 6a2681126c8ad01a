import { useT } from 'attendee-common';
import { icons } from 'pellucine';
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
  const t = useT();
  const { eventSearchState, setEventSearchState } = useSearchContext();

  if (loading || !hasFetchedData) return <FeedLoadingState screenState={HomeScreenState.searchResults} />;

  const hasFailed = page === 0;
  if (hasFailed) return <EventsFailure onRetry={onRetry} />;

  const title = t('*Tumbleweeds*', { _context: 'No search results found title placholder' });
  if (eventSearchState.tags.length === 0) {
    return (
      <EmptyStateView
        icon={icons.Search}
        title={title}
        body={t("We couldn't find anything. Try another search term.")}
      />
    );
  }
  return (
    <EmptyStateView
      icon={icons.Search}
      title={title}
      body={t("We couldn't find anything. Try another search term or adjust your filters.")}
      buttonTitle={t('Reset filters', { _context: 'Reset search filters' })}
      onButtonPress={() => setEventSearchState(criteria => ({ ...criteria, tags: [] }))}
    />
  );
}
