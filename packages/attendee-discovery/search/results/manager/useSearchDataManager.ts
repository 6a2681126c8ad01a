/*
 * Ties a `SearchDataManager` to the life of a React component. Layout effects push the criteria
 * and hidden ids into it, while it pulls its remaining inputs through a callback when it needs
 * them. Its state comes back through an external store subscription.
 */
import { useIsFocused } from '@react-navigation/native';
import { useHiddenEvents, useRetryOnReturn, useStableCallback } from 'attendee-common';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useRefreshWhenBack } from '../../../data/useRefreshWhenBack';
import { useLocation } from '../../../location/LocationProvider';
import { searchCenter } from '../../../location/model/searchCenter';
import { useSearchContext } from '../../state/SearchProvider';
import { SearchDataManager, type SearchInputs } from './SearchDataManager';

/** The results of the current criteria, for as long as the calling screen lives. */
export function useSearchDataManager({
  shouldCalculateDistance,
  isAtTop,
  onRefreshFailed,
}: Pick<SearchInputs, 'shouldCalculateDistance' | 'isAtTop' | 'onRefreshFailed'>) {
  const search = useSearchContext();
  const locationState = useLocation();
  const { location } = locationState;
  const { ids: hiddenIds } = useHiddenEvents();

  // The manager keeps the function it was constructed with, so this must read the values of the
  // latest render; a plain closure would stay with the first location and hidden ids.
  const currentInputs = useStableCallback(
    (): SearchInputs => ({
      ...search,
      hiddenIds,
      shouldCalculateDistance,
      location: location ? { ...location, coordinates: searchCenter(locationState) } : undefined,
      isAtTop,
      onRefreshFailed,
    }),
  );
  const [manager] = useState(() => new SearchDataManager(currentInputs));
  const searchState = useSyncExternalStore(manager.subscribe, manager.getState);

  // Layout effects, so that no frame shows the old results under the new criteria.
  const { eventSearchState } = search;
  // Also runs after the manager itself has written a continuation token into the criteria;
  // `setCriteria` ignores that change, or each loaded page would restart the search.
  useLayoutEffect(() => manager.setCriteria(eventSearchState), [manager, eventSearchState]);
  // Covers events already listed; pages added later are filtered in `addPage`.
  useLayoutEffect(() => manager.removeHiddenEvents(hiddenIds), [manager, hiddenIds]);
  useLayoutEffect(() => () => manager.stop(), [manager]);

  useRefreshWhenBack(manager.refreshIfOutdated, !useIsFocused());
  useRetryOnReturn(searchState.expandedDetailsError, manager.fetchExpandedSearchData);

  const { fetchSearchData, showFreshPage } = manager;
  return { searchState, fetchSearchData, showFreshPage };
}
