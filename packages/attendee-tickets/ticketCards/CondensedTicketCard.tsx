/*
 * Lays out an order's event in little space: the date, a badge for open questions, then picture,
 * title and place. These lie in `SpokenContent`, which takes its label from the `NavigateAction`
 * around the card, so that they aren't read out piece by piece. `FriendsAttending` stays outside
 * it, where a screen reader can still reach its contents separately.
 */
import { useT } from 'attendee-common';
import { StyleSheet } from 'react-native';
import type { ClientOrder } from '../data/orders/ClientOrder';
import type { OrderType } from '../data/orders/orderTypes';
import { getEventLocation } from '../formatting/eventLocation';
import { CardContainer } from '../screenFrame/cardFrame/CardContainer';
import { EventDetailsHeader } from './EventDetailsHeader';
import { FriendsAttending } from './FriendsAttending';
import { InfoBadge } from './InfoBadge';
import { SpokenContent } from './NavigateAction';
import { OrderDateHeader } from './OrderDateHeader';

/** The small card, for every other event. */
export function CondensedTicketCard({ order, orderType }: { order: ClientOrder; orderType: OrderType }) {
  const t = useT();
  const { event } = order;
  return (
    <CardContainer hasBottomDetail={false}>
      <SpokenContent style={styles.content}>
        <OrderDateHeader event={event} />
        {event.shouldShowOrderForm && <InfoBadge />}
        <EventDetailsHeader
          imageUri={event.logoUrl}
          title={event.title}
          subtitle={getEventLocation(event, t)}
        />
      </SpokenContent>
      <FriendsAttending orderType={orderType} marginTop={12} />
    </CardContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 } });
