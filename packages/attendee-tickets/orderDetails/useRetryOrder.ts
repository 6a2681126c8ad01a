import { useQueryClient } from '@tanstack/react-query';
import { useAuth, useMixedLinkTo } from 'attendee-common';

/** Loads the order again for a screen that could not show it; a guest signs in first. Settles with the new try. */
export function useRetryOrder(orderId: string) {
  const queryClient = useQueryClient();
  const linkTo = useMixedLinkTo();
  const { loggedIn } = useAuth();
  return () =>
    loggedIn ? queryClient.invalidateQueries({ queryKey: ['orderDetail', orderId] }) : linkTo('/signin');
}
