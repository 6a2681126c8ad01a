/*
 * Requests ads, one list at a time or for several buckets together. A failure is logged and
 * becomes an empty list, so the events around the ads are never lost with them.
 */
import { platformApi, required } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvents } from '../../events/model/readDestinationEvent';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { withoutPrivateFields } from '../../telemetry/withoutPrivateFields';
import type { PromotedRequestBody } from './getPromotedRequestBody';

const PATH = 'promoted/events/';

/** Never rejects: a list does without its ads. */
export async function fetchPromoted(body: PromotedRequestBody): Promise<DestinationEvent[]> {
  try {
    const response = await platformApi.post(PATH, { ...body, app_rebrand: true }, { isRead: true });
    return required(readDestinationEvents(response), 'promoted events');
  } catch (error) {
    // The log gets the body without its private fields.
    logAction(getErrorLogAction(LogActions.PROMOTED_EVENTS), {
      error,
      url: PATH,
      body: withoutPrivateFields(body),
    });
    return [];
  }
}

/** Starts all requests at once. */
export async function fetchBulkPromoted(
  bodies: Record<string, PromotedRequestBody>,
): Promise<Record<string, DestinationEvent[]>> {
  // `map` calls every function before the first answer is awaited. `fetchPromoted` catches its
  // failures, so one failing bucket ends up with an empty list under its key and the others keep
  // their ads.
  const requests = Object.entries(bodies).map(
    async ([key, body]) => [key, await fetchPromoted(body)] as const,
  );
  return Object.fromEntries(await Promise.all(requests));
}
