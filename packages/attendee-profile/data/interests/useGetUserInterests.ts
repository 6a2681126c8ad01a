import { useQuery } from '@tanstack/react-query';
import { fetchUserInterests, toUserInterests } from './userInterests';

export const USER_INTERESTS_QUERY_KEY = ['useGetUserInterests'];

export const useGetUserInterests = () =>
  useQuery({
    queryKey: USER_INTERESTS_QUERY_KEY,
    queryFn: () => fetchUserInterests(),
    select: toUserInterests,
  });
