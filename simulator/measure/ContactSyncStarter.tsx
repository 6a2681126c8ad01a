import { useBackgroundContactsSync } from 'attendee-social-graph';
import { useLayoutEffect } from 'react';

/** Hands the background sync to the measuring script. */
export function ContactSyncStarter() {
  const { startBackgroundSync } = useBackgroundContactsSync(1);
  useLayoutEffect(() => {
    window.syncContacts = startBackgroundSync;
  }, [startBackgroundSync]);
  return null;
}
