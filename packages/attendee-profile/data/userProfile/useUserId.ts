import { useQuery } from '@tanstack/react-query';
import { UserProfileModule } from 'attendee-common';

/** Null for a guest, and until the host has answered. */
export function useUserId() {
  const {
    data: userId = null,
    isLoading,
    isError,
    refetch,
  } = useQuery({
    queryKey: ['userId'],
    queryFn: async () => (await UserProfileModule.getUser())?.id || null,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return { userId, isLoading, isError, refetch };
}
