import { abortInTime } from '../timeLimits/withTimeLimit';
import { withQuery } from './encodeQuery';
import { RequestError } from './RequestError';
import { type ReadOptions, sendRead } from './sendRead';
import { tellOffline } from './tellOffline';

/** As a bearer token in `Authorization`, as the last query parameter "token", or both ways. */
export type TokenPlacement = 'header' | 'query' | 'both';

export interface JsonRequest extends ReadOptions {
  /** Defaults to GET, or to POST when there is a body. */
  method?: string;
  /** A missing or empty token is not sent. */
  token?: string | null;
  /** Defaults to "header". */
  tokenIn?: TokenPlacement;
  /** A key that the caller has put into the URL. Like the token, it is kept out of errors. */
  secret?: string;
  headers?: Record<string, string>;
  body?: unknown;
  /** For a write. */
  timeoutMs?: number;
  /** Returns a body whose content type is not JSON as text. By default every body must be JSON. */
  acceptsText?: boolean;
  /**
   * It changes nothing, so it may be sent again. True by default for a GET; say so for a search or a poll that is sent by
   * another method.
   */
  isRead?: boolean;
}

/**
 * Sends a request without the host and returns the parsed body, or undefined for an empty one.
 * A status outside 2xx rejects with a `RequestError`, no response in time with a `TimeoutError`.
 */
export const fetchJson = <Result = unknown>(url: string, request: JsonRequest = {}): Promise<Result> =>
  sendInTime(request, signal => sendJson<Result>(url, request, signal));

/** Sends within the time limit, and only a read more than once. */
export function sendInTime<Result>(
  request: JsonRequest,
  send: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const { isRead = methodOf(request) === 'GET' } = request;
  return isRead ? sendRead(send, request) : abortInTime(send, request);
}

/** `fetchJson` without its time limit. */
export async function sendJson<Result>(
  url: string,
  request: JsonRequest,
  signal: AbortSignal,
): Promise<Result> {
  try {
    return await send<Result>(url, request, signal);
  } catch (error) {
    throw redactError(error, request);
  }
}

async function send<Result>(url: string, request: JsonRequest, signal: AbortSignal): Promise<Result> {
  const { tokenIn = 'header' } = request;
  const queryToken = (tokenIn !== 'header' && request.token) || undefined;
  const response = await tellOffline(() =>
    fetch(withQuery(url, { token: queryToken }), {
      method: methodOf(request),
      headers: headersOf(request),
      body: request.body === undefined ? undefined : JSON.stringify(request.body),
      // The token identifies the user; a stored cookie could belong to a previous one.
      credentials: 'omit',
      signal,
    }),
  );
  const text = await response.text();
  if (!response.ok) throw responseError(response, text, request);
  if (request.acceptsText && !isJson(response)) return text as Result;
  return (text === '' ? undefined : JSON.parse(text)) as Result;
}

const methodOf = ({ body, method = body === undefined ? 'GET' : 'POST' }: JsonRequest) => method;

function headersOf({ token, tokenIn, headers, body }: JsonRequest): Record<string, string> {
  return {
    Accept: 'application/json',
    ...(body === undefined ? {} : { 'Content-Type': 'application/json' }),
    ...(token && tokenIn !== 'query' ? { Authorization: `Bearer ${token}` } : {}),
    ...headers,
  };
}

const isJson = ({ headers }: Response) => headers.get('content-type')?.includes('application/json') === true;

function responseError({ status, statusText }: Response, text: string, request: JsonRequest) {
  const body = parseRedacted(text, request);
  return new RequestError(status, `The service answered ${status}`, body.parsed, {
    statusText: redact(statusText, request),
    text: body.text,
  });
}

/** JSON may escape characters of a token, so its values are redacted once they are read. */
function parseRedacted(text: string, request: JsonRequest): { parsed: unknown; text: string } {
  try {
    const parsed = JSON.parse(text, (_key, value) =>
      typeof value === 'string' ? redact(value, request) : value,
    );
    return { parsed, text: JSON.stringify(parsed) };
  } catch {
    const redacted = redact(text, request);
    return { parsed: redacted, text: redacted };
  }
}

/** Error pages and network errors may quote the URL or the headers, and callers log them. */
function redact(quoting: string, { token, tokenIn = 'header', secret }: JsonRequest): string {
  const text = secret ? redactEverywhere(quoting, secret) : quoting;
  if (!token) return text;
  // A guest's token can be a plain word, which an error code may contain too.
  if (tokenIn === 'header') return text.replaceAll(`Bearer ${token}`, `Bearer ${REDACTED}`);
  return redactEverywhere(text, token);
}

const redactEverywhere = (text: string, secret: string) =>
  text.replaceAll(encodeURIComponent(secret), REDACTED).replaceAll(secret, REDACTED);

const REDACTED = '[redacted]';

function redactError(error: unknown, request: JsonRequest): unknown {
  if (!(error instanceof Error) || error instanceof RequestError) return error;
  const message = redact(error.message, request);
  // A new error, because the old one's stack repeats its message.
  return message === error.message ? error : Object.assign(new Error(message), { name: error.name });
}
