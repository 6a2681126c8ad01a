import { accountQueryClient, asNumber, asRecord, asText, whileSameAccount } from 'attendee-common';
import type { Failure } from '../data/refundService/handleError';
import { confirmRequest, findRequest, type RefundRequestBody } from '../data/refundService/refundService';
import { submissionKey } from '../data/useIsSubmittingRefund';
import { abandonConfirmRefund, startConfirmRefund, stopConfirmRefund } from '../telemetry/traces';

/** The service's list of refusals, a failure with a message, or an empty record for any other response. */
type SubmissionError = unknown[] | Failure | Record<string, never>;

type Outcome = { id: string | number } | Unsent;

interface Unsent {
  error: SubmissionError;
  /** There was no response, and the order couldn't say more. */
  mayHaveGoneThrough?: boolean;
}

/**
 * Only a response that names the new request counts as success. Where none arrives, the order tells whether it has
 * the request; it is asked once more before the request is sent again.
 */
export async function submitRefundRequest(body: RefundRequestBody): Promise<Outcome> {
  const earlier = unansweredSubmission(body.orderId);
  const found = earlier && (await lookUp(body.orderId, earlier));
  if (found) return found;

  const outcome = await send(body);
  return isUnanswered(outcome) ? ((await lookUp(body.orderId, outcome)) ?? outcome) : outcome;
}

async function send(body: RefundRequestBody): Promise<Outcome> {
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
  const { message, mayHaveGoneThrough, legacyRefundRequestId } = asRecord(result) ?? {};
  if (message !== undefined && message !== null) {
    const error = { message: asText(message) ?? JSON.stringify(message) };
    return { error, mayHaveGoneThrough: mayHaveGoneThrough === true };
  }
  const id = asText(legacyRefundRequestId) || asNumber(legacyRefundRequestId);
  return id === undefined ? { error: {} } : { id };
}

/** Nothing if the order has no request; the outcome as it was if the order can't be loaded. */
async function lookUp(order: string, unanswered: Unsent): Promise<Outcome | undefined> {
  try {
    const id = await findRequest(order);
    return id === undefined ? undefined : { id };
  } catch {
    return unanswered;
  }
}

/** Also of a review that the user has left since. */
const unansweredSubmission = (order: string) =>
  accountQueryClient
    .getMutationCache()
    .findAll({ mutationKey: submissionKey(order) })
    .map(({ state }) => state.data as Outcome | undefined)
    .find(isUnanswered);

const isUnanswered = (outcome: Outcome | undefined): outcome is Unsent =>
  outcome !== undefined && 'error' in outcome && outcome.mayHaveGoneThrough === true;
