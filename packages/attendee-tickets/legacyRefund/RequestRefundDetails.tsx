import { useT } from 'attendee-common';
import { Box, HStack, Icon, icons, Pressable, Text, ThemeProvider, VStack } from 'pellucine';
import { RefundStatus } from '../orderActions/RefundStatus';
import { ErrorScreen } from '../screenFrame/ErrorScreen';
import { useStepBack } from '../screenFrame/useStepBack';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { DeclineMessage } from './DeclineMessage';
import { RefundPage } from './RefundPage';
import { type LegacyRefundRequest, readRefundRequest } from './readRefundRequest';
import { refundReasonText } from './refundReasons';
import { TicketAttributeGroupWithDivider } from './TicketAttributeGroupWithDivider';

/** One refund request, shown from what the host hands on. */
export function RequestRefundDetails({ route }: Pick<TicketsScreenProps<'RequestRefundDetails'>, 'route'>) {
  const { refund_request, order_id = '', event_name = '', title = '' } = route.params ?? {};
  const stepBack = useStepBack();
  return (
    <ThemeProvider>
      <RequestRefundDetailsScreen
        refundRequestJson={refund_request}
        orderId={order_id}
        eventName={event_name}
        title={title}
        onBackPressed={stepBack}
      />
    </ThemeProvider>
  );
}

interface Props {
  refundRequestJson?: string;
  orderId: string;
  eventName: string;
  /** Where the request stands, in words. */
  title: string;
  onBackPressed: () => void;
}

function RequestRefundDetailsScreen({ refundRequestJson, orderId, eventName, title, onBackPressed }: Props) {
  const t = useT();
  const refundRequest = readRefundRequest(refundRequestJson);
  if (!refundRequest) return <ErrorScreen navigation={{ goBack: onBackPressed }} showHeader centerContent />;

  const { id, reason, message, fromName } = refundRequest;
  return (
    <RefundPage>
      <VStack space="md">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Go back')}
          hitSlop={12}
          alignSelf="flex-start"
          height={48}
          justifyContent="center"
          onPress={() => onBackPressed()}
        >
          <Icon as={icons.ChevronLeft} size={24} color="$black" />
        </Pressable>
        <Text fontFamily="$medium">{eventName}</Text>
        <Box bg="$white" p="$4" rounded="$md">
          <VStack space="sm">
            <HStack space="sm" alignItems="center">
              <Icon as={icons.custom.EventActionRefund} size={24} color={BLUE} />
              <Text fontFamily="$medium" color={BLUE} flex={1}>
                {t(title, { _context: 'Text for title' })}
              </Text>
            </HStack>
            <Outcome refundRequest={refundRequest} />
          </VStack>
        </Box>
        <TicketAttributeGroupWithDivider
          title={t('Order number', { _context: 'Text for order number' })}
          text={orderId}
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
    </RefundPage>
  );
}

/** What the organizer has answered, or that an answer is awaited. */
function Outcome({ refundRequest }: { refundRequest: LegacyRefundRequest }) {
  const t = useT();
  switch (refundRequest.status) {
    case RefundStatus.DENIED:
      return (
        <>
          <Text size="sm">
            {t(refundReasonText(refundRequest.last_reason), { _context: 'Text for refund decline reason' })}
          </Text>
          <DeclineMessage message={refundRequest.last_message} />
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
    default:
      return null;
  }
}

const BLUE = '#324EFC';
