/*
 * Sends the tickets feature's GET and POST requests and reports how each ends. `ticketsService`
 * only shapes the arguments; `ask` picks the method, logs the start and then the success or the
 * failure. An error status goes through `httpError`, which words the error anew, while other
 * errors reach the caller as they came. A failure is logged and still thrown, so callers must
 * handle it.
 */
import { type QueryParams, RequestError, withQuery } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { createWebService } from '../environment/createWebService';

interface ServiceRequest {
  environment: string;
  token?: string;
  params?: QueryParams;
  headers?: Record<string, string>;
}

/** The tickets feature's own service on the web host, asked without the host application. */
export const ticketsService = {
  get: <Answer>(path: string, request: ServiceRequest) => ask<Answer>(path, request),
  post: <Answer>(path: string, { body = {}, ...request }: ServiceRequest & { body?: object }) =>
    ask<Answer>(path, request, body),
};

/** The label of a failed request for an order; guests fail more often, and for other reasons. */
export const fetchOrderFailure = (token: string | undefined) =>
  isAuthenticated(token)
    ? LogActions.FetchOrderErrorAuthenticated
    : LogActions.FetchOrderErrorUnauthenticated;

/**
 * A token of nothing but blanks counts as none, so '  ' gets the guest's label.
 */
export const isAuthenticated = (token: string | undefined): boolean => Boolean(token?.trim());

const service = createWebService('/attendee-tickets/app/api/v1');

async function ask<Answer>(
  path: string,
  { environment, token, params = {}, headers }: ServiceRequest,
  body?: object,
): Promise<Answer> {
  logAction(LogActions.FetchOrder);
  // `post` fills in {} when it is given no body, and {} is truthy, so an empty POST is still a
  // POST.
  const send = body ? service.post : service.get;
  try {
    const answer = await send<Answer>(path, { environment, token, params, headers, body });
    logAction(getSuccessLogAction(LogActions.FetchOrder));
    return answer;
  } catch (cause) {
    const url = withQuery((await service.baseUrl(environment)) + path, params);
    const error = cause instanceof RequestError ? httpError(cause, url) : cause;
    logAction(fetchOrderFailure(token), { error });
    throw error;
  }
}

function httpError({ status, body, raw }: RequestError, url: string): RequestError {
  // This record comes on top of the one in `ask`: an error status leaves two failure records, any
  // other error one.
  logAction(getErrorLogAction(LogActions.FetchOrder), {
    error: { status, statusText: raw?.statusText, url },
  });
  return new RequestError(status, `HTTP error! status: ${status}`, body);
}
