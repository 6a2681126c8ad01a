/*
 * Fills the shared `Tickets` component with what past orders need: the order type to load, the
 * telemetry names, a row, a skeleton of four condensed cards and an empty state. `Tickets` loads
 * the orders and decides which of these shows. `isDrawn` passes straight through, so while it is
 * false the orders load but nothing is rendered.
 */
import { useT } from 'attendee-common';
import { VStack } from 'pellucine';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { OrderType } from '../data/orders/orderTypes';
import { EmptyStatePast } from '../images/EmptyStatePast';
import { MetricsTraceLabel } from '../telemetry/devTracker';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { CondensedTicketCard } from '../ticketCards/CondensedTicketCard';
import { CondensedTicketCardSkeleton } from '../ticketCards/CondensedTicketCardSkeleton';
import { NoTicketsCard } from '../ticketCards/NoTicketsCard';
import { TicketCardAction } from '../ticketCards/TicketCardAction';
import { Tickets } from './Tickets';

export function PastTickets({ route, isDrawn }: { route: object; isDrawn: boolean }) {
  const t = useT();
  return (
    <Tickets
      orderType={OrderType.PAST}
      metricsLabel={MetricsTraceLabel.PAST_TICKETS}
      screenName={HEAP_SCREENS.PAST_TICKETS}
      route={route}
      card={pastCard}
      skeleton={
        <VStack space="lg">
          <CondensedTicketCardSkeleton />
          <CondensedTicketCardSkeleton />
          <CondensedTicketCardSkeleton />
          <CondensedTicketCardSkeleton />
        </VStack>
      }
      noTickets={
        <NoTicketsCard
          text={t('Nothing to see here')}
          image={EmptyStatePast}
          imageWidth={330}
          imageHeight={330}
        />
      }
      isDrawn={isDrawn}
    />
  );
}

/**
 * Defined once at module level, so it stays the same function across renders, as `OrderList`
 * needs. The index is ignored, since past orders all get the condensed card.
 */
const pastCard = (order: ClientOrder) => (
  <TicketCardAction order={order}>
    <CondensedTicketCard order={order} orderType={OrderType.PAST} />
  </TicketCardAction>
);
