import { RequestError } from '../../requests/RequestError';
import { sendRead } from '../../requests/sendRead';
import { settings } from '../../settings';

/**
 * Asks for an organizer's quality signals, or for the verification badge. Only the production host knows organizers,
 * whatever environment the app runs in. The body may be empty, which is how the service says that it has nothing.
 */
export async function askQualityService(internalId: number, part?: 'badge'): Promise<Response> {
  const path = part ? `${internalId}/${part}` : internalId;
  const url = `${settings.webHosts.prod}/api/v3/creator-quality-signal/organizer/${path}`;
  // React Native resolves it once the whole body is there, so nothing of it is aborted.
  const response = await sendRead(signal => fetch(url, { credentials: 'omit', signal }), {
    hasFallback: true,
  });
  if (!response.ok) throw new RequestError(response.status, `HTTP error! status: ${response.status}`);
  return response;
}
