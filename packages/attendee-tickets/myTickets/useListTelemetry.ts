import { useAuth, useIsInView } from 'attendee-common';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { AppState } from 'react-native';
import type { useOrders } from '../data/orderQueries/useOrders';
import type { OrderType } from '../data/orders/orderTypes';
import { getConnectivityMode } from '../data/session/connectivity';
import { useTicketsConfig } from '../data/session/TicketsConfigProvider';
import { trackScreenView } from '../telemetry/analytics';
import {
  logAction,
  MetricsTraceLabel,
  startTraceForTimeToInteract,
  stopStartupTraceForTimeToInteract,
  stopTraceForTimeToInteract,
} from '../telemetry/devTracker';
import type { HeapScreen } from '../telemetry/heapEvents';
import { LogActions } from '../telemetry/LogActions';

interface Options {
  list: ReturnType<typeof useOrders>;
  orderType: OrderType;
  metricsLabel: MetricsTraceLabel;
  screenName: HeapScreen;
  route: object;
}

/** Measures how soon a list has its orders, and how soon the user sees them. */
export function useListTelemetry({ list, orderType, metricsLabel, screenName, route }: Options) {
  const { orders, loading, storageResult } = list;
  const { isConnected } = useTicketsConfig().netInfo;
  const { loggedIn } = useAuth();
  const itemCount = orders.length;

  const isInView = useIsInView();
  const reportView = useEffectEvent(() => {
    // What is out of sight is refreshed, too, and the list as the user leaves the app.
    if (!isInView || AppState.currentState === 'background') return;
    if (loggedIn) {
      trackScreenView({
        screen: screenName,
        customDimensions: {
          mode: getConnectivityMode(isConnected),
          ticketCount: String(itemCount),
          storageResult: storageResult ?? '',
        },
      });
    }
    if (loading) startTraceForTimeToInteract(metricsLabel);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of any of these counts as another view.
  useEffect(() => {
    reportView();
    if (loading) return;
    stopStartupTraceForTimeToInteract();
    stopTraceForTimeToInteract(metricsLabel);
  }, [loading, loggedIn, route, screenName, metricsLabel]);

  const receivedAt = useRef<number>(undefined);
  const hasDrawnFirstRow = useRef(false);
  const timeSinceData = () => receivedAt.current && Date.now() - receivedAt.current;

  // Before the effects of the rows, which tell that they are drawn.
  useLayoutEffect(() => {
    // Saved tickets show while the rest is still on its way.
    const areFirst = receivedAt.current === undefined;
    if (orders.length === 0 || (loading && !areFirst)) return;
    receivedAt.current = Date.now();
    hasDrawnFirstRow.current = false;
    logAction(LogActions.ListDataReceived, { itemCount: orders.length, orderType });
  }, [orders, loading, orderType]);

  return {
    reportFirstRow() {
      if (hasDrawnFirstRow.current) return;
      hasDrawnFirstRow.current = true;
      logAction(LogActions.ListFirstItemRender, { timeMs: timeSinceData(), orderType });
    },
    reportLayout() {
      if (metricsLabel === MetricsTraceLabel.MY_TICKETS) {
        stopStartupTraceForTimeToInteract();
        stopTraceForTimeToInteract(MetricsTraceLabel.TICKET_LIST);
      }
      logAction(LogActions.ListLayout, { timeMs: timeSinceData(), itemCount, orderType });
    },
  };
}
