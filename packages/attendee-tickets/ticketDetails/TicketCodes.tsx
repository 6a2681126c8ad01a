/*
 * Builds a page for each attendee and returns either the selected one alone, for a picture, or all
 * of them in a carousel with the wallet button below. The caller owns the selection and hands the
 * index and its setter down to the carousel. A page shows a code or its fallback, then the holder
 * and the ticket type.
 */
import { useT } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import { useWindowDimensions } from 'react-native';
import {
  type ClientAttendee,
  type ClientEvent,
  type ClientOrder,
  EventStatus,
} from '../data/orders/ClientOrder';
import { ticketCode } from '../orderActions/ticketCode';
import { useCheckInTime } from './checkIn/useCheckInTime';
import { useCheckInTimeFeatureFlag } from './checkIn/useCheckInTimeFeatureFlag';
import { CARD_MARGINS } from './qrCodes/aroundPage';
import { Carousel } from './qrCodes/Carousel';
import { createTicketTypesDesc } from './qrCodes/createTicketTypesDesc';
import { TicketQRCode } from './qrCodes/TicketQRCode';
import { TicketQRCodeFallback } from './qrCodes/TicketQRCodeFallback';
import { ticketOfLabel } from './ticketLabels';
import { AddToWallet } from './wallet/AddToWallet';

interface Props {
  attendees: readonly ClientAttendee[];
  event: ClientEvent;
  /**
   * Counts from zero, while the labels count from one.
   */
  selectedTicketIndex: number;
  /**
   * Unused for a picture, which has no carousel.
   */
  setSelectedTicketIndex: (index: number) => void;
  /** Draws the selected ticket alone. */
  shouldHideInSharedImage: boolean;
  orderDetail: ClientOrder;
}

/** The codes that are scanned at the door, one ticket to a page. */
export function TicketCodes({
  attendees,
  event,
  selectedTicketIndex,
  setSelectedTicketIndex,
  shouldHideInSharedImage,
  orderDetail,
}: Props) {
  // The feature flag goes in as `enabled` because the hook itself can't be called conditionally.
  // The times come back by ticket class, so holders of the same class share one.
  const checkInTimes = useCheckInTime({
    attendees,
    eventId: event.id,
    eventTimezone: event.start.timezone,
    enabled: useCheckInTimeFeatureFlag(),
  });
  // Built for all attendees even when one is drawn, which keeps number and total right. The
  // attendee's id as key lets a page keep its state when a neighbour drops out.
  const pages = attendees.map((attendee, index) => (
    <TicketPage
      key={attendee.id}
      attendee={attendee}
      number={index + 1}
      total={attendees.length}
      checkInTime={checkInTimes[attendee.ticketClassId]}
      orderDetail={orderDetail}
    />
  ));
  if (shouldHideInSharedImage) return pages[selectedTicketIndex];

  // Two statuses count as over. They take away the wallet button, not the codes.
  const isOver = event.status === EventStatus.ENDED || event.status === EventStatus.COMPLETED;
  return (
    <VStack space="md">
      <Carousel selectedIndex={selectedTicketIndex} setSelectedIndex={setSelectedTicketIndex}>
        {pages}
      </Carousel>
      {!isOver && <AddToWallet attendees={attendees} event={event} />}
    </VStack>
  );
}

interface TicketPageProps {
  attendee: ClientAttendee;
  number: number;
  total: number;
  checkInTime?: string;
  orderDetail: ClientOrder;
}

function TicketPage({ attendee, number, total, checkInTime, orderDetail }: TicketPageProps) {
  const t = useT();
  // The pager keeps the width of the window in which it was first needed: a phone that was unfolded, for one.
  const cardWidth = useWindowDimensions().width - CARD_MARGINS;
  // Decided for each page, so one ticket without a code doesn't affect the others.
  const barcode = ticketCode(attendee);
  // Type and time are filtered before joining: without a time the line is the type alone, with no
  // dot left hanging.
  const type = createTicketTypesDesc(attendee);
  return (
    <VStack space="md" w="$full" maxWidth={cardWidth} alignItems="center">
      {barcode ? <TicketQRCode barcode={barcode} orderDetail={orderDetail} /> : <TicketQRCodeFallback />}
      <VStack px="$4">
        <Text textAlign="center" fontFamily="$medium">
          {ticketOfLabel(attendee, number, total, t)}
        </Text>
        <Text textAlign="center" size="sm">
          {[type, checkInTime].filter(Boolean).join(' · ')}
        </Text>
      </VStack>
    </VStack>
  );
}
