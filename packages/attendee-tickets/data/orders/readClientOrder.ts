/*
 * Builds a ClientOrder from an unknown value by reading each nested record into a new one, so
 * fields that are not named here are dropped. Fresh and cached orders take the same strict path;
 * saved ones get a second try without the attendees that throw. Errors start at the order, its
 * event, its attendee list, and an attendee's barcodes and withdrawal flags, and they climb to the
 * caller. The other readers answer with a default, null or undefined. Because cached orders pass
 * through again, each reader has to accept what it once returned.
 */
import {
  asBoolean,
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  Logger,
  required,
} from 'attendee-common';
import type {
  ClientAnswer,
  ClientAssignedUnit,
  ClientAttendee,
  ClientBarcode,
  ClientCost,
  ClientCosts,
  ClientEvent,
  ClientMusicProperties,
  ClientOrder,
  ClientProfile,
  ClientRefundPolicy,
  ClientRefundRequest,
} from './ClientOrder';
import type { DateRecord } from './OrderResponse';

/** Every field of the app's record, also the optional ones: a forgotten one is a type error. */
export type Mapped<Shape> = Record<keyof Shape, unknown>;

/**
 * Checks the type of every field of an order, whether it was just mapped or comes from the cache.
 *
 * A field that is only displayed falls back to its default, so that the ticket still opens. A field that decides
 * whether there is a valid ticket makes this throw: a guess could show a withdrawn ticket or overwrite a good one.
 */
export function readClientOrder(value: unknown): ClientOrder {
  // Nothing can stand in for a value that is no record, so this throws. Below, the id falls back
  // with || where other fields use ??, so an empty id becomes 'unknown' just as a missing one
  // does.
  const order = required(asRecord<ClientOrder>(value), 'order');
  return {
    id: asTextOrDigits(order.id) || 'unknown',
    isGiftedTicket: order.isGiftedTicket === true,
    event: readEvent(order.event),
    attendees: required(asList(order.attendees, readAttendee), 'attendees'),
    refundRequests: asList(order.refundRequests, readRefundRequest) ?? [],
    created: asText(order.created),
    changed: asText(order.changed),
    status: asText(order.status) ?? '',
    isPendingOrderForm: asBoolean(order.isPendingOrderForm),
    email: asText(order.email),
    firstName: asText(order.firstName),
    lastName: asText(order.lastName),
    name: asText(order.name),
    costs: readCosts(order.costs),
    timeRemaining: asNumber(order.timeRemaining) ?? null,
  } satisfies Mapped<ClientOrder>;
}

/**
 * Without a network, a saved order is all that the user has. A ticket that can't be read costs only itself, as long as
 * another one gets somebody in: with fewer left, the order could pass for a cancelled one.
 */
export function readSavedOrder(value: unknown): ClientOrder {
  try {
    // The strict reading comes first, so an intact order, also a gifted one with an empty attendee
    // list, never meets the check for a valid ticket below.
    return readClientOrder(value);
  } catch (error) {
    const order = asRecord<ClientOrder>(value);
    // Only the attendees are read leniently. If the event is unreadable or the attendees are no
    // list, this second reading throws too, and its error reaches the caller in place of the
    // first. The attendees that are left go through readAttendee twice, which changes nothing:
    // barcodes that became null, for example, stay null.
    const rest = readClientOrder({ ...order, attendees: asList(order?.attendees, readableAttendee) });
    // Say one of two attendees is unreadable and the other is cancelled. The rest alone would make
    // orderOutcome answer 'cancelled', although the lost ticket may be valid, so the first error
    // is thrown instead.
    if (!rest.attendees.some(isValid)) throw error;
    // The caller gets a normal order with fewer attendees, so this entry is the only sign that
    // some were left out. It carries the error of the strict reading.
    Logger.log('TicketRepository', 'readSavedOrderError', { error, orderId: rest.id });
    return rest;
  }
}

/**
 * Turns the error of one attendee into undefined, so that asList can leave out that entry and keep
 * the others.
 */
function readableAttendee(value: unknown): ClientAttendee | undefined {
  try {
    return readAttendee(value);
  } catch {
    return undefined;
  }
}

/**
 * Stricter than isTicket: refunded must be false and not just missing, and at least one barcode
 * must have a text that isn't empty. Null barcodes or an empty list fail. A missing cancelled flag
 * passes.
 */
const isValid = ({ cancelled, refunded, barcodes }: ClientAttendee) =>
  !cancelled && refunded === false && barcodes?.some(({ barcode }) => barcode) === true;

/**
 * Throws only when the event is no record. Inside it each field has a fallback, even the dates, so
 * an event with nothing but a title still opens.
 */
