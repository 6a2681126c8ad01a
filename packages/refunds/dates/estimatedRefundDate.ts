import { readDate } from 'attendee-common';
import { formatDate } from './formatDate';

const TEN_DAYS = 10 * 24 * 60 * 60 * 1000;
const DATE_ONLY = /^\d{4}-\d{2}-\d{2}$/;

/** The day by which the money should have arrived, or undefined without a readable processing date. */
export function estimatedRefundDate(processedDate: string): string | undefined {
  const processed = readDate(DATE_ONLY.test(processedDate) ? `${processedDate}T00:00:00Z` : processedDate);
  return processed && formatDate(new Date(processed.getTime() + TEN_DAYS));
}
