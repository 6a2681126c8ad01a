import { QueryClientProvider } from '@tanstack/react-query';
import { createAccountQueryClient, useT } from 'attendee-common';
import { Divider, Heading, ThemeProvider, VStack } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { TicketGeneralAttributesText } from '../attributeTexts/TicketGeneralAttributes';
import { getFormattedOrderCreatedTime } from '../dates/ticketDates';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import type { ClientOrder } from '../orders/ClientOrder';
import { useOrderDetails } from '../orders/useOrderDetails';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { HeaderNavigation } from '../screenFrame/HeaderNavigation';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { TicketDetailCardSkeleton } from '../ticketDetails/TicketDetailCardSkeleton';
import { useRetryOrder } from './useRetryOrder';
import { useStepBack } from './useStepBack';

const queryClient = createAccountQueryClient();

/** What an order cost, when it was placed, and its number. */
export function OrderDetails({ route }: Pick<TicketsScreenProps<'OrderDetails'>, 'route'>) {
  const t = useT();
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <View
          accessibilityLabel={t('Order details', { _context: 'Screen title for order details' })}
          style={styles.screen}
        >
          <OrderDetailsScreen orderId={route.params?.order_id ?? ''} />
        </View>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

function OrderDetailsScreen({ orderId }: { orderId: string }) {
  const t = useT();
  const stepBack = useStepBack();
  const { orderDetail, loading, flow, isConnected, storageResult, networkResult } = useOrderDetails({
    order: orderId,
  });
  const retry = useRetryOrder(orderId);

  if (!loading && !orderDetail) {
    return (
      <ErrorScreen
        navigation={{ goBack: stepBack }}
        showHeader
        centerContent
        retry={retry}
        retryMetadata={{ screen: 'OrderDetails', orderId, flow, isConnected, storageResult, networkResult }}
      />
    );
  }
  return (
    <HeaderNavigation navigateTo={stepBack}>
      <VStack px="$4" pb="$4" space="lg">
        {orderDetail ? (
          <>
            <Heading size="xl" fontFamily="$medium">
              {t('Order details')}
            </Heading>
            <OrderFacts order={orderDetail} />
          </>
        ) : (
          <TicketDetailCardSkeleton />
        )}
      </VStack>
    </HeaderNavigation>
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

const styles = StyleSheet.create({ screen: { flex: 1 } });
