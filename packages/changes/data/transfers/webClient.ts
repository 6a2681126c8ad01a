/*
 * Sends requests to the API host and the web host and logs their course. `get` and `post` both go
 * through `send`, which passes failures to `logFailure` and throws what that returns. An HTTP
 * error thereby becomes a plain object with status and status text, which callers can tell from
 * other errors.
 */
import {
  createServiceClient,
  Logger,
  RequestError,
  type ServiceClient,
  type ServiceRequest,
  withQuery,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';
import type { ResponseError } from './failures';

/** Both hosts read the access token from the query. Every environment but production uses QA. */
const serviceOn = ({ prod, qa }: { prod: string; qa: string }) =>
  createServiceClient({ hosts: { prod }, defaultHost: qa, tokenIn: 'query' });

export const apiHost = serviceOn(settings.apiHosts);
export const webHost = serviceOn(settings.webHosts);

export const get = (host: ServiceClient, path: string, request: ServiceRequest = {}) =>
  send(host, 'get', path, request);

/**
 * The empty body stands before the spread, so a body in the request replaces it.
 */
export const post = (host: ServiceClient, path: string, request: ServiceRequest = {}) =>
  send(host, 'post', path, { body: {}, ...request });

/** Rejects with a `ResponseError` for a status outside 2xx. The token is added further down, so no log has it. */
async function send(host: ServiceClient, method: 'get' | 'post', path: string, request: ServiceRequest) {
  // Finding the base URL is inside the `try` too, so its failure is logged like one of the
  // request.
  try {
    debug('Request URL:', withQuery((await host.baseUrl()) + path, request.params ?? {}));
    debug('Request Headers:', request.headers ?? {});
    if (request.body !== undefined) debug('Request Body:', JSON.stringify(request.body));
    const response = await host[method](path, request);
    debug('Status:', '2xx');
    return response;
  } catch (error) {
    throw logFailure(error);
  }
}

function debug(line: string, value: unknown) {
  if (__DEV__) Logger.log(line, value);
}

/**
 * Returns the value to throw: HTTP errors are reduced to their response, others stay as they came.
 */
function logFailure(error: unknown): unknown {
  if (error instanceof RequestError) {
    const response = { status: error.status, statusText: error.raw?.statusText ?? '' };
    debug('Status:', response.status);
    Logger.log(`Response: ${response.status} ${response.statusText}`);
    Logger.log('HTTP Error:', response.status, response.statusText);
    return { response } satisfies ResponseError;
  }
  if (error instanceof Error) Logger.log('Request failed:', error.message);
  else Logger.log('Unknown error occurred:', error);
  return error;
}
