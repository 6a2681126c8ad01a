import { useIsFocused } from '@react-navigation/native';
import {
  FirstScreenBackContext,
  pause,
  useCloseScreen,
  useIsCurrentScreen,
  useIsOffline,
  useLatest,
  useUserReturn,
} from 'attendee-common';
import { useContext } from 'react';
import type { OriginalTicket } from '../data/order/ChangesOrder';
import { hasTicketChanged } from '../data/order/hasTicketChanged';

/**
 * The page for paying doesn't tell how it ended. So the order is looked at when the user is back at the review, and the flow
 * closes if the ticket has changed.
 */
export function useLeaveOncePaid(ticket: OriginalTicket, mayBePaid: boolean) {
  const leaveFlow = useLeaveFlow();
  const checks = useLatest();
  const isOffline = useIsOffline();
  // The page can lead back by a link, which opens the ticket above the review.
  const isCovered = !useIsFocused();

  useUserReturn(async () => {
    if (!mayBePaid) return;
    const { isLatest } = checks.start();
    for (const delay of CHECK_DELAYS_MS) {
      await pause(delay);
      if (!isLatest()) return;
      const hasChanged = await hasTicketChanged(ticket);
      if (hasChanged && isLatest()) return leaveFlow();
    }
  }, isOffline || isCovered);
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