function readEvent(value: unknown): ClientEvent {
  const event = required(asRecord<ClientEvent>(value), 'event');
  return {
    id: asTextOrDigits(event.id) || 'unknown',
    title: asText(event.title) ?? '',
    url: asText(event.url) ?? '',
    status: asText(event.status) ?? '',
    start: readDateRecord(event.start),
    end: readDateRecord(event.end),
    organizerId: asTextOrDigits(event.organizerId) ?? '',
    hideStartDate: event.hideStartDate === true,
    hideEndDate: event.hideEndDate === true,
    logoUrl: asText(event.logoUrl),
    venueName: asText(event.venueName) ?? '',
    venueCity: asText(event.venueCity) ?? '',
    venueRegion: asText(event.venueRegion) ?? '',
    venueCountry: asText(event.venueCountry) ?? '',
    isOnlineEvent: event.isOnlineEvent === true,
    numberOfBarcodes: asNumber(event.numberOfBarcodes) ?? 0,
    shouldShowOrderForm: event.shouldShowOrderForm === true,
    localizedAddressDisplay: asText(event.localizedAddressDisplay) ?? null,
    latitude: asTextOrDigits(event.latitude) ?? null,
    longitude: asTextOrDigits(event.longitude) ?? null,
    digitalContentUrl: asText(event.digitalContentUrl) ?? null,
    hasDigitalContent: asBoolean(event.hasDigitalContent) ?? null,
    summary: asText(event.summary) ?? '',
    musicProperties: readMusicProperties(event.musicProperties),
    refundPolicy: readRefundPolicy(event.refundPolicy),
  } satisfies Mapped<ClientEvent>;
}

/**
 * Gives a record of three texts even when the date is missing, so orderLists can read
 * event.start.utc without a check. With start and end both unreadable, the order counts as
 * upcoming.
 */
function readDateRecord(value: unknown): DateRecord {
  const { utc, local, timezone } = asRecord<DateRecord>(value) ?? {};
  return { utc: asText(utc) ?? '', local: asText(local) ?? '', timezone: asText(timezone) ?? '' };
}

/**
 * Null means that there is no such record. A record without readable fields comes back as one with
 * four nulls, so callers have to check the fields too.
 */
function readMusicProperties(value: unknown): ClientMusicProperties | null {
  const music = asRecord<ClientMusicProperties>(value);
  if (!music) return null;
  return {
    ageRestriction: asText(music.ageRestriction) ?? null,
    presentedBy: asText(music.presentedBy) ?? null,
    doorTime: asText(music.doorTime) ?? null,
    resourceUri: asText(music.resourceUri) ?? null,
  };
}

/**
 * Both permissions must be literally true: a missing one, or the text 'true', counts as not
 * allowed.
 */
function readRefundPolicy(value: unknown): ClientRefundPolicy | null {
  const policy = asRecord<ClientRefundPolicy>(value);
  if (!policy) return null;
  return {
    refundPolicyDescription: asText(policy.refundPolicyDescription) ?? null,
    validityDays: asTextOrDigits(policy.validityDays) ?? null,
    refundMethods: asList(policy.refundMethods, asText) ?? [],
    isAttendeeAutomatedRefundAllowed: policy.isAttendeeAutomatedRefundAllowed === true,
    refundPolicy: asText(policy.refundPolicy) ?? null,
    defaultRefundRetentionPolicyStrategy: asText(policy.defaultRefundRetentionPolicyStrategy) ?? null,
    isRefundRequestAllowed: policy.isRefundRequestAllowed === true,
    creditExpirationPeriod: asTextOrDigits(policy.creditExpirationPeriod) ?? null,
    refundRetentionPolicy: asText(policy.refundRetentionPolicy) ?? null,
  };
}

/**
 * Barcodes, cancelled and refunded go through absentOr: missing or null is accepted, but a value
 * of the wrong type throws. With a plain fallback, an unreadable cancelled flag would become
 * undefined, which orderOutcome and isTicket take as not cancelled. The error fails the whole
 * order in readClientOrder, but only this attendee in readableAttendee.
 */
function readAttendee(value: unknown): ClientAttendee {
  const attendee = required(asRecord<ClientAttendee>(value), 'attendee');
  return {
    id: asTextOrDigits(attendee.id) ?? '',
    orderId: asTextOrDigits(attendee.orderId) ?? '',
    eventId: asTextOrDigits(attendee.eventId) ?? '',
    ticketClassId: asTextOrDigits(attendee.ticketClassId) ?? '',
    ticketClassName: asText(attendee.ticketClassName) ?? '',
    profile: readProfile(attendee.profile),
    barcodes: absentOr(attendee.barcodes, list => asList(list, readBarcode), 'barcodes') ?? null,
    cancelled: absentOr(attendee.cancelled, asBoolean, 'cancelled'),
    refunded: absentOr(attendee.refunded, asBoolean, 'refunded'),
    status: asText(attendee.status) ?? '',
    checkedIn: asBoolean(attendee.checkedIn),
    created: asText(attendee.created) ?? '',
    changed: asText(attendee.changed) ?? '',
    quantity: asNumber(attendee.quantity) ?? 1,
    costs: readCosts(attendee.costs),
    deliveryMethod: asText(attendee.deliveryMethod),
    affiliate: asTextOrNull(attendee.affiliate),
    answers: asList(attendee.answers, readAnswer) ?? [],
    guestlistId: asTextOrNull(attendee.guestlistId),
    assignedUnit: readAssignedUnit(attendee.assignedUnit),
    variantId: asTextOrNull(attendee.variantId),
    invitedBy: asTextOrNull(attendee.invitedBy),
  } satisfies Mapped<ClientAttendee>;
}

