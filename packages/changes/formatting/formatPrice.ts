import { formatMajorUnits } from 'attendee-common';

/** Formats an amount in major units, such as "12.50". */
export function formatPrice(amount: string | number, currency: string): string {
  const value = toNumber(amount);
  return Number.isFinite(value) ? formatMajorUnits(value, currency) : 'Sorry! Pricing unavailable';
}

/** What a change costs on top, such as "+$12.50". A credit keeps its own sign. */
export const formatAmountOwed = (amount: string, currency: string) =>
  (toNumber(amount) >= 0 ? '+' : '') + formatPrice(amount, currency);

/** Also for currencies that don't have two decimals: "0.00", "0" or "0.000". */
export const isZero = (amount: string) => toNumber(amount) === 0;

const toNumber = (amount: string | number) => (String(amount).trim() === '' ? Number.NaN : Number(amount));
