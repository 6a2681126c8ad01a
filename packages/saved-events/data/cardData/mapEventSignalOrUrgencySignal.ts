/*
 * Picks at most one badge for an event by going down a ladder: a cancellation code first, then the
 * sales status, then the urgency signals. Each rung looks its text up in a map, and a text that
 * the map lacks gives no badge.
 */
import { BadgeType } from 'attendee-common';
import type { DestinationEvent } from '../DestinationEvent';

/** The one badge of a card. That an event doesn't take place matters more than how well it sells. */
export function mapEventSignalOrUrgencySignal(event: DestinationEvent): BadgeType | undefined {
  const { event_sales_status: status, urgency_signals: urgency } = event;
  const cancellation = CANCELLATION_BADGES.get(status?.message_code);
  if (cancellation) return cancellation;

  const { categories = [], messages = [] } = urgency ?? {};
  const isUrgent = categories.length > 0 && messages.length > 0;
  // An event on sale, or without any status, goes on to its urgency. Otherwise it takes both a
  // message and a category to outrank the status: sold_out with the message going_fast stays
  // sold_out, but with the category popular as well it becomes going_fast.
  if (status && status.sales_status !== 'on_sale' && !isUrgent) return mapEventSignal(event);
  // Categories count only if there are no messages, so the message last_call hides the category
  // popular and leaves the card without a badge. With both lists empty the signal is undefined,
  // which no map holds.
  const [signal] =
    messages.length > 0 ? sortUrgencyMessageSignals(messages) : sortUrgencyCategorySignals(categories);
  return URGENCY_BADGES.get(signal);
}

function mapEventSignal({ event_sales_status, ticket_availability, quorvia_event }: DestinationEvent) {
  // With ?? an explicit false from the tickets stands, and only a missing value lets the other
  // record decide.
  const isFree = ticket_availability?.is_free ?? quorvia_event?.is_free;
  return SALES_BADGES.get(event_sales_status?.sales_status) ?? (isFree ? BadgeType.free : undefined);
}

const sortUrgencyMessageSignals = (signals: readonly string[]) =>
  sortByPriority(signals, ['going_fast', 'few_tickets', 'sales_end_soon']);

const sortUrgencyCategorySignals = (signals: readonly string[]) =>
  sortByPriority(signals, ['early_bird', 'popular', 'new']);

/** A signal without a priority counts as equal to every other. */
function sortByPriority(signals: readonly string[], priorities: readonly string[]) {
  const hasPriority = (signal: string) => priorities.includes(signal);
  // Sorts a copy, because sort changes its list. For few_tickets and going_fast the indexes 1 and
  // 0 give 1, so going_fast moves to the front.
  return [...signals].sort((a, b) =>
    hasPriority(a) && hasPriority(b) ? priorities.indexOf(a) - priorities.indexOf(b) : 0,
  );
}

/**
 * The key may be undefined, so a missing status can be looked up without a check.
 */
type Badges = ReadonlyMap<string | undefined, BadgeType>;

const CANCELLATION_BADGES: Badges = new Map([
  ['event_cancelled', BadgeType.canceled],
  ['event_postponed', BadgeType.postponed],
]);

const SALES_BADGES: Badges = new Map([
  ['not_yet_on_sale', BadgeType.not_yet_on_sale],
  ['sales_ended', BadgeType.sales_ended],
  ['sold_out', BadgeType.sold_out],
]);

/** The platform writes some of them in camel case. */
const URGENCY_BADGES: Badges = new Map([
  ['few_tickets', BadgeType.few_tickets],
  ['fewTickets', BadgeType.few_tickets],
  ['sales_end_soon', BadgeType.sales_end_soon],
  ['salesEndSoon', BadgeType.sales_end_soon],
  ['going_fast', BadgeType.going_fast],
  ['goingFast', BadgeType.going_fast],
  ['early_bird', BadgeType.early_bird],
  ['earlyBird', BadgeType.early_bird],
  ['popular', BadgeType.popular],
  ['new', BadgeType.new],
]);
