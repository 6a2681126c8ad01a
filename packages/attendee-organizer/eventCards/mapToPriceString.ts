/*
 * Turns ticket availability into the price line of a card, where free comes before any price.
 */
import { currencySign, type ScreenText } from 'attendee-common';
import type { TicketAvailability } from '../data/events/TicketAvailability';

export function mapToPriceString(t: ScreenText, availability: TicketAvailability | undefined): string {
  if (availability?.isFree) return t('Free');
  const price = availability?.minimumPrice;
  if (!price) return t('See event for price');
  const amount = price.value / 100;
  // Whole amounts drop the decimals: 2500 gives 25, while 2550 gives 25.5 and is written 25.50.
  const currencyWithUnit = currencySign(price.currency) + amount.toFixed(Number.isInteger(amount) ? 0 : 2);
  return t('From {currencyWithUnit}', { currencyWithUnit });
}
