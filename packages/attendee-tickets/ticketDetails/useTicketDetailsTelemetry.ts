/*
 * Measures the time until a ticket screen has an order to show, and reports the view with the
 * results of both sources. The first effect starts the trace and the second ends it, so their
 * order matters: React runs them as declared.
 */
import { useEffect } from 'react';
import { getConnectivityMode } from '../data/session/connectivity';
import { useTicketsConfig } from '../data/session/TicketsConfigProvider';
import { trackScreenView } from '../telemetry/analytics';
import {
  MetricsTraceLabel,
  startTraceForTimeToInteract,
  stopStartupTraceForTimeToInteract,
  stopTraceForTimeToInteract,
} from '../telemetry/devTracker';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import type { useTicketOrder } from './useTicketOrder';

/** Reports the screen as viewed, and how long it took to show an order. The web page has reports of its own. */
export function useTicketDetailsTelemetry(
  orderId: string,
  { order, loading, storageResult, networkResult }: ReturnType<typeof useTicketOrder>,
  showsWebPage: boolean,
) {
  const mode = getConnectivityMode(useTicketsConfig().netInfo.isConnected);
  const eventId = order?.event.id ?? '';

  // Any change in the list below reports the view again. An order that arrives late, for instance,
  // replaces the empty `eventId` and sends a second view.
  useEffect(() => {
    if (showsWebPage) return;
    startTraceForTimeToInteract(MetricsTraceLabel.TICKET_DETAILS);
    trackScreenView({
      screen: HEAP_SCREENS.TICKET_DETAILS,
      customDimensions: {
        eventId,
        networkResult: networkResult ?? '',
        storageResult: storageResult ?? '',
        cacheResult: storageResult ?? '',
        cacheAge: 'unknown',
        orderId,
        mode,
      },
    });
  }, [orderId, eventId, networkResult, storageResult, mode, showsWebPage]);

  // Without a dependency list it runs after every render, and so also stops a trace that the
  // effect above has just restarted.
  useEffect(() => {
    if (loading) return;
    stopStartupTraceForTimeToInteract();
    stopTraceForTimeToInteract(MetricsTraceLabel.TICKET_DETAILS);
  });
}
