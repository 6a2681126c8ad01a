import { asBoolean, asNumber, asRecord, asText } from 'attendee-common';
import type { RefundDetails, RefundInfo } from '../../refundRecords';
import { withoutAbsent } from '../withoutAbsent';

/** Leaves out each field that has the wrong type. */
export function readStoredRequest(value: unknown): RefundDetails | undefined {
  const stored = asRecord<RefundDetails>(value);
  if (!stored) return undefined;
  const payment = asRecord<RefundDetails['payment']>(stored.payment);
  return withoutAbsent({
    id: asId(stored.id),
    order: asText(stored.order),
    request: asId(stored.request),
    total: asNumber(stored.total),
    number: asNumber(stored.number),
    status: asText(stored.status),
    reason: asText(stored.reason),
    message: asText(stored.message),
    payment: payment && withoutAbsent({ name: asText(payment.name), email: asText(payment.email) }),
    method: asText(stored.method),
    processedDate: asText(stored.processedDate),
    displaySummary: asBoolean(stored.displaySummary),
    summary: isSummary(stored.summary) ? stored.summary : undefined,
  });
}

const asId = (value: unknown) => asText(value) ?? asNumber(value);

/** All or nothing: a part of the amounts would be misleading. */
function isSummary(value: unknown): value is RefundInfo {
  const summary = asRecord<RefundInfo>(value);
  const types = asRecord(summary?.types);
  if (!types || !Object.values(types).every(isTicketType)) return false;
  return areTexts(summary?.subtotal, summary?.fee, summary?.total);
}

function isTicketType(value: unknown) {
  const type = asRecord<RefundInfo['types'][string]>(value);
  return areTexts(type?.name, type?.total) && asNumber(type?.number) !== undefined;
}

const areTexts = (...values: unknown[]) => values.every(value => asText(value) !== undefined);
