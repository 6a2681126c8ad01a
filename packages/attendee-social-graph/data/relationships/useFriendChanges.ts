import { useIsMutating } from '@tanstack/react-query';
import { useEffect } from 'react';
import { socialGraphQueryClient } from '../socialGraphQueryClient';

/**
 * For other roots that show people: calls `onChange` when the user follows, accepts or leaves somebody in the friends
 * screens or the onboarding. Returns whether such a change still waits for its response.
 */
export function useFriendChanges(onChange: () => void): boolean {
  useEffect(
    () => socialGraphQueryClient.getMutationCache().subscribe(({ type }) => type === 'added' && onChange()),
    [onChange],
  );
  return useIsMutating({}, socialGraphQueryClient) > 0;
}
