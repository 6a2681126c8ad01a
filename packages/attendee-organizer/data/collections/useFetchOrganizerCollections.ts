import type { CollectionInfo } from './CollectionInfo';

/** Not built yet: holds the list's place. */
export function useFetchOrganizerCollections(_organizer: { organizerId: string }) {
  const collections: CollectionInfo[] = [];
  const errorLoadingCollections: Error | null = null;
  return {
    collections,
    /** True until the first load has ended, however it ended. */
    isLoadingCollections: true,
    errorLoadingCollections,
    hasMoreCollections: true,
    loadInitialCollections() {},
    async loadMoreCollections() {},
  };
}
