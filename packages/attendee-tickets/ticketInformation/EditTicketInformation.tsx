/*
 * Lists the tickets of one order, a card for each. `OrderPage` gets the order by the id from the
 * route and hands it to the function below, which leaves out refunded attendees and fills the
 * cards.
 */
import { createAccountQueryClient, PageTitle, useT } from 'attendee-common';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import { OrderPage } from '../orderDetails/OrderPage';
import { MainTicketCardSkeleton } from '../screenFrame/cardFrame/MainTicketCardSkeleton';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { TicketInformationCard } from './TicketInformationCard';

/**
 * Created once for the module, so every opening of the screen shares the same client.
 */
const queryClient = createAccountQueryClient();

/** Who holds each ticket of an order, and what they told the organizer. Despite its name nothing is edited here. */
export function EditTicketInformation({ route }: Pick<TicketsScreenProps<'EditTicketInformation'>, 'route'>) {
  // Number and total both come from the filtered list, not from the order. Of four attendees with
  // two left over, the cards say 1/2 and 2/2, whatever places those two had before.
  const t = useT();
  return (
    <OrderPage
      label={t('Ticket information', { _context: 'Screen title for ticket information' })}
      queryClient={queryClient}
      orderId={route.params?.order_id ?? ''}
      placeholder={<MainTicketCardSkeleton />}
    >
      {order => (
        <>
          <PageTitle>Ticket Information</PageTitle>
          {attendeesNotRefunded(order.attendees).map((attendee, index, { length }) => (
            <TicketInformationCard
              key={attendee.id}
              ticketNumber={index + 1}
              totalTickets={length}
              attendeeName={attendee.profile.name}
              ticketType={attendee.ticketClassName ?? ''}
              email={attendee.profile.email}
              deliveryMethod={attendee.deliveryMethod ?? ''}
              answers={attendee.answers}
            />
          ))}
        </>
      )}
    </OrderPage>
  );
}
