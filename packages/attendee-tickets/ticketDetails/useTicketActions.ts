/*
 * Turns the state of an order into the list of actions that its ticket screen offers. Each
 * candidate is either an action item or `false`, and the last step drops the `false` ones, so the
 * order in the array is the order of the result. Screens inside the tickets navigator are opened
 * with `navigation`, while the event page and the report form are reached by path through
 * `linkTo`. Downloading and cancelling are left to the caller's callbacks.
 */
import { useMixedLinkTo, useT, withQuery } from 'attendee-common';
import { icons } from 'pellucine';
import type { ClientEvent, ClientOrder } from '../data/orders/ClientOrder';
import { EventIcon } from '../images/EventIcon';
import { type ActionItemProps, createActionItem } from '../orderActions/ActionItem';
import { RefundStatus } from '../orderActions/RefundStatus';
import { useOrderChanges } from '../orderActions/useOrderChanges';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

interface Options {
  orderId: string;
  /**
   * Decides which actions appear and supplies the ids for most of them; `orderId` is used only to
   * open `TicketChanges`.
   */
  order: ClientOrder;
  isFree: boolean;
  /** The whole order is cancelled or refunded. */
  isWithdrawn: boolean;
  /** Whether a ticket can be shared or downloaded. */
  canShare: boolean;
  /**
   * Gets no argument, so the caller has to decide which ticket is meant when there are several.
   */
  onDownload: () => void;
  /**
   * Called directly from the tap. Nothing here asks for confirmation first.
   */
  onCancel: () => void;
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
}

/** What can be done with an order, from the screen of its tickets. */
export function useTicketActions({
  orderId,
  order,
  isFree,
  isWithdrawn,
  canShare,
  onDownload,
  onCancel,
  navigation,
}: Options): ActionItemProps[] {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { event, isGiftedTicket, refundRequests } = order;
  // The hook stands left of `&&` so that it runs in every render; behind the status test it would
  // be skipped at times and upset React's order of hooks. Only the first refund request counts,
  // and an empty list doesn't block changes.
  const canChange = useOrderChanges(order) && refundRequests[0]?.status !== RefundStatus.PENDING;

  const isOwn = !isGiftedTicket;
  const { custom } = icons;
  // A free order of the user's own that stands, with `canShare` and `canChange` false, gives five
  // items: event details, order details, ticket information, cancel, report. The filter removes
  // exactly `false`, so a condition that yields `undefined` would stay in the list.
  return [
    createActionItem(
      t('Event details', { _context: 'Action item label for event details' }),
      EventIcon,
      () => {
        trackEvent({ action: HEAP_EVENTS.SEE_EVENT_DETAILS });
        linkTo(withQuery('/event', { id: event.id }));
      },
    ),
    isOwn &&
      createActionItem(
        t('Order details', { _context: 'Action item label for order details' }),
        custom.FileDocumentReceipt,
        () => navigation.navigate('OrderDetails', { order_id: order.id }),
      ),
    canShare &&
      createActionItem(
        t('Download ticket', { _context: 'Action item label for downloading a ticket' }),
        custom.ActionDownload,
        onDownload,
      ),
    canChange &&
      createActionItem(
        t('Change Ticket', { _context: 'Action item label for changing a ticket' }),
        custom.EventTicketEdit,
        () => {
          trackEvent({ action: HEAP_EVENTS.OPEN_ORDER_CHANGES });
          navigation.navigate('TicketChanges', { id: orderId, canChange: true, canTransfer: true });
        },
      ),
    isOwn &&
      !isWithdrawn &&
      createActionItem(
        t('Ticket information', { _context: 'Action item label for ticket information' }),
        custom.EventTicket,
        () => navigation.navigate('EditTicketInformation', { order_id: order.id }),
      ),
    isFree &&
      isOwn &&
      !isWithdrawn &&
      createActionItem(
        t('Cancel order', { _context: 'Action item label for canceling order' }),
        custom.ActionClear,
        () => {
          trackEvent({ action: HEAP_EVENTS.CANCEL_EVENT_ATTEMPT });
          onCancel();
        },
      ),
    createActionItem(
      t('Report event', { _context: 'Action item label for reporting an event' }),
      custom.ActionReport,
      () => {
        reportEvent(event, linkTo);
        trackEvent({ action: HEAP_EVENTS.REPORT_EVENT });
      },
    ),
  ].filter(action => action !== false);
}

/**
 * Opens the report form with the event's data already in the query.
 */
function reportEvent({ id, title, url, venueCountry }: ClientEvent, linkTo: (path: string) => void) {
  try {
    linkTo(
      withQuery('/report_event', {
        id,
        event_name: title,
        event_url: url,
        event_country: venueCountry,
      }),
    );
  } catch (error) {
    // A failure to build or open the link ends here, so the caller goes on to track the report
    // either way.
    console.error('Error reporting event:', error);
  }
}
