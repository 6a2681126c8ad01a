import { skipToken, useQuery } from '@tanstack/react-query';
import { socialGraphQueryClient } from '../socialGraphQueryClient';
import type { FriendListItem } from './FriendListItem';

const QUERY_KEY = ['acceptedRequests'];

/** The cached followers still show an accepted request as pending, maybe for as long as there is no network. */
export function markAccepted(person: FriendListItem) {
  socialGraphQueryClient.setQueryData<string[]>(QUERY_KEY, (earlier = []) => [
    ...earlier,
    requestKey(person),
  ]);
}

export function useIsAccepted(person: FriendListItem): boolean {
  const { data: accepted } = useQuery<string[]>(
    { queryKey: QUERY_KEY, queryFn: skipToken },
    socialGraphQueryClient,
  );
  return accepted?.includes(requestKey(person)) ?? false;
}

/** With the time, because the same person can ask again after being removed. */
const requestKey = ({ id, relationship }: FriendListItem) => `${id} ${relationship.in?.createdAt}`;
