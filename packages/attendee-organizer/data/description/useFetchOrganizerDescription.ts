import { useQuery } from '@tanstack/react-query';
import { Logger } from 'attendee-common';
import { fetchOrganizerDescription } from './fetchOrganizerDescription';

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
