import { useQuery } from '@tanstack/react-query';
import { asRecord, asText, Logger, pathSegment, platformApi } from 'attendee-common';
import { FETCH_ORGANIZER_DESCRIPTION, traceRequest } from '../../telemetry/traces';

/** The page does without the description if it can't be loaded. */
export function useFetchOrganizerDescription({ organizerId }: { organizerId: string }) {
  const { data } = useQuery({
    queryKey: ['organizerDescription', organizerId],
    queryFn: async () => {
      try {
        return await fetchOrganizerDescription(organizerId);
      } catch (error) {
        Logger.log('Failed to load description', error);
        throw error;
      }
    },
  });
  return { description: data ?? undefined };
}

/** HTML that the organizer wrote: not to be trusted. Null if there is none. */
const fetchOrganizerDescription = (organizerId: string): Promise<string | null> =>
  traceRequest(FETCH_ORGANIZER_DESCRIPTION, {
    request: async () => {
      const response = await platformApi.get(
        `/destination/organizers/${pathSegment(organizerId)}/description/`,
      );
      return asText(asRecord(response)?.html) ?? null;
    },
    failure: 'Failed to fetch organizer description',
  });