/**
 * A missing profile becomes a record of undefined fields, so its fields can be read without a null
 * check.
 */
function readProfile(value: unknown): ClientProfile {
  const profile = asRecord<ClientProfile>(value) ?? {};
  return {
    name: asText(profile.name),
    email: asText(profile.email),
    firstName: asText(profile.firstName),
    lastName: asText(profile.lastName),
    cellPhone: asText(profile.cellPhone),
    addresses: asRecord(profile.addresses),
  } satisfies Mapped<ClientProfile>;
}

/**
 * An entry that is no record throws, and so fails its attendee. Skipping it would leave a shorter
 * list that looks complete.
 */
function readBarcode(value: unknown): ClientBarcode {
  const barcode = required(asRecord<ClientBarcode>(value), 'barcodes');
  return {
    // Not from a number: a long one has lost its last digits by now.
    barcode: absentOr(barcode.barcode, asText, 'barcode'),
    status: asText(barcode.status),
    qrCodeUrl: asText(barcode.qrCodeUrl),
    isPrinted: asBoolean(barcode.isPrinted),
    checkinType: asNumber(barcode.checkinType),
    created: asText(barcode.created),
    changed: asText(barcode.changed),
  } satisfies Mapped<ClientBarcode>;
}

/**
 * Anything but a record gives undefined. An unreadable answer stays undefined, while the question
 * and its type become empty texts.
 */
function readAnswer(value: unknown): ClientAnswer | undefined {
  const answer = asRecord<ClientAnswer>(value);
  return (
    answer &&
    ({
      questionId: asTextOrDigits(answer.questionId) ?? '',
      type: asText(answer.type) ?? '',
      question: asText(answer.question) ?? '',
      answer: asTextOrDigits(answer.answer),
    } satisfies Mapped<ClientAnswer>)
  );
}

/**
 * Null without a unit. Inside one, lists that can't be read stay undefined and do not become
 * empty, unlike the refund methods.
 */
function readAssignedUnit(value: unknown): ClientAssignedUnit | null {
  const unit = asRecord<ClientAssignedUnit>(value);
  if (!unit) return null;
  return {
    description: asText(unit.description),
    pairs: asList(unit.pairs, readPair),
    unitId: asTextOrDigits(unit.unitId),
    titles: asList(unit.titles, asText),
    labels: asList(unit.labels, asTextOrDigits),
  } satisfies Mapped<ClientAssignedUnit>;
}

/**
 * Needs both halves: ['Row'] leaves the label undefined and gives no pair. Entries after the
 * second are ignored.
 */
function readPair(value: unknown): [string, string] | undefined {
  const [title, label] = asList(value, asTextOrDigits) ?? [];
  return title === undefined || label === undefined ? undefined : [title, label];
}

function readRefundRequest(value: unknown): ClientRefundRequest | undefined {
  const request = asRecord<ClientRefundRequest>(value);
  return (
    request &&
    ({
      id: asTextOrDigits(request.id) ?? '',
      status: asText(request.status),
      fromName: asText(request.fromName),
      message: asText(request.message),
      reason: asText(request.reason),
      lastMessage: asTextOrNull(request.lastMessage),
      lastReason: asTextOrNull(request.lastReason),
      processed: asNumber(request.processed) ?? 0,
      processedDate: asText(request.processedDate) ?? '',
    } satisfies Mapped<ClientRefundRequest>)
  );
}

/**
 * Missing costs still give all five records, so a display text can be read without checks on the
 * way.
 */
function readCosts(value: unknown): ClientCosts {
  const costs = asRecord<ClientCosts>(value) ?? {};
  return {
    tax: readCost(costs.tax),
    paymentFee: readCost(costs.paymentFee),
    gross: readCost(costs.gross),
    quorviaFee: readCost(costs.quorviaFee),
    basePrice: readCost(costs.basePrice),
  };
}

/**
 * The amount has no default: undefined keeps an unknown value apart from a real 0, while the texts
 * fall back to empty.
 */
function readCost(value: unknown): ClientCost {
  const cost = asRecord<ClientCost>(value) ?? {};
  return {
    majorValue: asTextOrDigits(cost.majorValue) ?? '',
    value: asNumber(cost.value),
    currency: asText(cost.currency) ?? '',
    display: asText(cost.display) ?? '',
  } satisfies Mapped<ClientCost>;
}

/** The field may be missing or null; any other value that `read` rejects throws. */
const absentOr = <Value>(value: unknown, read: (value: unknown) => Value | undefined, field: string) =>
  value === undefined || value === null ? undefined : required(read(value), field);

/**
 * Keeps null apart from undefined: null stays, and a missing or mistyped value becomes undefined.
 * With ?? null the two would merge.
 */
const asTextOrNull = (value: unknown) => (value === null ? null : asTextOrDigits(value));
