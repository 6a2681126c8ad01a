import { LoadingArea, useIsOffline } from 'attendee-common';
import type { ReactElement } from 'react';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useOrders } from '../data/orderQueries/useOrders';
import type { OrderType } from '../data/orders/orderTypes';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import type { MetricsTraceLabel } from '../telemetry/devTracker';
import type { HeapScreen } from '../telemetry/heapEvents';
import type { ListState, ShownTickets } from './OfflineBanner';
import { OrderList, type OrderListProps } from './OrderList';
import { useListFade } from './useListFade';
import { useListTelemetry } from './useListTelemetry';

interface TicketsProps {
  orderType: OrderType;
  card: OrderListProps['card'];
  /** Stands in for the list during the first load. */
  skeleton: ReactElement;
  noTickets: ReactElement;
  /** False at first for the list that the user doesn't see: it loads, and is drawn later. */
  isDrawn?: boolean;
  /** Called after every load with what the list has to show. The banner above both lists follows only the upcoming one. */
  offlineCallback?: (shown: ShownTickets) => void;
  metricsLabel: MetricsTraceLabel;
  screenName: HeapScreen;
  route: object;
}

/** One of the two lists of My Tickets. */
export function Tickets({
  orderType,
  card,
  skeleton,
  noTickets,
  isDrawn = true,
  offlineCallback,
  metricsLabel,
  screenName,
  route,
}: TicketsProps) {
  const [isPulling, setIsPulling] = useState(false);
  const list = useOrders({ isPulling, orderType });
  const { orders, loading, error, refetch } = list;
  const hasOrders = orders.length > 0;

  // Only after a render does `useOrders` know that the user pulls, and ask the platform first.
  const refresh = useEffectEvent(() => refetch().finally(() => setIsPulling(false)));
  useEffect(() => {
    if (isPulling) refresh();
  }, [isPulling]);

  const [hasShownOrders, setHasShownOrders] = useState(false);
  if (!hasShownOrders && !loading && hasOrders) setHasShownOrders(true);
  useListStateReport(list, hasShownOrders, offlineCallback);

  const fade = useListFade(loading, isPulling);
  const { reportFirstRow, reportLayout } = useListTelemetry({
    list,
    orderType,
    metricsLabel,
    screenName,
    route,
  });

  if (!isDrawn) return null;
  if (error && !hasOrders && !isPulling) {
    const { flow, isConnected, storageResult, networkResult } = list;
    return (
      <ErrorScreen
        retry={() => setIsPulling(true)}
        retryMetadata={{ screen: screenName, flow, orderType, isConnected, storageResult, networkResult }}
      />
    );
  }

  const hasAnswer = list.networkResult !== undefined && !error;
  const isEmpty = !hasOrders && hasAnswer;
  // A pull keeps what is there, so the skeleton only shows during one that starts from the error screen.
  const isSkeletonDue = loading && !fade.isOver && (hasOrders ? !hasShownOrders && !isPulling : !isEmpty);
  const areRowsShown = hasShownOrders || fade.isOver || isEmpty;

  return (
    <View style={styles.list}>
      <Animated.View style={[styles.list, { opacity: areRowsShown ? 1 : fade.rowsOpacity }]}>
        <OrderList
          orders={orders}
          card={card}
          noTickets={isEmpty ? noTickets : null}
          isPulling={isPulling}
          onPull={() => setIsPulling(true)}
          onFirstRowDrawn={() => {
            reportFirstRow();
            requestAnimationFrame(fade.start);
          }}
          onLoad={reportLayout}
        />
      </Animated.View>
      {isSkeletonDue && (
        <Animated.View pointerEvents="none" style={[styles.skeleton, { opacity: fade.skeletonOpacity }]}>
          <LoadingArea>{skeleton}</LoadingArea>
        </Animated.View>
      )}
    </View>
  );
}

function useListStateReport(
  { orders, loading, error, refreshedAt }: ReturnType<typeof useOrders>,
  hasShownOrders: boolean,
  report: TicketsProps['offlineCallback'],
) {
  const offline = useIsOffline();
  const count = orders.length;
  let state: ListState = 'loading';
  if (hasShownOrders) state = count === 0 ? 'empty' : count === 1 ? 'one' : 'multi';
  // Without a network nobody can say that there are no tickets.
  else if (offline && error) state = 'empty';

  useEffect(() => {
    if (!loading) report?.({ state, refreshedAt });
  }, [loading, state, refreshedAt, report]);
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  skeleton: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    paddingHorizontal: 16,
    paddingTop: 8,
  },
});
