import { EventFriendsProvider, FlashList, FriendsGoingProvider, usePhoneTimeZone } from 'attendee-common';
import { RefreshControl } from 'pellucine';
import { Fragment, type ReactElement, startTransition, useEffect, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { SomethingMissing } from '../screenFrame/SomethingMissing';

export interface OrderListProps {
  orders: ClientOrder[];
  /** The content of an order's row. The same function at every call, or all rows are drawn again. */
  card: (order: ClientOrder, index: number) => ReactElement;
  noTickets: ReactElement | null;
  isPulling: boolean;
  onPull: () => void;
  /** Each time that the first row is drawn. */
  onFirstRowDrawn: () => void;
  /** Once, when the rows that the user sees have been laid out. */
  onLoad: () => void;
}

export function OrderList({
  orders,
  card,
  noTickets,
  isPulling,
  onPull,
  onFirstRowDrawn,
  onLoad,
}: OrderListProps) {
  const window = useWindowDimensions();
  const [isOnScreen, setIsOnScreen] = useState(false);
  const paddingBottom = Platform.OS === 'ios' && orders.length > 1 ? window.height / 5 : 16;
  return (
    <FlashList
      data={orders}
      keyExtractor={order => order.id}
      renderItem={({ item, index }) => (
        <Row order={item} index={index} card={card} onFirstRowDrawn={onFirstRowDrawn} />
      )}
      // A row looks different in another place, and the list itself draws only changed orders again.
      extraData={orders.map(order => order.id).join(',')}
      // The tickets in sight first. Later twice as far at the top, where nothing is above.
      drawDistance={isOnScreen ? 1000 : 1}
      maxItemsInRecyclePool={0}
      refreshControl={<RefreshControl refreshing={isPulling} onRefresh={onPull} />}
      contentContainerStyle={{ ...styles.content, paddingBottom }}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={noTickets}
      ListFooterComponent={orders.length > 0 ? Footer : null}
      onLoad={() => {
        onLoad();
        startTransition(() => setIsOnScreen(true));
      }}
    />
  );
}

interface RowProps extends Pick<OrderListProps, 'card' | 'onFirstRowDrawn'> {
  order: ClientOrder;
  index: number;
}

function Row({ order, index, card, onFirstRowDrawn }: RowProps) {
  const timeZone = usePhoneTimeZone();
  useEffect(() => {
    if (index === 0) onFirstRowDrawn();
  });
  return (
    <FriendsGoingProvider>
      <EventFriendsProvider eventId={order.event.id} surface="tickets">
        <Fragment key={timeZone}>{card(order, index)}</Fragment>
      </EventFriendsProvider>
    </FriendsGoingProvider>
  );
}

const Gap = () => <View style={styles.gap} />;

const Footer = () => (
  <View style={styles.footer}>
    <SomethingMissing />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 8 },
  gap: { height: 16 },
  footer: { paddingTop: 24 },
});
