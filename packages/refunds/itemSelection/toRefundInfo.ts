import { formatCurrency } from '../data/formatCurrency';
import type { RefundInfo, RefundItem } from '../refundRecords';

/** What the selected items come to. */
export function toRefundInfo(items: readonly RefundItem[], selectedIds: ReadonlySet<string>): RefundInfo {
  const currency = items[0]?.costs.basePrice.currency ?? '';
  const selected = items.filter(({ id }) => selectedIds.has(id));
  const subtotal = sumOf(selected, 'basePrice');
  const fee = sumOf(selected, 'quorviaFee');
  return {
    types: typesOf(selected),
    subtotal: formatCurrency(subtotal, currency),
    fee: fee === 0 ? '' : formatCurrency(fee, currency),
    total: formatCurrency(subtotal + fee, currency),
  };
}

function typesOf(items: readonly RefundItem[]): RefundInfo['types'] {
  const types = new Map<string, RefundInfo['types'][string]>();
  for (const first of items) {
    if (types.has(first.class)) continue;
    const group = items.filter(item => item.class === first.class);
    const total = formatCurrency(sumOf(group, 'basePrice'), first.costs.basePrice.currency);
    types.set(first.class, { name: first.name, number: group.length, total });
  }
  return Object.fromEntries(types);
}

const sumOf = (items: readonly RefundItem[], cost: keyof RefundItem['costs']) =>
  items.reduce((sum, { costs }) => sum + costs[cost].value, 0);
