import { settings } from 'attendee-common/settings';
import {
  FETCH_ORGANIZER_QUALITY_SIGNALS,
  FETCH_ORGANIZER_VERIFICATION,
  traceRequest,
} from '../telemetry/traces';
import { getOrganizerPrivateId } from './getOrganizerPrivateId';

/** Any truthy response means that the organizer is verified. */
export const fetchVerification = ({ organizerId }: { organizerId: string }) =>
  traceRequest(FETCH_ORGANIZER_VERIFICATION, {
    request: () =>
      getFromQualityService(
        `${getOrganizerPrivateId(organizerId)}/badge`,
        'Error parsing verification response',
      ),
  });

/** Findings about the organizer, for `mapToHostingTime` and `mapToTotalEvents`. */
export const fetchQualitySignals = ({ organizerId }: { organizerId: string }) =>
  traceRequest(FETCH_ORGANIZER_QUALITY_SIGNALS, {
    request: () =>
      getFromQualityService(
        `${getOrganizerPrivateId(organizerId)}`,
        'Error parsing quality signals response',
      ),
  });

/** Only the production host knows organizers, whatever environment the app runs in. */
async function getFromQualityService(path: string, parsingError: string): Promise<unknown> {
  const url = `${settings.webHosts.prod}/api/v3/creator-quality-signal/organizer/${path}`;
  const response = await fetch(url, { credentials: 'omit' });
  if (!response.ok) throw new Error(`HTTP error! status: ${response.status}`);
  try {
    return await response.json();
  } catch (error) {
    // The service has nothing to say about many organizers, and then sends no body.
    console.warn(parsingError, error);
    return null;
  }
}
