import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { TicketsScreenProps } from '../TicketsRoutes';

/** For the ticket below the form: tells it each time that a request has been sent, or has failed. */
export function useReturnFromRefundForm(onReturn: () => void) {
  const { params } = useRoute<TicketsScreenProps<'TicketDetails'>['route']>();
  const refundRequest = params?.refundRequest;
  const outcome = refundRequest?.outcome;
  const handleReturn = useEffectEvent(onReturn);
  // Each return brings a new record, also with the same outcome.
  useEffect(() => {
    if (refundRequest?.outcome) handleReturn();
  }, [refundRequest]);

  // It stays so when a repetition fails: the platform also refuses what it has taken already.
  const [mayHaveGoneThrough, setMayHaveGoneThrough] = useState(false);
  if (outcome === 'unknown' && !mayHaveGoneThrough) setMayHaveGoneThrough(true);

  const hasFailed = outcome === 'failed' || outcome === 'unknown';
  return { failure: hasFailed ? refundRequest : undefined, mayHaveGoneThrough };
}
