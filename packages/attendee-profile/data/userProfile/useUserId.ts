import { useQuery } from '@tanstack/react-query';
import { UserProfileModule } from 'attendee-common';

export const USER_ID_QUERY_KEY = ['userId'];

/** Null for a guest, and until the host has answered. */
export function useUserId() {
  const {
    data: userId = null,
    isLoading,
    isError,
    refetch,
  } = useQuery({
    queryKey: USER_ID_QUERY_KEY,
    queryFn: async () => (await UserProfileModule.getUser())?.id || null,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return { userId, isLoading, isError, refetch };
}
