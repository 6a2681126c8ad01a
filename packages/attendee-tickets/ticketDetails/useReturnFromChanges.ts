import { useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * A change of date or ticket type ends on the web site, so the flow can't say whether there was one. The saved order
 * would show the former date until the ticket is opened again.
 */
export function useReturnFromChanges(refresh: () => void) {
  const isInFlow = useNavigationState(({ routes, index }) => routes[index]?.name === 'TicketChanges');
  const wasInFlow = useRef(false);
  const handleReturn = useEffectEvent(refresh);
  useEffect(() => {
    if (wasInFlow.current && !isInFlow) handleReturn();
    wasInFlow.current = isInFlow;
  }, [isInFlow]);
}
