import { QueryClientProvider } from '@tanstack/react-query';
import { createAccountQueryClient, useT } from 'attendee-common';
import { Heading, ThemeProvider } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { MainTicketCardSkeleton } from '../cardFrame/MainTicketCardSkeleton';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import { OrderPage } from '../orderDetails/OrderPage';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { TicketInformationCard } from './TicketInformationCard';

const queryClient = createAccountQueryClient();

/** Who holds each ticket of an order, and what they told the organizer. Despite its name nothing is edited here. */
export function EditTicketInformation({ route }: Pick<TicketsScreenProps<'EditTicketInformation'>, 'route'>) {
  const t = useT();
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <View
          accessibilityLabel={t('Ticket information', { _context: 'Screen title for ticket information' })}
          style={styles.screen}
        >
          <EditTicketInformationScreen orderId={route.params?.order_id ?? ''} />
        </View>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

const EditTicketInformationScreen = ({ orderId }: { orderId: string }) => (
  <OrderPage orderId={orderId} placeholder={<MainTicketCardSkeleton />}>
    {order => (
      <>
        <Heading size="xl" fontFamily="$medium">
          Ticket Information
        </Heading>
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

const styles = StyleSheet.create({ screen: { flex: 1 } });
