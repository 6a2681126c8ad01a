import { createServiceClient, locales, RequestError } from 'attendee-common';
import { settings } from 'attendee-common/settings';

const client = createServiceClient({
  hosts: { prod: settings.webHosts.prod },
  defaultHost: settings.webHosts.qa,
  basePath: '/refund-mobile/api/refundrequest',
  // The service reads the token from the query, so a request's URL must never be logged.
  tokenIn: 'both',
});

export const get = (path: string, headers?: Record<string, string>) => settle(client.get(path, { headers }));

export const post = (path: string, body: object = {}) => settle(client.post(path, { body }));

export const acceptLanguage = () => ({ 'Accept-Language': generateAcceptedLanguageHeader() });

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
    console.info('Response: ', error.status, error.raw?.statusText);
    console.info('HTTP Error:', error.status, error.raw?.statusText);
  } else if (error instanceof Error) console.info('Request failed:', error.message);
  else console.info('Unknown error occurred:', error);
}
