import { useNavigationState } from '@react-navigation/native';
import { TopNavBarIcon, useT } from 'attendee-common';
import { Heading, icons, VStack } from 'pellucine';
import { useDeferredValue, useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
import { type ScrollViewInstance, useWindowDimensions } from 'react-native';
import { AttendeeCancellation, CancellationStatus } from 'refunds';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { orderOutcome } from '../data/orders/orderOutcome';
import { useReturnFromRefundForm } from '../legacyRefund/useReturnFromRefundForm';
import { OfflineBanner } from '../myTickets/OfflineBanner';
import { ActionList } from '../orderActions/ActionList';
import { CancelOrderActionSheet } from '../orderActions/CancelOrderActionSheet';
import { TicketsActionSheet } from '../orderActions/TicketsActionSheet';
import { HeaderNavigation } from '../screenFrame/HeaderNavigation';
import { leaveTicket } from '../screenFrame/leaveTicket';
import type { TicketsScreenProps } from '../TicketsRoutes';
import {
  MetricsTraceLabel,
  stopStartupTraceForTimeToInteract,
  stopTraceForTimeToInteract,
} from '../telemetry/devTracker';
import { OrganizerProfileCard } from './organizerCard/OrganizerProfileCard';
import { PublicNotices } from './publicNotices/PublicNotices';
import { PostCheckoutQuestionsDialog } from './questions/PostCheckoutQuestionsDialog';
import { RefundBanner } from './RefundBanner';
import { useReturnFromRefundFlow } from './refundPolicy/useReturnFromRefundFlow';
import { AwaitedAnswersAlert, FailedRefundRequestAlert, RefundedOrderAlert } from './TicketAlerts';
import { TicketDetailsCard } from './TicketDetailsCard';
import { SharedTicketPicture } from './ticketSharing/SharedTicketPicture';
import { useTicketSharing } from './ticketSharing/useTicketSharing';
import { useOrderCancellation } from './useOrderCancellation';
import { useTicketActions } from './useTicketActions';

interface Props {
  /** By which the platform knows the order; the order itself may have come without it. */
  orderId: string;
  order: ClientOrder;
  isFree: boolean;
  /** When the platform gave the order; missing for a saved one. */
  refreshedAt?: number;
  /** Asks the platform for the order as it is now. */
  refresh: () => void;
  needsAdditionalInfo: boolean;
  /** The user has answered the organizer's questions. */
  onAnswered: () => void;
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
}

/**
 * The tickets of an order, with all that can be done with them. A new banner belongs here: no screen shows those of
 * `refunds/banners/eventBanners.tsx`.
 */
export function OrderTickets({
  orderId,
  order,
  isFree,
  refreshedAt,
  refresh,
  needsAdditionalInfo,
  onAnswered,
  navigation,
}: Props) {
  const t = useT();
  const { event, attendees, isGiftedTicket } = order;
  const content = useRef<ScrollViewInstance>(null);
  const [selectedTicketIndex, setSelectedTicketIndex] = useState(0);
  const [showsQuestions, setShowsQuestions] = useState(needsAdditionalInfo);
  const [asksToCancel, setAsksToCancel] = useState(false);
  // To cancel the order or to have it refunded, on this visit.
  const [attempts, countAttempt] = useReducer((count: number) => count + 1, 0);
  function showOutcome() {
    countAttempt();
    content.current?.scrollTo({ y: 0, animated: true });
    refresh();
  }
  const cancellation = useOrderCancellation(orderId, order, showOutcome);
  const refundRequest = useReturnFromRefundForm(showOutcome);
  useReturnFromRefundFlow({
    orderId: order.id,
    hasRefundRequest: order.refundRequests.length > 0,
    refresh,
    onRequested: showOutcome,
  });
  useReturnFromChanges(refresh);
  const { picture, ...sharing } = useTicketSharing(order);

  const outcome = orderOutcome(order);
  const cancellationStatus = outcome === 'cancelled' ? CancellationStatus.COMPLETED : cancellation.status;
  const isWithdrawn = outcome !== undefined || cancellationStatus === CancellationStatus.COMPLETED;
  // The card that leads here may be older than the order.
  const hidesAccess = needsAdditionalInfo && order.isPendingOrderForm === true && !isWithdrawn;
  // A banner that tells of what the user has just done comes first until the next visit.
  const codesFirst = useCodesFirst() && !isWithdrawn && attempts === 0;
  const canShare = !hidesAccess && !isGiftedTicket && !isWithdrawn;
  const actions = useTicketActions({
    orderId,
    order,
    isFree,
    isWithdrawn,
    canShare,
    onDownload: () => sharing.start('download'),
    onCancel: () => setAsksToCancel(true),
    navigation,
  });
  // The codes come first; nobody waits for a picture that may be shared.
  const isSettled = useDeferredValue(true, false) || sharing.shareIndex !== undefined;

  const offlineBanner = <OfflineBanner state="one" refreshedAt={refreshedAt} />;
  const refundBanner = !isGiftedTicket && (
    <RefundBanner order={order} attempts={attempts} navigation={navigation} />
  );
  return (
    <>
      <HeaderNavigation
        navigateTo={() => leaveTicket(navigation)}
        rightIcon={canShare && <ShareButton onPress={() => sharing.start('share')} />}
        contentRef={content}
      >
        {!codesFirst && offlineBanner}
        <VStack px="$4" pb="$4" space="lg" onLayout={reportLayout}>
          {/* Without a response from the platform, a request may have gone through all the same. */}
          {refundRequest.failure && order.refundRequests.length === 0 && (
            <FailedRefundRequestAlert
              failure={refundRequest.failure}
              mayHaveGoneThrough={refundRequest.mayHaveGoneThrough}
            />
          )}
          {hidesAccess && !isGiftedTicket && (
            <AwaitedAnswersAlert onPressView={() => setShowsQuestions(true)} />
          )}
          {cancellationStatus !== CancellationStatus.PENDING && (
            <AttendeeCancellation
              status={cancellationStatus}
              number={attendees.length}
              total={attendees.length}
              attempts={attempts}
            />
          )}
          {outcome === 'refunded' && <RefundedOrderAlert />}
          {!codesFirst && refundBanner}
          <TicketDetailsCard
            orderDetail={order}
            isFree={isFree}
            isWithdrawn={isWithdrawn}
            selectedTicketIndex={selectedTicketIndex}
            setSelectedTicketIndex={setSelectedTicketIndex}
            hideAccessInformation={hidesAccess}
            shouldHideInSharedImage={false}
            belowCodes={
              codesFirst && (
                <>
                  {offlineBanner}
                  {refundBanner}
                </>
              )
            }
          />
          <ActionList actionsList={actions} />
          {event.venueRegion === 'CA' && <PublicNotices />}
          <Heading size="lg">{t('Organized by')}</Heading>
          <OrganizerProfileCard organizerId={event.organizerId} eventId={event.id} />
        </VStack>
      </HeaderNavigation>

      <PostCheckoutQuestionsDialog
        order_id={orderId}
        event_id={event.id}
        show={showsQuestions && hidesAccess}
        setShow={show => {
          setShowsQuestions(show);
          // The user may have answered, and closed the page before it could say so.
          refresh();
        }}
        postCheckoutDone={onAnswered}
      />
      {!isGiftedTicket && (
        <>
          <TicketsActionSheet testID="share-ticket-chooser" {...sharing.chooser} />
          <CancelOrderActionSheet
            testID="cancel-order-sheet"
            isOpen={asksToCancel}
            onClose={() => setAsksToCancel(false)}
            onCancel={() => {
              cancellation.cancel();
              setAsksToCancel(false);
            }}
          />
        </>
      )}
      {canShare && isSettled && (
        <SharedTicketPicture ref={picture}>
          <TicketDetailsCard
            orderDetail={order}
            isFree={isFree}
            isWithdrawn={isWithdrawn}
            selectedTicketIndex={sharing.shareIndex ?? 0}
            setSelectedTicketIndex={doNothing}
            hideAccessInformation={hidesAccess}
            shouldHideInSharedImage
          />
        </SharedTicketPicture>
      )}
    </>
  );
}

/**
 * A change of date or ticket type ends on the web site, so the flow can't say whether there was one. The saved order
 * would show the former date until the ticket is opened again.
 */
function useReturnFromChanges(refresh: () => void) {
  const isInFlow = useNavigationState(({ routes, index }) => routes[index]?.name === 'TicketChanges');
  const wasInFlow = useRef(false);
  const handleReturn = useEffectEvent(refresh);
  useEffect(() => {
    if (wasInFlow.current && !isInFlow) handleReturn();
    wasInFlow.current = isInFlow;
  }, [isInFlow]);
}

/** Where a small screen or large type leaves no room for a whole code below the event's date and title. */
function useCodesFirst() {
  const { height, fontScale } = useWindowDimensions();
  return height / fontScale < SHORT;
}

const SHORT = 640;

function ShareButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <TopNavBarIcon
      icon={icons.custom.ActionShare}
      accessibilityLabel={t('Share')}
      accessibilityHint=""
      onPress={onPress}
    />
  );
}

function reportLayout() {
  stopStartupTraceForTimeToInteract();
  stopTraceForTimeToInteract(MetricsTraceLabel.TICKET_DETAIL);
}

const doNothing = () => {};
