/*
 * Reduces whatever a failed call threw to a single message. A request error that carries a raw
 * response is described from its JSON body, and anything else by its own message. A body that
 * can't be parsed gives a message too, so callers get a result instead of a second exception.
 */
import { asRecord, asText, RequestError } from 'attendee-common';

export interface Failure {
  message: string;
}

export const isFailure = (result: unknown): result is Failure =>
  typeof asRecord(result)?.message === 'string';

/** Describes a failed call, for analytics. The user never sees the message. */
export function handleError(error: unknown): Failure {
  if (!(error instanceof RequestError && error.raw)) return { message: messageOf(error) };
  try {
    return { message: describeBody(error.status, JSON.parse(error.raw.text)) };
  } catch (parseError) {
    return { message: `Unknown API error - ${messageOf(parseError)}` };
  }
}

const messageOf = (error: unknown) => asText(asRecord(error)?.message) || 'Unknown error';

function describeBody(status: number, body: unknown): string {
  const errors: unknown[] = Array.isArray(body) ? body : [body];
  // Every entry must be an API error, so [apiError, 1] is printed whole. An empty array passes the
  // check but has no first entry, giving "500 - []".
  const first = errors.every(isApiError) ? errors[0] : undefined;
  if (first) return `${first.errorId} - ${first.errorMessage}`;
  // A JSON string is used as it is, so "oops" appears without quotes.
  return `${status} - ${asText(body) ?? JSON.stringify(body)}`;
}

function isApiError(value: unknown): value is { errorId: string; errorMessage: string } {
  const record = asRecord(value);
  return typeof record?.errorId === 'string' && typeof record.errorMessage === 'string';
}
