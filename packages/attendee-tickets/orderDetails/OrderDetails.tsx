import { createAccountQueryClient, PageTitle, useT } from 'attendee-common';
import { Divider, VStack } from 'pellucine';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { getFormattedOrderCreatedTime } from '../formatting/ticketDates';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import { TicketGeneralAttributesText } from '../screenFrame/attributeTexts/TicketGeneralAttributes';
import { TicketDetailCardSkeleton } from '../screenFrame/cardFrame/TicketDetailCardSkeleton';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { OrderPage } from './OrderPage';

const queryClient = createAccountQueryClient();

/** What an order cost, when it was placed, and its number. */
export function OrderDetails({ route }: Pick<TicketsScreenProps<'OrderDetails'>, 'route'>) {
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

function OrderFacts({ order }: { order: ClientOrder }) {
  const t = useT();
  return (
    <>
      <VStack space="xs">
        <TicketGeneralAttributesText title={t('Total')} />
        {attendeesNotRefunded(order.attendees).map(({ id, costs }, index) => (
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
