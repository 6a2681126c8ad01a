import { createServiceClient, Logger, locales, RequestError, type ServiceRequest } from 'attendee-common';
import { settings } from 'attendee-common/settings';

const client = createServiceClient({
  hosts: { prod: settings.webHosts.prod },
  defaultHost: settings.webHosts.qa,
  basePath: '/refund-mobile/api/refundrequest',
  // The service reads the token from the query.
  tokenIn: 'both',
});

export const get = (path: string, request?: ServiceRequest) => settle(client.get(path, request));

export const post = (path: string, body: object = {}) => settle(client.post(path, { body }));

export const acceptLanguage = () => ({ headers: { 'Accept-Language': generateAcceptedLanguageHeader() } });

export function generateAcceptedLanguageHeader(): string {
  const { languageTag, languageCode } = locales.preferred()[0] ?? {
    languageTag: 'en-US',
    languageCode: 'en',
  };
  return `${languageTag},${languageCode};q=0.9,en;q=0.8`;
}

/** An empty body counts as an empty record. */
async function settle(request: Promise<unknown>): Promise<unknown> {
  try {
    return (await request) ?? {};
  } catch (error) {
    logFailure(error);
    throw error;
  }
}

function logFailure(error: unknown) {
  if (error instanceof RequestError) {
    Logger.log('Response: ', error.status, error.raw?.statusText);
    Logger.log('HTTP Error:', error.status, error.raw?.statusText);
  } else if (error instanceof Error) Logger.log('Request failed:', error.message);
  else Logger.log('Unknown error occurred:', error);
}
