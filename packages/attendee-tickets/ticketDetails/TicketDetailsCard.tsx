import { usePhoneTimeZone } from 'attendee-common';
import { Divider, VStack } from 'pellucine';
import type { ReactNode } from 'react';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import { CardContainer } from '../screenFrame/cardFrame/CardContainer';
import { EventDateTimeHeader } from '../ticketCards/EventDateTimeHeader';
import { EventDetailsHeader } from '../ticketCards/EventDetailsHeader';
import { TicketCardSections } from './dateAndPlace/TicketCardSections';
import { EventAccessDetails } from './EventAccessDetails';
import { TicketDetailsAttributesSection } from './refundPolicy/TicketDetailsAttributesSection';

interface TicketDetailsCardProps {
  orderDetail: ClientOrder;
  isFree: boolean;
  /** The whole order is cancelled or refunded. */
  isWithdrawn: boolean;
  /** Counts the tickets that are neither refunded nor cancelled. */
  selectedTicketIndex: number;
  setSelectedTicketIndex: (index: number) => void;
  /** The order still lacks answers: its codes stay out of reach. */
  hideAccessInformation: boolean;
  /** The card is drawn as a picture to share, of the selected ticket alone. */
  shouldHideInSharedImage: boolean;
  /** Moves the codes to the top of the card, and stands between them and the event. */
  belowCodes?: ReactNode;
}

/** An order's tickets: what gets their holders in, when and where. */
export function TicketDetailsCard({
  orderDetail,
  isFree,
  isWithdrawn,
  selectedTicketIndex,
  setSelectedTicketIndex,
  hideAccessInformation,
  shouldHideInSharedImage,
  belowCodes,
}: TicketDetailsCardProps) {
  const timeZone = usePhoneTimeZone();
  const { event } = orderDetail;
  const attendees = attendeesNotRefunded(orderDetail.attendees);
  const access = !isWithdrawn && (
    <EventAccessDetails
      attendees={attendees}
      currentAttendee={attendees[selectedTicketIndex]}
      event={event}
      selectedTicketIndex={selectedTicketIndex}
      setSelectedTicketIndex={setSelectedTicketIndex}
      hideAccessInformation={hideAccessInformation}
      shouldHideInSharedImage={shouldHideInSharedImage}
      orderDetail={orderDetail}
    />
  );
  return (
    <VStack space="lg">
      <CardContainer>
        <VStack space="lg">
          {belowCodes && access}
          {belowCodes}
          <EventDateTimeHeader
            key={`header ${timeZone}`}
            date={event.start}
            isOnlineEvent={event.isOnlineEvent}
            showTime={!event.hideStartDate}
            hideStartDate={event.hideStartDate}
          />
          <EventDetailsHeader imageUri={event.logoUrl} title={event.title} />
          {!belowCodes && access}
          <Divider />
          <TicketCardSections
            key={`sections ${timeZone}`}
            date={event.start}
            isOnlineEvent={event.isOnlineEvent}
            orderDetail={orderDetail}
            shouldHideInSharedImage={shouldHideInSharedImage}
          />
        </VStack>
      </CardContainer>
      <TicketDetailsAttributesSection
        orderDetail={orderDetail}
        isFree={isFree}
        shouldHideInSharedImage={shouldHideInSharedImage}
      />
    </VStack>
  );
}
