import { formatMajorUnits } from 'attendee-common';

/** Formats an amount in major units, such as "12.50". */
export function formatPrice(amount: string | number, currency: string): string {
  const value = String(amount).trim() === '' ? Number.NaN : Number(amount);
  return Number.isFinite(value) ? formatMajorUnits(value, currency) : 'Sorry! Pricing unavailable';
}
