import { isPendingStatus, Logger, useFollowingGuidesList, useOverdue } from 'attendee-common';
import { useFollowedIdsLoad } from './useFollowedIdsLoad';

const MAX_LOADING_MS = 3000;

/**
 * Loads the followed ids into the shared list. The saved tab and a guide show nothing while `isLoading`, so that ends
 * with the first load or after a few seconds; late ids still reach the list.
 */
export function useFollowingGuideIds(onError = logFailure) {
  const { guideIds } = useFollowingGuidesList();
  const { status, retry } = useFollowedIdsLoad({ onError });
  const isOverdue = useOverdue(MAX_LOADING_MS);
  return {
    guideIds,
    isLoading: isPendingStatus(status) && !isOverdue,
    status,
    retry,
  };
}

const logFailure = (cause: unknown) => Logger.error('Failed to fetch following guide ids', cause);
