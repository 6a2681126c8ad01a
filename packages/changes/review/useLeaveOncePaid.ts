import {
  FirstScreenBackContext,
  pause,
  useCloseScreen,
  useIsCurrentScreen,
  useIsInView,
  useIsOffline,
  useLatest,
  useUserReturn,
} from 'attendee-common';
import { useContext, useEffect } from 'react';
import type { OriginalTicket } from '../data/order/ChangesOrder';
import { hasTicketChanged } from '../data/order/hasTicketChanged';

/**
 * The page for paying doesn't tell how it ended. So the order is looked at when the user is back at the review, and the flow
 * closes if the ticket has changed.
 */
export function useLeaveOncePaid(ticket: OriginalTicket, mayBePaid: boolean, isStarting: boolean) {
  const leaveFlow = useLeaveFlow();
  const checks = useLatest();
  const isOffline = useIsOffline();
  // The user can open the page again, and a link from there the ticket. Nothing may close below them.
  const isAway = !useIsInView() || isOffline || isStarting;

  useEffect(() => {
    if (isAway) checks.drop();
  });
  useUserReturn(async () => {
    if (!mayBePaid) return;
    const { isLatest } = checks.start();
    for (const delay of CHECK_DELAYS_MS) {
      await pause(delay);
      if (!isLatest()) return;
      const hasChanged = await hasTicketChanged(ticket);
      if (hasChanged && isLatest()) return leaveFlow();
    }
  }, isAway);
}

export function useLeaveFlow() {
  const isCurrentScreen = useIsCurrentScreen();
  const closeScreen = useCloseScreen();
  const leaveStack = useContext(FirstScreenBackContext) ?? closeScreen;
  return () => {
    if (isCurrentScreen()) leaveStack();
  };
}

/** The order can lag behind the payment by a minute. */
const CHECK_DELAYS_MS = [0, 2000, 8000, 20_000, 45_000];
