import { ServiceError } from './ServiceError';

/** One page of a list, with the pagination record that leads to the next. */
export function takePage<Item>(items: Item[], continuation: unknown, pageSize: number) {
  const first = continuation === undefined ? 0 : Number(/^from-(\d+)$/.exec(String(continuation))?.[1]);
  if (Number.isNaN(first)) throw new ServiceError(400, 'This continuation is not known');
  const next = first + pageSize;
  const hasMore = next < items.length;
  return {
    page: items.slice(first, next),
    pagination: {
      object_count: items.length,
      has_more_items: hasMore,
      ...(hasMore && { continuation: `from-${next}` }),
    },
  };
}
