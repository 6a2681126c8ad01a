import { useQueryClient } from '@tanstack/react-query';

/** Loads the order again for a screen that could not show it. Settles with the new try. */
export function useRetryOrder(orderId: string) {
  const queryClient = useQueryClient();
  return () => queryClient.invalidateQueries({ queryKey: ['orderDetail', orderId] });
}
