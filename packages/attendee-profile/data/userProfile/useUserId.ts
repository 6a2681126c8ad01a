import { isAwaited, useAccount } from 'attendee-common';

/** Null for a guest, and until the host has named the user. */
export function useUserId() {
  const account = useAccount();
  return {
    userId: account.status === 'user' ? account.id : null,
    isLoading: isAwaited(account),
    isError: 'isOverdue' in account && account.isOverdue,
  };
}
