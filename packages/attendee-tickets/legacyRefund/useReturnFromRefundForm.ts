import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { TicketsScreenProps } from '../TicketsRoutes';

/** In place of a failure's text, when the request may have gone through. */
export const OUTCOME_UNKNOWN = 'unknown';

/** For the ticket below the form: tells it each time that a request has been sent, or has failed. */
export function useReturnFromRefundForm(onReturn: () => void) {
  const { params } = useRoute<TicketsScreenProps<'TicketDetails'>['route']>();
  const handleReturn = useEffectEvent(onReturn);
  useEffect(() => {
    // Empty after a success, and new parameters even where the same text comes again.
    if (params?.message !== undefined) handleReturn();
  }, [params]);
  return { hasFailed: Boolean(params?.message), mayHaveGoneThrough: params?.message === OUTCOME_UNKNOWN };
}
