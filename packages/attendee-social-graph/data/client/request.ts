import {
  Authentication,
  abortInTime,
  asRecord,
  asText,
  getSocialGraphBaseUrl,
  RequestError,
  socialGraphService,
  whileSameAccount,
} from 'attendee-common';
import { abandonTrace, logAction, startTrace, stopTrace } from '../../telemetry/telemetry';
import type { RequestTraces } from '../../telemetry/traces';
import { getLoggableMessage, withoutPhoneNumbers } from './errorMessages';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE';

/** Runs once the token has been read, and rejects to keep the request from being sent. */
export type ConfirmUser = () => Promise<void>;

export interface SocialGraphRequest {
  /** Below the service's base URL. */
  url: string;
  method: HttpMethod;
  traces: RequestTraces;
  payload?: unknown;
  timeoutMs?: number;
  confirmUser?: ConfirmUser;
}

/** `body` is undefined where a successful response has no JSON. */
type SocialGraphResponse = { ok: true; body: unknown } | { ok: false; status: number; message?: string };

/** Sends a traced request as the user who is signed in when it is called. Rejects only if no response arrives. */
export async function request(details: SocialGraphRequest): Promise<SocialGraphResponse> {
  const baseUrl = await whileSameAccount(getSocialGraphBaseUrl());
  const { time, success, error: errorAction } = details.traces;
  const started = startTrace(time);
  const report = async (end: typeof stopTrace, action: string, attributes?: Record<string, unknown>) => {
    if (!(await started)) return;
    end(time);
    logAction(action, attributes);
  };

  try {
    const response = await send(details);
    if (response.ok) {
      report(stopTrace, success);
    } else {
      const { status } = response;
      const message = response.message && withoutPhoneNumbers(response.message);
      console.warn(`Request to '${baseUrl}${details.url}' failed with status ${status}. Reason:`, message);
      report(stopTrace, errorAction, { status, message });
    }
    return response;
  } catch (error) {
    report(abandonTrace, errorAction, { message: getLoggableMessage(error) });
    throw error;
  }
}

async function send(details: SocialGraphRequest): Promise<SocialGraphResponse> {
  const { method, url } = details;
  try {
    return { ok: true, body: await (method === 'GET' ? socialGraphService.get(url) : sendWrite(details)) };
  } catch (error) {
    if (error instanceof RequestError) {
      return { ok: false, status: error.status, message: asText(asRecord<Error>(error.body)?.message) };
    }
    // Only a 2xx body is parsed strictly, and most operations need nothing but the status.
    if (asRecord<Error>(error)?.name === 'SyntaxError') return { ok: true, body: undefined };
    throw error;
  }
}

const SENDERS = { GET: 'get', POST: 'post', PUT: 'put', DELETE: 'delete' } as const;

const sendWrite = ({ url, method, payload, timeoutMs, confirmUser }: SocialGraphRequest) =>
  abortInTime(
    async signal => {
      // One user's contacts must never go out with the next user's token.
      const token = (await whileSameAccount(Authentication.getAuthenticationToken())) ?? null;
      await confirmUser?.();
      return socialGraphService[SENDERS[method]](url, { body: payload, token, signal, timeoutMs });
    },
    { timeoutMs },
  );
