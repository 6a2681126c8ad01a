import { accountQueryClient, fireAndForget, storage, useAccountQuery } from 'attendee-common';
import { useEffect } from 'react';
import type { ClientOrder } from '../../data/orders/ClientOrder';

interface Options {
  orderId: string;
  /** Undefined until it has loaded. */
  order: ClientOrder | undefined;
  /** Whether the list says that the order still lacks answers. */
  needsAnswers: boolean;
}

/**
 * Remembers on the phone that the user has answered the organizer's questions. The saved order goes on saying that it
 * lacks them until the platform has sent a newer one, and at the door there may be no network for that.
 */
export function useAnsweredQuestions({ orderId, order, needsAnswers }: Options) {
  const key = `answeredQuestions:${orderId}`;
  const { data: hasAnswered = false, isLoading } = useAccountQuery({
    queryKey: [key],
    queryFn: async () => (await storage.get(key)) !== null,
    enabled: needsAnswers,
    staleTime: Number.POSITIVE_INFINITY,
    retry: false,
  });

  // From here on the order knows best: the organizer may have further questions.
  const isConfirmed = hasAnswered && order?.isPendingOrderForm === false;
  useEffect(() => {
    if (isConfirmed) fireAndForget(key, () => storage.remove(key));
  }, [isConfirmed, key]);

  function rememberAnswers() {
    accountQueryClient.setQueryData([key], true);
    fireAndForget(key, () => storage.setForSession(key, 'true'));
  }

  return { hasAnswered, isLoading, rememberAnswers };
}
