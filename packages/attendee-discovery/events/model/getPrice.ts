/*
 * Gives the price line of an event: "Free", the lowest ticket price, or nothing if neither is
 * known.
 */
import { currencySymbol, t } from 'attendee-common';
import type { TicketPrice } from './DestinationEvent';
import type { DiscoveryEvent } from './DiscoveryEvent';

export function getPrice(event: Pick<DiscoveryEvent, 'isFree' | 'ticket_availability'>): string | undefined {
  if (event.isFree) return t('Free');
  const price = event.ticket_availability?.minimum_ticket_price;
  return price && formattedTicketPrice(price);
}

/** Not `formatMoney`: the destination API sends hundredths even for currencies without decimals. */
export function formattedTicketPrice({ currency, value }: TicketPrice): string | undefined {
  const sign = currency && currencySymbol(currency);
  // Compares with undefined so that a value of 0 still gets a label.
  if (!sign || value === undefined) return undefined;
  const amount = value / 100;
  // Whole amounts lose their decimals: 2500 becomes 25, while 2550 becomes 25.50.
  const price = sign + amount.toFixed(Number.isInteger(amount) ? 0 : 2);
  return t('From {price}', { price, _context: 'Event price' });
}
