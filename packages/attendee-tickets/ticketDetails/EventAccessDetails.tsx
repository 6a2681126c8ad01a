/*
 * Picks one view of a ticket's access through a chain of early returns, whose order is the rule:
 * missing event, gifted ticket to a venue, no attendees, online event, no code at all, blurred
 * code, and last the pages of codes. A gifted online event passes with an empty list of attendees,
 * so the lines that name a holder are left out for it. Input that can't be shown draws nothing and
 * is reported from an effect.
 */
import { useT } from 'attendee-common';
import { Image, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import type { ClientAttendee, ClientEvent, ClientOrder } from '../data/orders/ClientOrder';
import { blurredQrCode } from '../images/pictures';
import { logAction } from '../telemetry/devTracker';
import { type LogAction, LogActions } from '../telemetry/LogActions';
import { ClaimGiftedTicket } from './ClaimGiftedTicket';
import { GoToEventButton } from './GoToEventButton';
import { createTicketTypesDesc } from './qrCodes/createTicketTypesDesc';
import { TicketCodes } from './TicketCodes';
import { ticketCountLabel, ticketOfLabel } from './ticketLabels';

interface Props {
  /** Those that are neither refunded nor cancelled. */
  attendees: readonly ClientAttendee[];
  /**
   * Without it the first attendee stands in. The pages of codes don't use it.
   */
  currentAttendee?: ClientAttendee;
  event?: ClientEvent;
  selectedTicketIndex: number;
  setSelectedTicketIndex: (index: number) => void;
  /**
   * Matters only for events at a venue, since the online branches return before it is read.
   */
  hideAccessInformation: boolean;
  shouldHideInSharedImage: boolean;
  orderDetail: ClientOrder;
}

/** What gets the ticket holders into the event: codes, a link, or how to come by them. */
export function EventAccessDetails({ hideAccessInformation, ...tickets }: Props) {
  // Has to stay above the early returns, as hooks must run in the same order on each render.
  const t = useT();
  const { attendees, event, orderDetail } = tickets;
  const { isGiftedTicket } = orderDetail;
  if (!event) return <Missing action={LogActions.MissingEvent} error="Event object is required" />;
  if (isGiftedTicket && !event.isOnlineEvent) return <ClaimGiftedTicket />;
  // The platform names no attendees of gifted tickets.
  if (attendees.length === 0 && !isGiftedTicket) {
    return <Missing action={LogActions.InvalidAttendees} error="Attendees must be an array" />;
  }

  // Undefined for a gifted online event without attendees, so both label helpers must cope with
  // that.
  const holder = tickets.currentAttendee ?? attendees[0];
  const type = createTicketTypesDesc(holder);
  const count = ticketCountLabel(holder, attendees.length);
  // The flag decides here, not the address: with the flag set and a null address the button still
  // shows, and a press logs the missing data.
  if (event.isOnlineEvent && event.hasDigitalContent) {
    return (
      <VStack space="md">
        <GoToEventButton url={event.digitalContentUrl} />
        {!isGiftedTicket && <Lines of={[type, count]} />}
      </VStack>
    );
  }
  if (event.isOnlineEvent) {
    return (
      <VStack space="md">
        <Text textAlign="center">
          {t("You'll get an email from the organizer about how to join the event.")}
        </Text>
        {!isGiftedTicket && <Lines of={[count, type]} />}
      </VStack>
    );
  }
  // Comes before the blur, so that no blurred code promises one that doesn't exist. With one code
  // among three tickets all three pages are drawn.
  if (attendees.every(({ barcodes }) => !barcodes?.length)) return null;
  // A fixed picture takes the place of the code, so the real barcode isn't drawn at all.
  if (hideAccessInformation) {
    return (
      <VStack space="md" alignItems="center">
        <Image source={blurredQrCode} alt={t('QR Code')} style={styles.blurredCode} />
        <Lines of={[ticketOfLabel(holder, 1, attendees.length, t), type]} />
      </VStack>
    );
  }
  return <TicketCodes {...tickets} event={event} />;
}

/** Leaves the block out and tells the diagnostics why. */
function Missing({ action, error }: { action: LogAction; error: string }) {
  // Runs after mounting and again only if the action or the text changes, not on each render of
  // the parent. `void` keeps the result from being taken for a cleanup function.
  useEffect(() => void logAction(action, { error }), [action, error]);
  return null;
}

/**
 * The text serves as key, so the lines of one block must differ.
 */
const Lines = ({ of: lines }: { of: readonly (string | undefined)[] }) => (
  <VStack>
    {lines.map(line => (
      <Text key={line} textAlign="center">
        {line}
      </Text>
    ))}
  </VStack>
);

const styles = StyleSheet.create({ blurredCode: { width: 220, height: 220 } });
