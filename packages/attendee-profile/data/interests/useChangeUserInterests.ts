import { useMutation, useQueryClient } from '@tanstack/react-query';
import { USER_INTERESTS_QUERY_KEY } from './useGetUserInterests';
import {
  SUBCATEGORY_PREFIX,
  type UserInterest,
  type UserTags,
  updateUserInterestsApi,
} from './userInterests';

/** `mutate` takes the interest with its whole tag as the `id`. */
export const useAddUserInterests = (tag: string) =>
  useChangeUserInterests(tag, 'save', withInterest, withoutInterest);

export const useRemoveUserInterests = (tag: string) =>
  useChangeUserInterests(tag, 'unsave', withoutInterest, withInterest);

type Change = (tags: UserTags | undefined, interest: UserInterest) => UserTags | undefined;

/** Shows the change at once, and undoes it if the request fails. Several may be under way at a time. */
function useChangeUserInterests(tag: string, action: 'save' | 'unsave', apply: Change, undo: Change) {
  const client = useQueryClient();
  const update = (change: Change, interest: UserInterest) =>
    client.setQueryData<UserTags>(USER_INTERESTS_QUERY_KEY, tags => change(tags, interest));

  return useMutation({
    mutationKey: USER_INTERESTS_QUERY_KEY,
    // Quick presses on one interest reach the platform in their order, so that the last one counts.
    scope: { id: tag },
    mutationFn: ({ id }: UserInterest) => updateUserInterestsApi({ action, tags: [id] }),
    onMutate: async interest => {
      await client.cancelQueries({ queryKey: USER_INTERESTS_QUERY_KEY });
      const wereKnown = client.getQueryData(USER_INTERESTS_QUERY_KEY) !== undefined;
      update(apply, interest);
      return { wereKnown };
    },
    onError: (_error, interest, context) => {
      if (context?.wereKnown) update(undo, interest);
      // A user whose interests could not be loaded would seem to have none.
      else client.resetQueries({ queryKey: USER_INTERESTS_QUERY_KEY });
    },
    onSettled: () => {
      // While another change is under way, the platform's list would show it undone.
      if (client.isMutating({ mutationKey: USER_INTERESTS_QUERY_KEY }) > 1) return;
      client.invalidateQueries({ queryKey: USER_INTERESTS_QUERY_KEY });
    },
  });
}

function withInterest(record: UserTags = { tags: [] }, { id, name }: UserInterest): UserTags {
  if (record.tags.some(({ tag }) => tag === id)) return record;
  return { ...record, tags: [...record.tags, { tag: id, display_name: name, prefix: SUBCATEGORY_PREFIX }] };
}

function withoutInterest(record: UserTags | undefined, { id }: UserInterest): UserTags | undefined {
  return record && { ...record, tags: record.tags.filter(({ tag }) => tag !== id) };
}
