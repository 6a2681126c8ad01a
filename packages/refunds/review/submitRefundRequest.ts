import { accountQueryClient, asNumber, asRecord, asText, whileSameAccount } from 'attendee-common';
import type { Failure } from '../data/refundService/handleError';
import { confirmRequest, findRequest, type RefundRequestBody } from '../data/refundService/refundService';
import { submissionKey } from '../data/useIsSubmittingRefund';
import { hasRequestedRefund } from '../data/useRequestedRefund';
import { abandonConfirmRefund, startConfirmRefund, stopConfirmRefund } from '../telemetry/traces';

/** The service's list of refusals, a failure with a message, or an empty record for any other response. */
type SubmissionError = unknown[] | Failure | Record<string, never>;

type Outcome = { id: string | number } | Unsent;

interface Unsent {
  error: SubmissionError;
  /**
   * - `mayHaveGoneThrough`: the service didn't refuse, and the order shows no request, or can't be loaded.
   * - `alreadyRequested`: the order has a request already, for other tickets or from before.
   */
  notice?: 'mayHaveGoneThrough' | 'alreadyRequested';
}

/**
 * An order takes one request. The ticket may have shown an old copy of it, and a submission from before a restart is
 * forgotten, so the order is asked first. The service can fail after it has taken the request, so the order is asked
 * again unless the response names the new request or is a refusal.
 */
export async function submitRefundRequest(body: RefundRequestBody): Promise<Outcome> {
  if (hasRequestedRefund(body.orderId)) return ALREADY_REQUESTED;

  const uncertain = uncertainSubmissions(body.orderId);
  const isForSameTickets = uncertain.every(earlier => ticketsOf(earlier.body) === ticketsOf(body));

  const before = await lookUp(body.orderId);
  if (before?.id !== undefined)
    return uncertain[0] && isForSameTickets ? { id: before.id } : ALREADY_REQUESTED;
  if (!before && uncertain[0]) return uncertain[0].outcome;

  const outcome = await send(body);
  // The service also refuses because it has taken an earlier submission.
  const isRefusal = !isUncertain(outcome) && !uncertain[0];
  if ('id' in outcome || isRefusal) return outcome;
  const after = await lookUp(body.orderId);
  if (after?.id === undefined) return { ...outcome, notice: 'mayHaveGoneThrough' };
  return isForSameTickets ? { id: after.id } : ALREADY_REQUESTED;
}

const ALREADY_REQUESTED: Unsent = { error: {}, notice: 'alreadyRequested' };

/** The request of the order, if it has one. Undefined if the order can't be loaded. */
const lookUp = (order: string) =>
  // Rejects after a change of user, so that nothing is sent in the next one's name.
  whileSameAccount(
    findRequest(order).then(
      id => ({ id }),
      () => undefined,
    ),
  );

async function send(body: RefundRequestBody): Promise<Outcome> {
  startConfirmRefund();
  const message = body.message?.trim() ? body.message : 'No message';
  let outcome: Outcome | undefined;
  try {
    // Rejects after a change of user, so that the order isn't asked for in the next one's name.
    outcome = judge(await whileSameAccount(confirmRequest({ ...body, message })));
    return outcome;
  } finally {
    if (outcome && 'id' in outcome) stopConfirmRefund();
    else abandonConfirmRefund();
  }
}

function judge(result: unknown): Outcome {
  if (Array.isArray(result) && result.length > 0) return { error: result };
  const { message, mayHaveGoneThrough, legacyRefundRequestId } = asRecord(result) ?? {};
  if (message !== undefined && message !== null) {
    const error = { message: asText(message) ?? JSON.stringify(message) };
    return { error, notice: mayHaveGoneThrough === true ? 'mayHaveGoneThrough' : undefined };
  }
  const id = asText(legacyRefundRequestId) || asNumber(legacyRefundRequestId);
  return id === undefined ? { error: {}, notice: 'mayHaveGoneThrough' } : { id };
}

const ticketsOf = ({ items }: RefundRequestBody) =>
  items
    .map(({ attendeeId }) => attendeeId)
    .sort()
    .join();

interface Submission {
  body: RefundRequestBody;
  outcome: Unsent;
}

/** Also those of a review that the user has left since. */
const uncertainSubmissions = (order: string): Submission[] =>
  accountQueryClient
    .getMutationCache()
    .findAll({ mutationKey: submissionKey(order) })
    .flatMap(({ state }) => {
      const outcome = state.data as Outcome | undefined;
      return isUncertain(outcome) ? [{ body: state.variables as RefundRequestBody, outcome }] : [];
    });

const isUncertain = (outcome: Outcome | undefined): outcome is Unsent =>
  outcome !== undefined && 'error' in outcome && outcome.notice === 'mayHaveGoneThrough';
