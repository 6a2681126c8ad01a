import { isRecord } from '../hostedFlows/isRecord';

/** One refund request of an order, as the host hands it on. */
export interface LegacyRefundRequest {
  id: string;
  status: string;
  reason: string;
  message: string;
  fromName: string;
  /** Of the organizer, who declined. */
  last_reason: string;
  last_message: string;
}

/** Anybody can write a link: nothing unless it brings a record, and of that only what can be shown. */
export function readRefundRequest(json: string | undefined): LegacyRefundRequest | undefined {
  const record = parse(json);
  if (!isRecord(record)) return undefined;
  const text = (name: keyof LegacyRefundRequest) => {
    const value = record[name];
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  };
  return {
    id: text('id'),
    status: text('status'),
    reason: text('reason'),
    message: text('message'),
    fromName: text('fromName'),
    last_reason: text('last_reason'),
    last_message: text('last_message'),
  };
}

function parse(json: string | undefined): unknown {
  try {
    return JSON.parse(json ?? '');
  } catch {
    return undefined;
  }
}
