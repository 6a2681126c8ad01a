import { useMutation, useQueryClient } from '@tanstack/react-query';
import { AccountChangedError, whileSameAccount } from 'attendee-common';
import {
  invalidateLists,
  type ListKey,
  restoreSnapshots,
  type Snapshots,
  takeSnapshots,
} from './friendLists';

interface ListAction<Input> {
  /** The lists that `change` writes to. */
  lists: ListKey[];
  change: (input: Input, before: Snapshots) => void;
  request: (input: Input) => Promise<void>;
  /** Not called if the user has changed in the meantime. */
  onFailure: (error: Error, input: Input) => void;
}

/**
 * Changes cached lists before the service has responded, and restores them if the request fails. The lists are
 * refetched after a failure too, because the snapshot may be older than another row's change.
 */
export function useListAction<Input>({ lists, change, request, onFailure }: ListAction<Input>) {
  const client = useQueryClient();
  return useMutation({
    mutationFn: (input: Input) => whileSameAccount(request(input)),
    async onMutate(input) {
      const snapshots = await takeSnapshots(client, lists);
      change(input, snapshots);
      return snapshots;
    },
    onError(error, input, snapshots) {
      if (error instanceof AccountChangedError) return;
      onFailure(error, input);
      restoreSnapshots(client, snapshots);
    },
    onSettled: () => invalidateLists(client),
  });
}
