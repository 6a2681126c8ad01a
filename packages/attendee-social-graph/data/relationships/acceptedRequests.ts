import { skipToken, useQuery } from '@tanstack/react-query';
import type { Relationship } from '../client/Relationship';
import { socialGraphQueryClient } from '../socialGraphQueryClient';

interface Person {
  id: string;
  relationship: Relationship;
}

const QUERY_KEY = ['acceptedRequests'];

/** The cached followers still show an accepted request as pending, maybe for as long as there is no network. */
export function markAccepted(person: Person) {
  socialGraphQueryClient.setQueryData<string[]>(QUERY_KEY, (earlier = []) => [
    ...earlier,
    requestKey(person),
  ]);
}

export function useIsAccepted(person: Person): boolean {
  const { data: accepted } = useQuery<string[]>(
    { queryKey: QUERY_KEY, queryFn: skipToken },
    socialGraphQueryClient,
  );
  return accepted?.includes(requestKey(person)) ?? false;
}

/** With the time, because the same person can ask again after being removed. */
const requestKey = ({ id, relationship }: Person) => `${id} ${relationship.in?.createdAt}`;
