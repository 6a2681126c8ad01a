import { askQualityService, internalOrganizerId } from 'attendee-common';
import {
  FETCH_ORGANIZER_QUALITY_SIGNALS,
  FETCH_ORGANIZER_VERIFICATION,
  traceRequest,
} from '../telemetry/traces';

/** Any truthy response means that the organizer is verified. */
export const fetchVerification = ({ organizerId }: { organizerId: string }) =>
  traceRequest(FETCH_ORGANIZER_VERIFICATION, {
    request: async () =>
      readBody(
        await askQualityService(getOrganizerPrivateId(organizerId), 'badge'),
        'Error parsing verification response',
      ),
  });

/** For `mapToHostingTime` and `mapToTotalEvents`. */
export const fetchQualitySignals = ({ organizerId }: { organizerId: string }) =>
  traceRequest(FETCH_ORGANIZER_QUALITY_SIGNALS, {
    request: async () =>
      readBody(
        await askQualityService(getOrganizerPrivateId(organizerId)),
        'Error parsing quality signals response',
      ),
  });

/** The id by which the quality service knows the organizer. */
function getOrganizerPrivateId(organizerId: string): number {
  const privateId = internalOrganizerId(organizerId);
  if (!Number.isInteger(privateId)) throw new Error('Invalid organizerId');
  return privateId;
}

async function readBody(response: Response, parsingError: string): Promise<unknown> {
  try {
    return await response.json();
  } catch (error) {
    // The service has nothing to say about many organizers, and then sends no body.
    console.warn(parsingError, error);
    return null;
  }
}
