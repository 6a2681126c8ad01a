import { asRecord, RequestError } from 'attendee-common';
import {
  abandonTraceForNetwork,
  logAction,
  startTraceForNetwork,
  stopTraceForNetwork,
} from '../../telemetry/diagnostics';
import { getErrorMessage } from '../../telemetry/getErrorMessage';

interface Diagnostics {
  label: string;
  successAction: string;
  errorAction: string;
}

/** Traces a request that the feed can do without. Any failure is logged and gives an empty list. */
export async function fetchOptionalList<Item>(
  { label, successAction, errorAction }: Diagnostics,
  request: () => Promise<Item[]>,
): Promise<Item[]> {
  startTraceForNetwork(label);
  try {
    const items = await request();
    stopTraceForNetwork(label);
    logAction(successAction);
    return items;
  } catch (error) {
    const refusal = readRefusal(error);
    // A refusal is a complete round trip, so its time counts.
    if (refusal) stopTraceForNetwork(label);
    else abandonTraceForNetwork(label);
    logAction(errorAction, refusal ?? { message: getErrorMessage(error) });
    return [];
  }
}

/** An error status of a direct request, with a JSON body. */
function readRefusal(error: unknown) {
  if (!(error instanceof RequestError) || !error.raw) return undefined;
  const body = asRecord(error.body);
  return body && { status: error.status, message: body.message };
}
