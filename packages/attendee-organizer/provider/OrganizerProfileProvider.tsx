/*
 * Loads the data of one organizer and hands it to the screens below through a context. The
 * provider creates the query client, and `Loads` sits beneath it, because a query hook finds its
 * client only in a component above. `Loads` calls the fetching hooks and gathers their results
 * into one value, from which the hooks at the end each pick a part. Queries neither retry nor
 * refetch by themselves, so recovery goes through `reloadFailed`.
 */
import { type DefaultOptions, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useRetryOnReturn } from 'attendee-common';
import { createContext, type ReactNode, useContext, useState } from 'react';
import type { CollectionInfo } from '../data/collections/CollectionInfo';
import { useFetchOrganizerCollections } from '../data/collections/useFetchOrganizerCollections';
import { useFetchOrganizerDescription } from '../data/description/useFetchOrganizerDescription';
import { getPastMonthUtcIso8601 } from '../data/events/getPastMonthUtcIso8601';
import { useFetchOrganizerEvents } from '../data/events/useFetchOrganizerEvents';
import { useReloadFailed } from '../data/useReloadFailed';
import type { OrganizerInfo } from '../organizer/OrganizerInfo';
import { useFetchOrganizer } from '../organizer/useFetchOrganizer';

type EventList = ReturnType<typeof useFetchOrganizerEvents>;

interface OrganizerProfileContextValue {
  /**
   * `reloadOrganizer` is the same `reloadFailed` that `useRetryOnReturn` gets and
   * `reloadCollections` calls.
   */
  organizerInfoContext: ReturnType<typeof useFetchOrganizer> & { reloadOrganizer(): void };
  upcomingEventsContext: EventList;
  completedEventsContext: EventList;
  organizerDescriptionContext: ReturnType<typeof useFetchOrganizerDescription>;
  collectionsContext: {
    collections: readonly CollectionInfo[];
    /** True until the first load has ended, however it ended. */
    isLoadingCollections: boolean;
    error: Error | null;
    reloadCollections(): void;
  };
  collectionsPaginationContext: { hasMore: boolean; loadMore(): Promise<void> };
  /**
   * False as long as the list of collections is empty, whether it is still loading, has failed or
   * has nothing in it.
   */
  isCollectionsTabEnabled: boolean;
}

interface Props {
  /** What the host knows of the organizer. */
  initialOrganizerData: OrganizerInfo;
  children: ReactNode;
}

/**
 * The default is undefined, so that a missing provider can be told from data: `useProfileContext`
 * throws on it, and `useIsCollectionsTabEnabled` turns it into false.
 */
const OrganizerProfileContext = createContext<OrganizerProfileContextValue | undefined>(undefined);

/** Loads all that the screens of one organizer show, once per mount. Everybody may read it, so it outlives a sign-in. */
export function OrganizerProfileProvider(props: Props) {
  // The initializer keeps one client for the life of the component. A client made in the render
  // body would be replaced at each render, and its cache with it.
  const [queryClient] = useState(() => new QueryClient({ defaultOptions: QUERY_DEFAULTS }));
  return (
    <QueryClientProvider client={queryClient}>
      <Loads {...props} />
    </QueryClientProvider>
  );
}

/**
 * With `staleTime: Infinity` a component that mounts later uses what is loaded without a new
 * request. With `gcTime: 0` a query's data goes as soon as no component uses it.
 */
const QUERY_DEFAULTS: DefaultOptions = {
  queries: {
    // The host may reach the platform while the phone reports being offline.
    networkMode: 'always',
    // Only what has failed is loaded again, by `useReloadFailed`.
    retry: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    staleTime: Infinity,
    gcTime: 0,
  },
  mutations: { networkMode: 'always' },
};

function Loads({ initialOrganizerData, children }: Props) {
  // Taken from what the host has passed in, so the description, the collections and the events
  // need not wait for the loaded organizer.
  const organizerId = initialOrganizerData.id;
  // React calls the function itself at the first render and keeps the result. A start computed at
  // every render could move on, and the hook for completed events would be asked for another
  // range.
  const [startDateRange] = useState(getPastMonthUtcIso8601);

  const loadedOrganizer = useFetchOrganizer({ preloadedOrganizerInfo: initialOrganizerData });
  const organizerDescriptionContext = useFetchOrganizerDescription({ organizerId });
  const {
    collections,
    isLoadingCollections,
    errorLoadingCollections,
    hasMoreCollections,
    loadInitialCollections,
    loadMoreCollections,
  } = useFetchOrganizerCollections({ organizerId });
  const upcomingEventsContext = useFetchOrganizerEvents({ organizerId, status: 'live', sortBy: 'date_asc' });
  // The same hook as for the live events, told apart by its arguments: these go back only to
  // `startDateRange` and come in descending order of date.
  const completedEventsContext = useFetchOrganizerEvents({
    organizerId,
    status: 'completed',
    startDateRange,
    sortBy: 'date_desc',
  });
  const reloadFailed = useReloadFailed();
  useRetryOnReturn(true, reloadFailed);

  // The value is a new object whenever `Loads` renders, so every component that reads the context
  // renders again with it, whichever part it picks.
  return (
    <OrganizerProfileContext
      value={{
        organizerInfoContext: { ...loadedOrganizer, reloadOrganizer: reloadFailed },
        upcomingEventsContext,
        completedEventsContext,
        organizerDescriptionContext,
        collectionsContext: {
          collections,
          isLoadingCollections,
          error: errorLoadingCollections,
          // Starts the list's own first load as well as `reloadFailed`. Neither is awaited, so the
          // caller learns of the outcome through the context.
          reloadCollections() {
            loadInitialCollections();
            reloadFailed();
          },
        },
        collectionsPaginationContext: { hasMore: hasMoreCollections, loadMore: loadMoreCollections },
        isCollectionsTabEnabled: collections.length > 0,
      }}
    >
      {children}
    </OrganizerProfileContext>
  );
}

export const useOrganizerInfo = () => useProfileContext('useOrganizerInfo').organizerInfoContext;

export const useUpcomingEvents = () => useProfileContext('useUpcomingEvents').upcomingEventsContext;

export const useCompletedEvents = () => useProfileContext('useCompletedEvents').completedEventsContext;

export const useOrganizerDescription = () =>
  useProfileContext('useOrganizerDescription').organizerDescriptionContext;

export const useCollections = () => useProfileContext('useCollections').collectionsContext;

export const useCollectionsPagination = () =>
  useProfileContext('useCollectionsPagination').collectionsPaginationContext;

/** False outside the provider. */
export const useIsCollectionsTabEnabled = () =>
  useContext(OrganizerProfileContext)?.isCollectionsTabEnabled ?? false;

/**
 * `accessor` serves only the error message, which names the hook that was called outside the
 * provider.
 */
function useProfileContext(accessor: string): OrganizerProfileContextValue {
  const context = useContext(OrganizerProfileContext);
  if (!context) throw new Error(`${accessor} must be used within a OrganizerProfileProvider`);
  return context;
}
