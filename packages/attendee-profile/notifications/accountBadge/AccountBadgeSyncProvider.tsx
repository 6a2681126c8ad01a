import { useUserReturn } from 'attendee-common';
import { type ReactNode, useEffect } from 'react';
import { useHasUnviewedNotifications } from '../../data/notifications/useHasUnviewedNotifications';
import { setAccountBadge } from './accountBadge';

/** Keeps the dot on the host's Account tab in step with the user's notifications, whichever screen is shown. */
export function AccountBadgeSyncProvider({ children }: { children: ReactNode }) {
  const { hasUnviewedNotifications, refetch } = useHasUnviewedNotifications();
  useEffect(() => setAccountBadge(hasUnviewedNotifications), [hasUnviewedNotifications]);
  // Outside the root's container, so that it also hears of a return to another tab, which shows the dot, too.
  useUserReturn(refetch);
  return children;
}
