import { useAccount } from 'attendee-common';

/** Null for a guest, and until the host has named the user. */
export function useUserId() {
  const account = useAccount();
  const isOverdue = 'isOverdue' in account ? account.isOverdue : undefined;
  return {
    userId: account.status === 'user' ? account.id : null,
    isLoading: isOverdue === false,
    isError: isOverdue === true,
  };
}
