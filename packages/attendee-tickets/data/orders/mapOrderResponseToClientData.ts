/*
 * Turns a raw response into the order that the screens and the cache use. Gaps are logged first;
 * then small mappers build a draft with the client's names and nesting, and `readClientOrder`
 * checks that draft. The mappers therefore pass on wrong or missing values in most fields, and
 * throw only where they can't read a part or where a silent default would hide damage to the
 * ticket. The barcode check works on raw and mapped attendees alike, because `completeOrder` has
 * to count again after it exchanges them.
 */
import { asList, asNumber, asRecord, asText, required } from 'attendee-common';
import { logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import {
  type ClientAnswer,
  type ClientAssignedUnit,
  type ClientAttendee,
  type ClientBarcode,
  type ClientCost,
  type ClientCosts,
  type ClientEvent,
  type ClientMusicProperties,
  type ClientOrder,
  type ClientProfile,
  type ClientRefundPolicy,
  type ClientRefundRequest,
  EventStatus,
} from './ClientOrder';
import type {
  AttendeeResponse,
  BarcodeResponse,
  CostResponse,
  CostsResponse,
  DateRecord,
  EventResponse,
  OrderResponse,
  RefundRequestResponse,
} from './OrderResponse';
import { type Mapped, readClientOrder } from './readClientOrder';

/**
 * Renames and flattens a response; `readClientOrder` then checks the types and fills in the defaults. Also throws
 * when costs, or an attendee's profile or answers are missing.
 */
export function mapOrderResponseToClientData(order: OrderResponse): ClientOrder {
  // Comes first, so that a gap is reported even if the mapping throws afterwards.
  reportGaps(order);
  // Lets the code below treat a missing list as empty. `isGiftedTicket` has to look at
  // `order.attendees` itself, because this list no longer shows the difference.
  const attendees = order.attendees ?? [];
  // Taken once, so that a start and an end that both fall back get the same instant even when it
  // comes from the clock.
  const orderDate = orderDateOf(order);
  return readClientOrder({
    id: order.id,
    isGiftedTicket: !order.attendees,
    event: order.event ? mapEvent(order.event, order, attendees, orderDate) : unavailableEvent(orderDate),
    attendees: attendees.map(mapAttendee),
    refundRequests: Array.isArray(order.refund_requests) ? order.refund_requests.map(mapRefundRequest) : [],
    created: order.created,
    changed: order.changed,
    status: order.status,
    isPendingOrderForm: order.is_pending_order_form,
    email: order.email,
    firstName: order.first_name,
    lastName: order.last_name,
    name: order.name,
    costs: mapCosts(order.costs),
    timeRemaining: order.time_remaining,
  } satisfies Mapped<ClientOrder>);
}

/** Names what is missing, and never sends the order: its barcodes let anybody in. */
function reportGaps({ id, event }: OrderResponse) {
  // An empty id counts as missing here, as null does.
  if (!id) logAction(LogActions.OrderIdMissing, { missing: 'id' });
  if (!event) logAction(LogActions.EventDataMissing, { order_id: id, missing: 'event' });
  else if (!event.id) logAction(LogActions.EventIdMissing, { order_id: id, missing: 'event.id' });
}

/** Stands in for an event's start and end. */
function orderDateOf({ created }: OrderResponse): DateRecord {
  // `||` also passes over an empty text. Without a usable `created` the clock decides, so the same
  // response mapped later gets another date.
  const instant = asText(created) || new Date().toISOString();
  return { utc: instant, local: instant, timezone: 'UTC' };
}

/**
 * Builds the draft of an event that is there, however empty. The refund policy is an object even
 * when the response has none, since a null policy is how `completeOrder` recognises a lost event.
 * Start and end fall back to the order's date one by one.
 */
function mapEvent(
  event: EventResponse,
  order: OrderResponse,
  attendees: AttendeeResponse[],
  orderDate: DateRecord,
): Mapped<ClientEvent> {
  // Reading fields of a number gives undefined instead of an error. Without this check an event of
  // 7 would pass for an empty one and be filled with defaults.
  required(asRecord(event), 'event');
  const { venue, music_properties: music, refund_policy: policy, has_digital_content: digital } = event;
  return {
    id: event.id,
    title: event.name?.text,
    url: event.url,
    status: event.status,
    start: event.start ?? orderDate,
    end: event.end ?? orderDate,
    organizerId: event.organizer_id,
    hideStartDate: event.hide_start_date,
    hideEndDate: event.hide_end_date,
    logoUrl: event.logo?.url,
    venueName: venue?.name,
    venueCity: venue?.address?.city,
    venueRegion: venue?.address?.region,
    venueCountry: venue?.address?.country,
    isOnlineEvent: event.online_event,
    numberOfBarcodes: attendees.filter(hasValidBarcode).length,
    shouldShowOrderForm: order.is_pending_order_form,
    localizedAddressDisplay: venue?.address?.localized_address_display,
    latitude: venue?.latitude,
    longitude: venue?.longitude,
    digitalContentUrl: digital?.digital_content_url,
    hasDigitalContent: digital?.has_digital_content,
    summary: event.summary,
    musicProperties: {
      ageRestriction: music?.age_restriction,
      presentedBy: music?.presented_by,
      doorTime: music?.door_time,
      resourceUri: music?.resource_uri,
    } satisfies Mapped<ClientMusicProperties>,
    refundPolicy: {
      refundPolicyDescription: policy?.refund_policy_description,
      validityDays: policy?.validity_days,
      refundMethods: policy?.refund_methods,
      isAttendeeAutomatedRefundAllowed: policy?.is_attendee_automated_refund_allowed,
      refundPolicy: policy?.refund_policy,
      defaultRefundRetentionPolicyStrategy: policy?.default_refund_retention_policy_strategy,
      isRefundRequestAllowed: policy?.is_refund_request_allowed,
      creditExpirationPeriod: policy?.credit_expiration_period,
      refundRetentionPolicy: policy?.refund_retention_policy,
    } satisfies Mapped<ClientRefundPolicy>,
  };
}

/**
 * True for a ticket that is neither refunded nor cancelled and has at least one code that is not
 * empty. Codes of '' and '2' make one scannable ticket, not two. `=== true` turns the undefined of
 * missing barcodes into false.
 */
export const hasValidBarcode = ({
  refunded,
  cancelled,
  barcodes,
}: Pick<AttendeeResponse | ClientAttendee, 'refunded' | 'cancelled' | 'barcodes'>) =>
  !refunded && !cancelled && barcodes?.some(({ barcode }) => barcode) === true;

/** Shown when the platform has lost sight of the event. `readClientOrder` fills in the other fields. */
const unavailableEvent = (orderDate: DateRecord): Partial<ClientEvent> => ({
  title: 'Event information unavailable',
  status: EventStatus.ENDED,
  start: orderDate,
  end: orderDate,
});

/**
 * `profile`, `costs` and `answers` are read without a fallback, so an attendee that lacks one
 * throws and takes the order with it. A null among the answers is passed on as it is, and
 * `readClientOrder` drops it. Missing barcodes stay undefined, which is allowed.
 */
const mapAttendee = (attendee: AttendeeResponse): Mapped<ClientAttendee> => ({
  id: attendee.id,
  orderId: attendee.order_id,
  eventId: attendee.event_id,
  ticketClassId: attendee.ticket_class_id,
  ticketClassName: attendee.ticket_class_name,
  profile: {
    name: attendee.profile.name,
    email: attendee.profile.email,
    firstName: attendee.profile.first_name,
    lastName: attendee.profile.last_name,
    cellPhone: attendee.profile.cell_phone,
    addresses: attendee.profile.addresses,
  } satisfies Mapped<ClientProfile>,
  barcodes: attendee.barcodes?.map(mapBarcode),
  cancelled: attendee.cancelled,
  refunded: attendee.refunded,
  status: attendee.status,
  checkedIn: attendee.checked_in,
  created: attendee.created,
  changed: attendee.changed,
  quantity: attendee.quantity,
  costs: mapCosts(attendee.costs),
  deliveryMethod: attendee.delivery_method,
  affiliate: attendee.affiliate,
  answers: attendee.answers.map(
    answer =>
      answer &&
      ({
        questionId: answer.question_id,
        type: answer.type,
        question: answer.question,
        answer: answer.answer,
      } satisfies Mapped<ClientAnswer>),
  ),
  guestlistId: attendee.guestlist_id,
  assignedUnit: attendee.assigned_unit
    ? ({
        description: attendee.assigned_unit.description,
        pairs: attendee.assigned_unit.pairs,
        unitId: attendee.assigned_unit.unit_id,
        titles: attendee.assigned_unit.titles,
        labels: attendee.assigned_unit.labels,
      } satisfies Mapped<ClientAssignedUnit>)
    : null,
  variantId: attendee.variant_id,
  invitedBy: attendee.invited_by,
});

function mapBarcode(response: BarcodeResponse): Mapped<ClientBarcode> {
  // An entry such as 7 would otherwise become a barcode without a code, and the ticket would
  // quietly stop being scannable.
  const barcode = required(asRecord<BarcodeResponse>(response), 'barcodes');
  return {
    barcode: barcode.barcode,
    status: barcode.status,
    qrCodeUrl: barcode.qr_code_url,
    isPrinted: barcode.is_printed,
    checkinType: barcode.checkin_type,
    created: barcode.created,
    changed: barcode.changed,
  };
}

/**
 * Reduces the items to a total and the latest date. The dates are compared as text, which puts
 * them in order of time as long as they share one ISO format and offset. A missing date becomes an
 * empty text and sorts first, so it wins only when no item has a date.
 */
function mapRefundRequest(request: RefundRequestResponse): Mapped<ClientRefundRequest> {
  // Without a usable list the request itself is kept, with 0 processed and no date.
  const items = asList(request.items, asRecord) ?? [];
  return {
    id: request.id,
    status: request.status,
    fromName: request.from_name,
    message: request.message,
    reason: request.reason,
    lastMessage: request.last_message,
    lastReason: request.last_reason,
    processed: items.reduce((sum, item) => sum + (asNumber(item.quantity_processed) ?? 0), 0),
    processedDate:
      items
        .map(item => asText(item.processed_date) ?? '')
        .sort()
        .at(-1) ?? '',
  };
}

/**
 * Missing costs throw at the first read here, a single missing amount in `mapCost`.
 */
const mapCosts = (costs: CostsResponse): Mapped<ClientCosts> => ({
  tax: mapCost(costs.tax),
  paymentFee: mapCost(costs.payment_fee),
  gross: mapCost(costs.gross),
  quorviaFee: mapCost(costs.quorvia_fee),
  basePrice: mapCost(costs.base_price),
});

/**
 * A `value` that is null is passed on and ends up undefined. It must not become 0, which would
 * show the ticket as free.
 */
const mapCost = ({ major_value, value, currency, display }: CostResponse): Mapped<ClientCost> => ({
  majorValue: major_value,
  value,
  currency,
  display,
});
