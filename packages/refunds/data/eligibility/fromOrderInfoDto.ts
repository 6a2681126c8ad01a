import { asList, asNumber, asRecord, asText, asTextOrDigits, required } from 'attendee-common';
import type { OrderInfo, RefundCost, RefundItem } from '../../refundRecords';
import { formatCurrency } from '../formatCurrency';

/**
 * Throws if an item can't be read. An order gets one request only, so leaving the item out would cost the user its
 * refund; after a failure they get the form that covers the whole order.
 */
export function fromOrderInfoDto(value: unknown, isFlagOn: boolean): OrderInfo {
  const order = asRecord(value);
  const items = required(asList(order?.items, fromStatusItemDto), 'items');
  const displaySummary = order?.displaySummary === true;
  return {
    id: required(asTextOrDigits(order?.id), 'id'),
    displaySummary,
    eligible: isFlagOn && order?.isLos !== true && displaySummary && items.length > 0,
    items,
  };
}

export function fromStatusItemDto(value: unknown): RefundItem {
  const item = asRecord(value);
  return {
    id: required(asTextOrDigits(item?.attendeeId), 'attendeeId'),
    class: required(asTextOrDigits(item?.ticketClassId), 'ticketClassId'),
    name: asText(item?.ticketName) ?? '',
    attendeeName: asText(item?.attendeeName) ?? '',
    costs: {
      basePrice: fromStatusCostDto(item?.tentativeRefundableAmount),
      quorviaFee: fromStatusCostDto(item?.totalFees),
    },
  };
}

export function fromStatusCostDto(value: unknown): RefundCost {
  const money = asRecord(value);
  const amount = required(asNumber(money?.amount), 'amount');
  const currency = required(asText(money?.currency), 'currency');
  const precision = Math.max(0, Math.trunc(asNumber(money?.currencyPrecision) ?? 0));
  return {
    display: formatCurrency(amount, currency),
    currency,
    value: amount,
    major_value: (amount / 10 ** precision).toFixed(precision),
  };
}
