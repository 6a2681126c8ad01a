import { asRecord, asText, pathSegment, platformApi } from 'attendee-common';
import { FETCH_ORGANIZER_DESCRIPTION, traceRequest } from '../../telemetry/traces';

/** HTML that the organizer wrote: not to be trusted. Null if there is none. */
export const fetchOrganizerDescription = (organizerId: string): Promise<string | null> =>
  traceRequest(FETCH_ORGANIZER_DESCRIPTION, {
    request: async () => {
      const response = await platformApi.get(
        `/destination/organizers/${pathSegment(organizerId)}/description/`,
      );
      return asText(asRecord(response)?.html) ?? null;
    },
    failure: 'Failed to fetch organizer description',
  });
