/*
 * Renders its children unchanged and, five seconds after mounting, starts the contact sync once
 * per mount.
 */
import { Logger } from 'attendee-common';
import { useBackgroundContactsSync } from 'attendee-social-graph';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

const SYNC_INTERVAL_MS = 7 * 24 * 60 * 60 * 1000;
const START_DELAY_MS = 5000;

/** Starts the weekly contact sync once the tab's own start is over. */
export function BackgroundContactSyncProvider({ children }: { children: ReactNode }) {
  const { startBackgroundSync } = useBackgroundContactsSync(SYNC_INTERVAL_MS);

  // An effect event runs the latest `startBackgroundSync` while the effect below keeps its empty
  // dependencies, so a new render doesn't restart the delay.
  const start = useEffectEvent(async () => {
    try {
      await startBackgroundSync();
    } catch (error) {
      Logger.log('Error starting background contact sync', error);
    }
  });

  useEffect(() => {
    const timer = setTimeout(() => start(), START_DELAY_MS);
    // Unmounting within the delay cancels the start.
    return () => clearTimeout(timer);
  }, []);

  return children;
}
