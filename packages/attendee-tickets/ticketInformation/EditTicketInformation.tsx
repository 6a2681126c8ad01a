import { QueryClientProvider } from '@tanstack/react-query';
import { createAccountQueryClient, useT } from 'attendee-common';
import { Heading, ThemeProvider, VStack } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { MainTicketCardSkeleton } from '../cardFrame/MainTicketCardSkeleton';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import { useRetryOrder } from '../orderDetails/useRetryOrder';
import { useStepBack } from '../orderDetails/useStepBack';
import { useOrderDetails } from '../orders/useOrderDetails';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { HeaderNavigation } from '../screenFrame/HeaderNavigation';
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

function EditTicketInformationScreen({ orderId }: { orderId: string }) {
  const stepBack = useStepBack();
  const { orderDetail, loading } = useOrderDetails({ order: orderId });
  const retry = useRetryOrder(orderId);

  if (!loading && !orderDetail) {
    return <ErrorScreen navigation={{ goBack: stepBack }} showHeader centerContent retry={retry} />;
  }
  const attendees = attendeesNotRefunded(orderDetail?.attendees ?? []);
  return (
    <HeaderNavigation navigateTo={stepBack}>
      <VStack px="$4" pb="$4" space="lg">
        {orderDetail ? (
          <Heading size="xl" fontFamily="$medium">
            Ticket Information
          </Heading>
        ) : (
          <MainTicketCardSkeleton />
        )}
        {attendees.map((attendee, index) => (
          <TicketInformationCard
            key={attendee.id}
            ticketNumber={index + 1}
            totalTickets={attendees.length}
            attendeeName={attendee.profile.name}
            ticketType={attendee.ticketClassName ?? ''}
            email={attendee.profile.email}
            deliveryMethod={attendee.deliveryMethod ?? ''}
            answers={attendee.answers}
          />
        ))}
      </VStack>
    </HeaderNavigation>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
