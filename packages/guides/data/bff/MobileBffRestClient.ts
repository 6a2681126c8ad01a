import { asRecord, type QueryParams, withQuery } from 'attendee-common';
import { GuidesLogger } from '../../telemetry/GuidesLogger';

interface RequestOptions {
  queryParameters: QueryParams;
  headers: Record<string, string>;
  signal: AbortSignal;
  body?: Record<string, unknown>;
}

/** Not built on `fetchJson`: the retry rules read the service's own error body, with its `message`. */
export class MobileBffRestClient {
  constructor(private readonly host: string) {}

  async request(
    method: string,
    path: string,
    { queryParameters, headers, signal, body = {} }: RequestOptions,
  ) {
    const url = this.host + path;
    switch (method.toLowerCase()) {
      case 'get':
        return send(withQuery(url, queryParameters), { method: 'GET', headers, signal }).catch(logAndRethrow);
      case 'post':
        return send(url, { method: 'POST', headers, body: JSON.stringify(body), signal });
      default:
        throw { error: 'Unknown Request Method. Supported: get, post.' };
    }
  }
}

async function send(url: string, init: RequestInit): Promise<unknown> {
  // The token identifies the user; a stored cookie could belong to a previous one.
  const response = await fetch(url, { ...init, credentials: 'omit' });
  const body = await response.json();
  if (response.ok) return body;
  const failure = body || {};
  const { status } = response;
  throw typeof failure === 'object' ? { ...failure, status, statusCode: status } : failure;
}

function logAndRethrow(failure: unknown): never {
  GuidesLogger.log('Cause:', asRecord(failure)?.error);
  throw failure;
}
