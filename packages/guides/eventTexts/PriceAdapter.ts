/*
 * Writes the price line of an event, from an amount in hundredths.
 */
import { currencySign, type ScreenText } from 'attendee-common';
import type { GuideEvent } from '../data/model/Guide';

/**
 * The free flag wins over an amount. An amount of zero without that flag counts as unknown, not as
 * free.
 */
export function PriceAdapter(t: ScreenText, pricing?: GuideEvent['ticketPricing']): string {
  if (pricing?.isFree) return t('Free', { _context: 'The event is free' });
  if (!pricing?.minPriceAmount) {
    return t('See event for price', { _comment: 'The user should open the event to see its price' });
  }
  const price = currencySign(pricing.currencyCode) + formatValue(pricing.minPriceAmount);
  return t('From {price}', { price, _context: 'The starting price of the event' });
}

/**
 * 52 gives "0.52" and 123400 gives "1234.00", without a thousands separator.
 */
const formatValue = (hundredths: number) => (hundredths / 100).toFixed(2);
