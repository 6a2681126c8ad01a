import { beginRequest, type NetworkTraceLabel } from '../telemetry/traces';

/** What the flow loads is fetched once per screen and dropped with it. After a failure, the user retries. */
export const ONCE_PER_SCREEN = {
  gcTime: 0,
  retry: false,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
} as const;

/**
 * Runs a request inside its network trace. The clients resolve to their failures, while the query cache expects a
 * rejection: a result without the expected field is thrown.
 */
export async function tracedRequest<Result extends object, Field extends string>(
  label: NetworkTraceLabel,
  expectedField: Field,
  request: () => Promise<Result>,
): Promise<Extract<Result, Record<Field, unknown>>> {
  const trace = beginRequest({ label });
  const result = await request();
  if (!(expectedField in result)) {
    trace.failed();
    throw result;
  }
  trace.succeeded();
  return result as Extract<Result, Record<Field, unknown>>;
}
