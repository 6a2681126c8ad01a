/*
 * Picks a card's badge by trying the sales signal, then the first urgency category, then the first
 * urgency message. Three lookup tables turn those values into badge types, and null means no
 * badge.
 */
import type { BadgeType } from 'attendee-common';
import type { DiscoveryEvent } from './DiscoveryEvent';
import { EventSignal } from './EventSignal';

/** The one badge that a card shows. A free event has none of its own, because its price line says so. */
export function getSignal({
  eventSignal,
  urgencySignals,
}: Pick<DiscoveryEvent, 'eventSignal' | 'urgencySignals'>): BadgeType | null {
  // The check against undefined lets `canceled`, which is 0, reach its badge.
  if (eventSignal !== undefined && eventSignal !== EventSignal.free) return SIGNAL_BADGES[eventSignal];
  const category = urgencySignals?.categories[0];
  // A category without a badge ends the search with null, so the messages are not tried.
  if (category !== undefined) return CATEGORY_BADGES.get(category) ?? null;
  return MESSAGE_BADGES.get(urgencySignals?.messages[0] ?? '') ?? null;
}

/**
 * Has no entry for `free`, which is ruled out before the lookup. Any other new signal needs a
 * badge here for the lookup to type-check.
 */
const SIGNAL_BADGES = {
  [EventSignal.canceled]: 'canceled',
  [EventSignal.postponed]: 'postponed',
  [EventSignal.unavailable]: 'unavailable',
  [EventSignal.notYetOnSale]: 'not_yet_on_sale',
  [EventSignal.salesEnded]: 'sales_ended',
  [EventSignal.soldOut]: 'sold_out',
} as const;

/**
 * Both spellings of a key lead to the same badge, here and in the message table.
 */
const CATEGORY_BADGES = new Map<string, BadgeType>([
  ['early_bird', 'early_bird'],
  ['earlyBird', 'early_bird'],
  ['popular', 'popular'],
  ['new', 'new'],
]);

const MESSAGE_BADGES = new Map<string, BadgeType>([
  ['few_tickets', 'few_tickets'],
  ['fewTickets', 'few_tickets'],
  ['sales_end_soon', 'sales_end_soon'],
  ['salesEndSoon', 'sales_end_soon'],
  ['going_fast', 'going_fast'],
  ['goingFast', 'going_fast'],
]);
