import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { useEffect } from 'react';
import { onSessionChange, whileSameAccount } from './accountScope';
import { accountQueryClient } from './useAccountQuery';

/**
 * A mutation on the account's cache, reset when somebody signs in or out. One that is running then fails with an
 * `AccountChangedError`, so that `onSuccess` can't save its result for the next user: sign out in `onSuccess`, not in
 * `mutationFn`. What `onError` writes to the cache is cleared again.
 */
export function useAccountMutation<Result = unknown, Failure = Error, Variables = void, Context = unknown>(
  options: UseMutationOptions<Result, Failure, Variables, Context>,
) {
  const { mutationFn } = options;
  const mutation = useMutation<Result, Failure, Variables, Context>(
    { ...options, mutationFn: mutationFn && ((...args) => whileSameAccount(mutationFn(...args))) },
    accountQueryClient,
  );
  const { reset } = mutation;
  useEffect(() => onSessionChange(reset), [reset]);
  return mutation;
}
