import {
  FirstScreenBackContext,
  pause,
  useCloseScreen,
  useIsCurrentScreen,
  useIsOffline,
  useLatest,
  useUserReturn,
} from 'attendee-common';
import { useContext, useState } from 'react';
import { hasTicketChanged } from '../data/order/hasTicketChanged';
import { findLastStarted } from '../data/transfers/startedTransfers';

/**
 * The page for paying doesn't tell how it ended. So the order is looked at when the user is back, on whatever screen of
 * the flow, and the flow closes if the ticket has changed.
 */
export function useLeaveOncePaid(order: string) {
  const [flowStart] = useState(Date.now);
  const leaveFlow = useLeaveFlow();
  const checks = useLatest();

  useUserReturn(async () => {
    const { isLatest } = checks.start();
    const ticket = findLastStarted(order, flowStart);
    if (!ticket) return;
    for (const delay of CHECK_DELAYS_MS) {
      await pause(delay);
      if (!isLatest()) return;
      const hasChanged = await hasTicketChanged(ticket);
      if (hasChanged && isLatest()) return leaveFlow();
    }
  }, useIsOffline());
}

export function useLeaveFlow() {
  const isCurrentScreen = useIsCurrentScreen();
  const closeScreen = useCloseScreen();
  const leaveStack = useContext(FirstScreenBackContext) ?? closeScreen;
  return () => {
    if (isCurrentScreen()) leaveStack();
  };
}

/** The order can lag behind the payment. */
const CHECK_DELAYS_MS = [0, 2000, 8000];
