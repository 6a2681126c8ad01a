import { RequestError } from './RequestError';

interface JsonRequest {
  /** GET, or POST when there is a body. */
  method?: string;
  /** The bearer token. An empty one, as the host gives for a guest, is not sent. */
  token?: string | null;
  headers?: Record<string, string>;
  body?: unknown;
  signal?: AbortSignal;
  timeoutMs?: number;
}

/** Asks a service directly. Every status but a success fails with a `RequestError`; running out of time is a 408. */
export async function fetchJson<Answer = unknown>(
  address: string,
  request: JsonRequest = {},
): Promise<Answer> {
  const { method = request.body === undefined ? 'GET' : 'POST', signal, timeoutMs } = request;
  const deadline = startDeadline(signal, timeoutMs);
  try {
    const response = await fetch(address, {
      method,
      headers: headersOf(request),
      body: request.body === undefined ? undefined : JSON.stringify(request.body),
      // The token says who asks; a cookie could still speak for somebody else.
      credentials: 'omit',
      signal: deadline.signal,
    });
    const text = await response.text();
    if (response.ok) return (text === '' ? undefined : JSON.parse(text)) as Answer;
    throw new RequestError(response.status, `The service answered ${response.status}`, decoded(text));
  } catch (error) {
    throw deadline.passed() ? new RequestError(408, 'The service took too long to answer') : error;
  } finally {
    deadline.end();
  }
}

function headersOf({ token, headers, body }: JsonRequest): Record<string, string> {
  return {
    Accept: 'application/json',
    ...(body === undefined ? {} : { 'Content-Type': 'application/json' }),
    ...(token ? { Authorization: `Bearer ${token}` } : {}),
    ...headers,
  };
}

/** The phone's engine has neither `AbortSignal.timeout` nor `AbortSignal.any`. */
function startDeadline(outer: AbortSignal | undefined, timeoutMs: number | undefined) {
  const controller = new AbortController();
  const abort = () => controller.abort();
  let passed = false;
  const timer =
    timeoutMs === undefined
      ? undefined
      : setTimeout(() => {
          passed = true;
          abort();
        }, timeoutMs);
  if (outer?.aborted) abort();
  outer?.addEventListener('abort', abort);
  return {
    signal: controller.signal,
    passed: () => passed,
    end() {
      clearTimeout(timer);
      outer?.removeEventListener('abort', abort);
    },
  };
}

function decoded(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
