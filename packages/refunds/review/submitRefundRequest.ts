import { asNumber, asRecord, asText, whileSameAccount } from 'attendee-common';
import type { Failure } from '../data/refundService/handleError';
import { confirmRequest, type RefundRequestBody } from '../data/refundService/refundService';
import { abandonConfirmRefund, startConfirmRefund, stopConfirmRefund } from '../telemetry/traces';

/** The service's list of refusals, a failure with a message, or an empty record for any other response. */
type SubmissionError = unknown[] | Failure | Record<string, never>;

type Outcome = { id: string | number } | { error: SubmissionError };

/** Only a response that names the new request counts as success. */
export async function submitRefundRequest(body: RefundRequestBody): Promise<Outcome> {
  startConfirmRefund();
  const message = body.message?.trim() ? body.message : 'No message';
  // A response for a user who has signed out since is dropped.
  const result = await whileSameAccount(confirmRequest({ ...body, message })).catch(() => undefined);
  const outcome = judge(result);
  if ('id' in outcome) stopConfirmRefund();
  else abandonConfirmRefund();
  return outcome;
}

function judge(result: unknown): Outcome {
  if (Array.isArray(result) && result.length > 0) return { error: result };
  const { message, legacyRefundRequestId } = asRecord(result) ?? {};
  if (message !== undefined && message !== null)
    return { error: { message: asText(message) ?? JSON.stringify(message) } };
  const id = asText(legacyRefundRequestId) || asNumber(legacyRefundRequestId);
  return id === undefined ? { error: {} } : { id };
}
