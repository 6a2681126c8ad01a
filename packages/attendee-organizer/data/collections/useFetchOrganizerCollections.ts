import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { uniqueById } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { type CollectionsPage, fetchOrganizerCollections } from './fetchOrganizerCollections';

/** The organizer's collections, page by page. A failed request keeps those that have been loaded. */
export function useFetchOrganizerCollections({ organizerId }: { organizerId: string }) {
  const queryClient = useQueryClient();
  const queryKey = ['organizerCollections', organizerId];
  const moreKey = [...queryKey, 'more'];

  const { data, error, isPending, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      try {
        return await fetchOrganizerCollections({ organizerId });
      } catch (failure) {
        throw new Error(`Failed to fetch collections, ${failure}`);
      }
    },
  });
  const loadMore = useMutation({
    mutationKey: moreKey,
    mutationFn: (continuation: string) => fetchOrganizerCollections({ organizerId, continuation }),
    onSuccess(page, continuation) {
      // A fresh first page that is still on its way would take the place of the longer list.
      queryClient.cancelQueries({ queryKey });
      queryClient.setQueryData<CollectionsPage>(queryKey, current => append(page, continuation, current));
    },
  });

  const loadInitialCollections = () => void refetch({ cancelRefetch: false });

  async function loadMoreCollections() {
    const continuation = queryClient.getQueryData<CollectionsPage>(queryKey)?.continuation;
    if (!continuation || queryClient.isMutating({ mutationKey: moreKey }) > 0) return;
    try {
      await loadMore.mutateAsync(continuation);
    } catch {
      throw new Error('Error loading more collections');
    }
  }

  // The collections tab starts with a fresh first page.
  const hasCollections = data !== undefined && data.collections.length > 0;
  const refresh = useEffectEvent(loadInitialCollections);
  useEffect(() => {
    if (hasCollections) refresh();
  }, [hasCollections]);

  return {
    collections: data?.collections ?? [],
    /** While none have been loaded and a load is running, as it is at first. */
    isLoadingCollections: isPending,
    /** Not for a failed refresh. */
    errorLoadingCollections: data ? null : error,
    hasMoreCollections: data?.hasMore ?? true,
    loadInitialCollections,
    loadMoreCollections,
  };
}

/** Drops a page that doesn't follow the current list, which has been loaded anew in the meantime. */
function append(page: CollectionsPage, continuation: string, current: CollectionsPage | undefined) {
  if (!current || current.continuation !== continuation) return current;
  return { ...page, collections: uniqueById([...current.collections, ...page.collections]) };
}
