/*
 * Shows one refund request as the user's own order records it. The route supplies an order id and
 * a piece of JSON, from which nothing but the request's id is read. The order is loaded by its id,
 * the request is looked up in it, and both go to the parts that show the title, the organizer's
 * answer and the attributes. An id that can't be read or found ends in the error screen.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { asRecord, asTextOrDigits, createAccountQueryClient, useT } from 'attendee-common';
import { Box, HStack, Icon, icons, Text, ThemeProvider, VStack } from 'pellucine';
import { useOrderDetails } from '../data/orderQueries/useOrderDetails';
import type { ClientOrder, ClientRefundRequest } from '../data/orders/ClientOrder';
import { RefundStatus } from '../orderActions/RefundStatus';
import { useRetryOrder } from '../orderDetails/useRetryOrder';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { useStepBack } from '../screenFrame/useStepBack';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { DeclineMessage } from './DeclineMessage';
import { RefundPage } from './RefundPage';
import { refundReasonText } from './refundReasons';
import { TicketAttributeGroupWithDivider } from './TicketAttributeGroupWithDivider';

/**
 * Kept outside the component, so that a new render or a new mount doesn't start with an empty
 * cache.
 */
const queryClient = createAccountQueryClient();

/**
 * The screen goes back through its own hook, so it doesn't ask for the navigation prop.
 */
type Props = Pick<TicketsScreenProps<'RequestRefundDetails'>, 'route'>;

/** One refund request of the user's order. A link only says which one. */
export function RequestRefundDetails(props: Props) {
  return (
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <RequestRefundDetailsScreen {...props} />
      </QueryClientProvider>
    </ThemeProvider>
  );
}

function RequestRefundDetailsScreen({ route }: Props) {
  // Both parameters may be missing, for they come from a link.
  const { order_id = '', refund_request } = route.params ?? {};
  const { orderDetail: order, loading } = useOrderDetails({ order: order_id });
  const retry = useRetryOrder(order_id);
  const stepBack = useStepBack();

  const requestId = readId(refund_request);
  // The order is the source of what is shown. Text in the link, such as a false status or message,
  // never reaches the page.
  const request = order?.refundRequests.find(({ id }) => id === requestId);
  // The error has to wait for the end of loading, or it would flash before the order arrives. It
  // then covers a missing order as well as an order without this request.
  if (!loading && !request)
    return <ErrorScreen navigation={{ goBack: stepBack }} showHeader centerContent retry={retry} />;

  // Until the order is there, the page has its top bar and no content, so the user can already go
  // back.
  return (
    <RefundPage onBack={stepBack}>
      {order && request && <Details order={order} request={request} />}
    </RefundPage>
  );
}

/**
 * Turns the link's JSON into an id to compare with the order's. A number is accepted too: {"id":9}
 * finds the request '9'.
 */
function readId(json: string | undefined): string | undefined {
  try {
    // A missing parameter becomes an empty text, which isn't JSON, so the parser throws and the
    // catch below answers. Valid JSON that is no object, such as null, ends without an id as well.
    return asTextOrDigits(asRecord(JSON.parse(json ?? ''))?.id);
  } catch {
    // Bad input from a link counts as a request that isn't found, and doesn't break the render.
    return undefined;
  }
}

function Details({ order, request }: { order: ClientOrder; request: ClientRefundRequest }) {
  const t = useT();
  // The defaults turn absent fields into empty texts, so the groups below keep their titles and
  // places.
  const { id, status, reason = '', message = '', fromName = '' } = request;
  return (
    <VStack space="md">
      <Text fontFamily="$medium">{order.event.title}</Text>
      <Box bg="$white" p="$4" rounded="$md">
        <VStack space="sm">
          <HStack space="sm" alignItems="center">
            <Icon as={icons.custom.EventActionRefund} size={24} color={BLUE} />
            <Text fontFamily="$medium" color={BLUE} flex={1}>
              {t(TITLES[status ?? ''] ?? 'Refund request', { _context: 'Text for title' })}
            </Text>
          </HStack>
          <Outcome request={request} />
        </VStack>
      </Box>
      <TicketAttributeGroupWithDivider
        title={t('Order number', { _context: 'Text for order number' })}
        text={order.id}
      />
      <TicketAttributeGroupWithDivider title={t('Name', { _context: 'Text for name' })} text={fromName} />
      <TicketAttributeGroupWithDivider
        title={t('Refund reason', { _context: 'Text for refund reason' })}
        text={t(refundReasonText(reason), { _context: 'Text for refund reason' })}
      />
      <TicketAttributeGroupWithDivider
        title={t('Refund instructions', { _context: 'Text for refund instructions' })}
        text={message}
      />
      <TicketAttributeGroupWithDivider
        title={t('Refund request no.', { _context: 'Text for refund request number' })}
        text={id}
      />
    </VStack>
  );
}

/** What the organizer has answered, or that an answer is awaited. */
function Outcome({ request: { status, lastReason, lastMessage } }: { request: ClientRefundRequest }) {
  const t = useT();
  // The denied case shows the organizer's last reason and message, which are separate from the
  // user's own reason and message further down the page.
  switch (status) {
    case RefundStatus.DENIED:
      return (
        <>
          <Text size="sm">
            {t(refundReasonText(lastReason ?? ''), { _context: 'Text for refund decline reason' })}
          </Text>
          <DeclineMessage message={lastMessage ?? ''} />
        </>
      );
    case RefundStatus.PENDING:
      return (
        <Text size="sm">
          {t(
            "We'll email you when the organizer responds, typically within 5 business days. If approved, we'll refund your original payment method.",
            { _context: 'Text for refund pending description' },
          )}
        </Text>
      );
    // For the other states the heading above says all there is to say.
    default:
      return null;
  }
}

/**
 * The type admits missing entries, so the lookup needs its fallback: a status that isn't listed,
 * or none, is headed 'Refund request'.
 */
const TITLES: Partial<Record<string, string>> = {
  [RefundStatus.PENDING]: 'Refund requested',
  [RefundStatus.COMPLETED]: 'Refund approved',
  [RefundStatus.DENIED]: 'Refund declined',
  [RefundStatus.DISPUTED]: 'Refund disputed',
};

const BLUE = '#324EFC';
