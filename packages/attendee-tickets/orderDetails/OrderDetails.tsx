/*
 * Shows the facts of one order: what its tickets cost, the day it was placed and its number. The
 * order id comes from the route and goes to OrderPage, which loads the order, shows the card
 * skeleton meanwhile and offers another try after a failure. Only a loaded order reaches the
 * render function, so OrderFacts never has to deal with a missing one.
 */
import { createAccountQueryClient, PageTitle, useT } from 'attendee-common';
import { Divider, VStack } from 'pellucine';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { getFormattedOrderCreatedTime } from '../formatting/ticketDates';
import { TicketGeneralAttributesText } from '../screenFrame/attributeTexts/TicketGeneralAttributes';
import { TicketDetailCardSkeleton } from '../screenFrame/cardFrame/TicketDetailCardSkeleton';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { OrderPage } from './OrderPage';

/**
 * Made once as the module loads, so renders and later openings of the screen share one client.
 * Made inside the component, it would be replaced on each render, along with its cache.
 */
const queryClient = createAccountQueryClient();

/** What an order cost, when it was placed, and its number. */
export function OrderDetails({ route }: Pick<TicketsScreenProps<'OrderDetails'>, 'route'>) {
  // A route without params gives an empty order id instead of throwing here.
  const t = useT();
  return (
    <OrderPage
      label={t('Order details', { _context: 'Screen title for order details' })}
      queryClient={queryClient}
      orderId={route.params?.order_id ?? ''}
      placeholder={<TicketDetailCardSkeleton />}
      reportsRetryAs="OrderDetails"
    >
      {order => (
        <>
          <PageTitle>{t('Order details')}</PageTitle>
          <OrderFacts order={order} />
        </>
      )}
    </OrderPage>
  );
}

/**
 * Only tickets whose refunded is exactly false are listed, so one with an unknown state is left
 * out like a refunded one. The numbers count the listed tickets: if the second of three was
 * refunded, the third reads "ticket 2".
 */
function OrderFacts({ order }: { order: ClientOrder }) {
  const t = useT();
  // Also those of a cancelled order: they were paid, and may stay so.
  const paid = order.attendees.filter(({ refunded }) => refunded === false);
  return (
    <>
      <VStack space="xs">
        <TicketGeneralAttributesText title={t('Total')} />
        {paid.map(({ id, costs }, index) => (
          <TicketGeneralAttributesText key={id} title={`${costs.gross.display} · ticket ${index + 1}`} />
        ))}
      </VStack>
      <Divider />
      <VStack space="xs">
        <TicketGeneralAttributesText title={t('Order date')} />
        <TicketGeneralAttributesText
          title={getFormattedOrderCreatedTime(order.created).dateTruncatedWithShortMonth}
        />
      </VStack>
      <Divider />
      <VStack space="xs">
        <TicketGeneralAttributesText title={t('Order number')} />
        <TicketGeneralAttributesText title={order.id} />
      </VStack>
    </>
  );
}
