import { useSession } from 'attendee-common';
import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import type { FeedSection } from '../../feed/model/FeedSection';
import { useUseCasesStore } from '../../feed/useCases/UseCasesProvider';
import type { FeedHandlers, FeedInputs } from './FeedInputs';
import { FeedLoader } from './FeedLoader';
import { describeFeed } from './FeedState';

/** The feed, for as long as the calling screen lives. The handlers of the first render are kept. */
export function useFeedLoader(
  { location, isAuthenticated, flags, withDistances, showsFeed, mayRequest }: FeedInputs,
  handlers: FeedHandlers,
  initialBuckets?: FeedSection[],
) {
  const useCases = useUseCasesStore();
  const [loader] = useState(() => new FeedLoader(useCases, handlers, initialBuckets));
  const feed = {
    tab: useFeedField(loader, 'tab'),
    scrollPosition: useFeedField(loader, 'scrollPosition'),
    buckets: useFeedField(loader, 'buckets'),
    isLoading: useFeedField(loader, 'isLoading'),
    isSecondaryLoading: useFeedField(loader, 'isSecondaryLoading'),
    isRefreshing: useFeedField(loader, 'isRefreshing'),
    hasFailed: useFeedField(loader, 'hasFailed'),
  };
  const awaitedTab = useSyncExternalStore(useCases.subscribe, () => {
    const { useCasesListChanged, activeUseCase } = useCases.getState();
    return useCasesListChanged ? activeUseCase : undefined;
  });
  const session = useSession();

  useLayoutEffect(() => loader.start(), [loader]);
  // A layout effect, so that no frame shows the old feed under a new place or tab.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the loader reads the tab and the session itself.
  useLayoutEffect(
    () => loader.setInputs({ location, isAuthenticated, flags, withDistances, showsFeed, mayRequest }),
    [loader, location, isAuthenticated, flags, withDistances, showsFeed, mayRequest, awaitedTab, session],
  );

  const { setFeedData, refresh, refreshIfOutdated, refreshPeople, retry, showFreshFeed } = loader;
  return { ...feed, setFeedData, refresh, refreshIfOutdated, refreshPeople, retry, showFreshFeed };
}

/** Field by field: much of what happens while the feed loads changes nothing that shows. */
const useFeedField = <Field extends keyof ReturnType<typeof describeFeed>>(
  loader: FeedLoader,
  field: Field,
) => useSyncExternalStore(loader.subscribe, () => describeFeed(loader.getState())[field]);
