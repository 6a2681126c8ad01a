/*
 * Looks up the refund reasons under the key `reasons` and traces each request from its start to
 * its outcome.
 */
import { isFailure } from '../data/refundService/handleError';
import { getRefundReasons } from '../data/refundService/refundService';
import { useLookup } from '../data/useLookup';
import type { Reason } from '../refundRecords';
import { abandonGetReasons, startGetReasons, stopGetReasons } from '../telemetry/traces';

export const useGetReasons = () => useLookup<{ reasons: Reason[] }>(['reasons'], tracedReasons);

async function tracedReasons() {
  startGetReasons();
  const result = await getRefundReasons();
  // A failure comes back as a value, so it has to be told apart here to abandon the trace; the
  // caller gets it unchanged.
  if (isFailure(result)) abandonGetReasons();
  else stopGetReasons();
  return result;
}
