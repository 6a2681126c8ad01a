import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { accountQueryClient } from './useAccountQuery';

/** A mutation on the account's cache. What its callbacks write there after a change of user is cleared again. */
export function useAccountMutation<Result = unknown, Failure = Error, Variables = void, Context = unknown>(
  options: UseMutationOptions<Result, Failure, Variables, Context>,
) {
  return useMutation(options, accountQueryClient);
}
