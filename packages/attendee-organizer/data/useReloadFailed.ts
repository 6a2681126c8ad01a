import { useQueryClient } from '@tanstack/react-query';
import { useReducer } from 'react';

/** For every "Try Again" and for the user's return: without a network all loads have failed, also those of which no screen tells. */
export function useReloadFailed() {
  const queryClient = useQueryClient();
  const [, renderAgain] = useReducer((count: number) => count + 1, 0);
  return () => {
    queryClient.refetchQueries(
      { predicate: ({ state }) => state.status === 'error' },
      { cancelRefetch: false },
    );
    // React Query reports the refetch in a later task. Until then, a screen that opens now would see the old errors.
    renderAgain();
  };
}
