/*
 * Turns the transfer inventory into what the screens need: a lookup by id, rows with a price text,
 * and the separate costs of one ticket. Amounts arrive as texts, so zero, empty and unreadable
 * ones are told apart before anything is formatted.
 */
import { asTextOrDigits } from 'attendee-common';
import type { OrderItemViewProps } from '../choices/OrderItemView';
import type { TransferInventoryResponse, TransferTicket } from '../data/transfers/transferRecords';
import { formatAmountOwed, formatPrice, isZero } from '../formatting/formatPrice';
import type { CostKey, TransferCostSummary } from '../review/TransferCostSummary';

export const toItemMap = ({ tickets }: TransferInventoryResponse): Record<string, TransferTicket> =>
  Object.fromEntries(tickets.map(ticket => [ticket.id, ticket]));

/** The ticket types on offer, keyed by id. */
export function toOrderItemViews(
  tickets: TransferTicket[],
  currency: string,
  noCostText: string,
): Record<string, OrderItemViewProps> {
  const toRow = ({ id, ticket_type, amount_owed }: TransferTicket): OrderItemViewProps => ({
    id,
    icon: 'ticket',
    designation: ticket_type,
    cost: isZero(amount_owed) ? noCostText : formatAmountOwed(amount_owed, currency),
  });
  const offered = tickets.filter(ticket => !ticket.is_reserved_seating);
  // Whole-number ids come out ascending when the object is listed, whatever the order of the
  // response.
  return Object.fromEntries(offered.map(ticket => [ticket.id, toRow(ticket)]));
}

/**
 * False for zero and for a credit, and also for an empty or unreadable amount, since neither 0 nor
 * NaN is above 0.
 */
export const isMoreExpensive = (ticket: TransferTicket) => Number(ticket.amount_owed) > 0;

export function toCost(ticket: TransferTicket, currency: string): TransferCostSummary['costs'] {
  // A missing price difference becomes the empty text, which the loop below skips.
  const amounts: [CostKey, string][] = [
    ['price_difference', asTextOrDigits(ticket.price_difference) ?? ''],
    ['fees', ticket.qv_fee],
    ['shipping', ticket.shipping],
    ['tax', ticket.tax],
  ];
  const costs: TransferCostSummary['costs'] = {};
  for (const [key, amount] of amounts) {
    const value = Number.parseFloat(amount);
    // isZero is false for an empty text, so the NaN check is needed to skip it. For "1.2" in USD
    // the entry gets the value 1.2, the display "$1.20" and the major value "1.20".
    if (isZero(amount) || Number.isNaN(value)) continue;
    costs[key] = { display: formatPrice(amount, currency), currency, value, major_value: value.toFixed(2) };
  }
  return costs;
}
