import { useQuery } from '@tanstack/react-query';
import { fetchUserInterests, toUserInterests } from './userInterests';

export const USER_INTERESTS_QUERY_KEY = ['useGetUserInterests'];

export const useGetUserInterests = () =>
  useQuery({
    queryKey: USER_INTERESTS_QUERY_KEY,
    queryFn: () => fetchUserInterests(),
    select: toUserInterests,
    // After a failed load on the Account tab, the user would seem to have none.
    retryOnMount: true,
  });
