/*
 * Loads the stored searches again whenever the input changes, and filters them during render. A
 * removal resolves with the shortened list, which goes straight into the state without a second
 * read.
 */
import { Logger } from 'attendee-common';
import { useEffect, useState } from 'react';
import { getSearchQueriesFromStorage, removeSearchQueryFromStorage } from './recentSearches';

export function useRecentSearches(searchInput: string) {
  const [allRecentSearches, setAllRecentSearches] = useState<readonly string[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a search may have been saved since the input last changed.
  useEffect(() => {
    getSearchQueriesFromStorage().then(setAllRecentSearches, logFailure);
  }, [searchInput]);

  // Empty input is contained in every term, so it filters nothing out.
  const typed = searchInput.toLowerCase();
  return {
    allRecentSearches,
    filteredRecentSearches: allRecentSearches.filter(term => term.toLowerCase().includes(typed)),
    removeRecentSearchQuery: (term: string) =>
      removeSearchQueryFromStorage(term).then(setAllRecentSearches, logFailure),
  };
}

/**
 * After a failure the list shown last stays.
 */
const logFailure = (error: unknown) => Logger.log('Logger', 'Error reading recent searches:', error);
