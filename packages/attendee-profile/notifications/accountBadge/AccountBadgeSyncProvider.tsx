import { type ReactNode, useEffect } from 'react';
import { useHasUnviewedNotifications } from '../../data/notifications/useHasUnviewedNotifications';
import { setAccountBadge } from './accountBadge';

/** Keeps the dot on the host's Account tab in step with the user's notifications, whichever screen is shown. */
export function AccountBadgeSyncProvider({ children }: { children: ReactNode }) {
  const { hasUnviewedNotifications } = useHasUnviewedNotifications();
  useEffect(() => setAccountBadge(hasUnviewedNotifications), [hasUnviewedNotifications]);
  return children;
}
