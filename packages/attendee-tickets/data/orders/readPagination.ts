import { asRecord, asText } from 'attendee-common';
import type { OrderPagination } from './orderTypes';

/** Nothing unless it says whether more pages follow. Further fields are passed on. */
export function readPagination(value: unknown): OrderPagination | undefined {
  const pagination = asRecord<OrderPagination>(value);
  if (typeof pagination?.has_more_items !== 'boolean') return undefined;
  const { has_more_items, continuation } = pagination;
  return { ...pagination, has_more_items, continuation: asText(continuation) };
}
