import { t } from 'attendee-common';
import type { TicketPrice } from './DestinationEvent';
import type { DiscoveryEvent } from './DiscoveryEvent';

export function getPrice(event: Pick<DiscoveryEvent, 'isFree' | 'ticket_availability'>): string | undefined {
  if (event.isFree) return t('Free');
  const price = event.ticket_availability?.minimum_ticket_price;
  return price && formattedTicketPrice(price);
}

/** Not `formatMoney`: the destination API sends hundredths even for currencies without decimals. */
export function formattedTicketPrice({ currency, value }: TicketPrice): string | undefined {
  const sign = currency && currencySign(currency);
  if (!sign || value === undefined) return undefined;
  const amount = value / 100;
  const price = sign + amount.toFixed(Number.isInteger(amount) ? 0 : 2);
  return t('From {price}', { price, _context: 'Event price' });
}

/** Creating a number format is slow on phones, and every card needs a sign. */
const signs = new Map<string, string | undefined>();

function currencySign(currency: string): string | undefined {
  if (!signs.has(currency)) signs.set(currency, lookUpSign(currency));
  return signs.get(currency);
}

function lookUpSign(currency: string): string | undefined {
  try {
    return new Intl.NumberFormat('en-US', { style: 'currency', currency }).format(0).replace(/[\d.,\s]/g, '');
  } catch {
    // A malformed currency code costs the card its price line, not the list its cards.
    return undefined;
  }
}
