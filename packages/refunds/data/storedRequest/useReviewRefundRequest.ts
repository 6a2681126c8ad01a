import { useSession } from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RefundDetails } from '../../refundRecords';
import { getRefundDetails, type OrderRefundDetails, updateRefundRequestDetails } from './refundRequestStore';

type RefundRequestQuery = { type: 'id'; value: string } | { type: 'full'; value: OrderRefundDetails };

export const refundRequestById = (order: string): RefundRequestQuery => ({ type: 'id', value: order });

export const refundRequestFull = (details: OrderRefundDetails): RefundRequestQuery => ({
  type: 'full',
  value: details,
});

/** The stored request of an order, after merging in what a "full" query brings. Queries are compared by content. */
export function useReviewRefundRequest(
  query: RefundRequestQuery,
  enabled: boolean,
): RefundDetails | undefined {
  const session = useSession();
  const [found, setFound] = useState<{ session: typeof session; details: RefundDetails }>();
  const content = JSON.stringify(query);
  const load = useEffectEvent(() => runQuery(query));

  // biome-ignore lint/correctness/useExhaustiveDependencies: `content` stands for the query, which callers rebuild on every render
  useEffect(() => {
    if (!enabled) return undefined;
    let isSuperseded = false;
    load().then(details => {
      if (details && !isSuperseded) setFound({ session, details });
    });
    return () => {
      isSuperseded = true;
    };
  }, [content, enabled, session]);

  return found?.session === session ? found.details : undefined;
}

async function runQuery(query: RefundRequestQuery) {
  if (query.type === 'id') return getRefundDetails(query.value);
  // It rejects when the user has changed, and nothing of theirs is shown then.
  if (query.type === 'full') return updateRefundRequestDetails(query.value).catch(() => undefined);
  return undefined;
}
