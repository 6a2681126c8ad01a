/*
 * Loads the order named by the route and offers the form for it. The outer component supplies the
 * theme and the query client, which the inner one can only use from below them. While the order
 * loads the page is empty; without an order the user gets an error with a retry, and otherwise the
 * form with two ways back to the ticket.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { createAccountQueryClient, useT } from 'attendee-common';
import { Pressable, Text, ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { useOrderDetails } from '../data/orderQueries/useOrderDetails';
import { useRetryOrder } from '../orderDetails/useRetryOrder';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { useStepBack } from '../screenFrame/useStepBack';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { trackScreenView } from '../telemetry/analytics';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { RefundPage } from './RefundPage';
import { RequestRefundForm } from './RequestRefundForm';

/**
 * Made once for the module, so a loaded order outlives the screen and can be there at once when
 * the screen opens again.
 */
const queryClient = createAccountQueryClient();

/** Asks the organizer to refund a whole order that the refund service doesn't take. */
export function RequestRefund(props: TicketsScreenProps<'RequestRefund'>) {
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <RequestRefundScreen {...props} />
      </QueryClientProvider>
    </ThemeProvider>
  );
}

function RequestRefundScreen({ route, navigation }: TicketsScreenProps<'RequestRefund'>) {
  const t = useT();
  // A route without parameters gives an empty id here, so the hooks below get a string in any
  // case.
  const orderId = route.params?.order_id ?? '';
  const { orderDetail, loading } = useOrderDetails({ order: orderId });
  const retry = useRetryOrder(orderId);
  const stepBack = useStepBack();
  // The empty dependency list reports the view once for each mount, not again when the order
  // arrives.
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.REQUEST_REFUND }), []);

  if (loading) return <RefundPage>{null}</RefundPage>;
  if (!orderDetail)
    return <ErrorScreen navigation={{ goBack: stepBack }} showHeader centerContent retry={retry} />;

  // Back to the ticket below as it was, not on to a second one.
  const backToTicket = () => navigation.popTo('TicketDetails', { order_id: orderId }, { merge: true });
  // Leads to the same place as the bar's back button.
  const renderCancel = () => (
    <Pressable accessibilityRole="button" pr="$2" hitSlop={12} onPress={backToTicket}>
      <Text>{t('Cancel', { _context: 'Text for cancel' })}</Text>
    </Pressable>
  );
  return (
    <RefundPage onBack={backToTicket} renderAction={renderCancel}>
      <RequestRefundForm orderDetail={orderDetail} />
    </RefundPage>
  );
}
