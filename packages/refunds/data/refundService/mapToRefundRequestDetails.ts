/*
 * Converts the raw response for a refund request into the record the screens use, with amounts
 * formatted as text. The ticket types are read first, because both the ticket count and the
 * summary depend on them. If one type is unreadable, the count and the summary are absent while
 * the other fields survive.
 */
import { asBoolean, asNumber, asRecord, asText, asTextOrDigits } from 'attendee-common';
import type { RefundDetails, RefundInfo } from '../../refundRecords';
import { formatCurrency } from '../formatCurrency';
import { toRefundRequestStatusFromMyTickets } from '../RefundRequestStatus';

/** Whatever the response lacks, or holds in an unreadable form, comes out absent. */
export function mapToRefundRequestDetails(value: unknown): RefundDetails {
  const response = asRecord(value);
  // A numeric request id stays a number: 9 is not turned into "9". The same value fills both id
  // and request.
  const request = asText(response?.request) ?? asNumber(response?.request);
  const name = asText(response?.payment);
  const email = asText(response?.email);
  const types = readTypes(asRecord(response?.summary)?.types);
  return {
    id: request,
    order: asTextOrDigits(response?.order),
    request,
    total: asNumber(response?.total),
    number: types?.reduce((sum, { number }) => sum + number, 0),
    status: toRefundRequestStatusFromMyTickets(response?.status),
    reason: asText(response?.reason),
    message: asText(response?.message),
    payment: name && email ? { name, email } : undefined,
    displaySummary: asBoolean(response?.displaySummary),
    summary: types && formatSummary(response?.summary, types),
  };
}

/**
 * Here total is still a plain amount; formatting replaces it with text later.
 */
interface TicketType {
  key: string;
  name: string;
  number: number;
  total: number;
}

/** All or nothing: a sum over some of the types would be wrong. */
function readTypes(value: unknown): TicketType[] | undefined {
  const record = asRecord(value);
  const types = record && Object.entries(record).map(([key, type]) => readType(key, type));
  // An empty record passes and gives an empty list, so the count is 0; a missing record gives
  // undefined, so the count is absent.
  return types?.every(type => type !== undefined) ? types : undefined;
}

function readType(key: string, value: unknown): TicketType | undefined {
  const type = asRecord<TicketType>(value);
  const number = asNumber(type?.number);
  const total = asNumber(type?.total);
  // The comparison is with undefined because 0 is a valid count or amount.
  if (number === undefined || total === undefined) return undefined;
  return { key, name: asText(type?.name) ?? '', number, total };
}

function formatSummary(value: unknown, types: TicketType[]): RefundInfo | undefined {
  const summary = asRecord(value);
  const currency = asText(summary?.currency);
  const [subtotal, fee, total] = [summary?.subtotal, summary?.fee, summary?.total].map(asNumber);
  // One missing amount drops the whole summary, but a fee of 0 is kept and shown, as ¥0 for JPY.
  if (!currency || subtotal === undefined || fee === undefined || total === undefined) return undefined;

  // Amounts are in minor units of the summary's one currency, which applies to each type as well.
  const format = (amount: number) => formatCurrency(amount, currency);
  return {
    types: Object.fromEntries(types.map(({ key, ...type }) => [key, { ...type, total: format(type.total) }])),
    subtotal: format(subtotal),
    fee: format(fee),
    total: format(total),
  };
}
