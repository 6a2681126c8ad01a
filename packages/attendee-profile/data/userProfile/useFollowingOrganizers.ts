import { useQuery } from '@tanstack/react-query';
import {
  asRecord,
  asText,
  asTextOrDigits,
  fetchPages,
  Logger,
  type Page,
  pathSegment,
  platformApi,
  readEach,
  required,
} from 'attendee-common';
import { useUserId } from './useUserId';

/** Every query of followed organizers begins with this key, and goes on with the user's id. */
export const FOLLOWING_ORGANIZERS_QUERY_KEY = 'userFollowingOrganizers';

export interface FollowedOrganizer {
  id: string;
  name: string;
  profileImageUrl?: string;
}

/** All organizers whom the user follows, in the platform's order. */
export function useFollowingOrganizers() {
  const user = useUserId();
  const { userId } = user;
  const organizers = useQuery({
    queryKey: [FOLLOWING_ORGANIZERS_QUERY_KEY, userId],
    queryFn: () => {
      if (!userId) throw new Error('User ID is not available');
      return fetchFollowingOrganizers(userId);
    },
    enabled: userId !== null,
  });
  return {
    followingOrganizers: organizers.data ?? [],
    isLoading: user.isLoading || organizers.isLoading,
    isError: user.isError || organizers.isError,
    isFetched: organizers.isFetched,
    refetch: organizers.refetch,
  };
}

interface FollowingPage extends Page {
  profiles?: unknown;
}

async function fetchFollowingOrganizers(userId: string): Promise<FollowedOrganizer[]> {
  try {
    const { pages } = await fetchPages(async continuation => {
      const response = await platformApi.get(`destination/users/${pathSegment(userId)}/following/`, {
        expand: 'image',
        page_size: '100',
        continuation: continuation ?? '',
      });
      return required(asRecord<FollowingPage>(response), 'page');
    });
    // Read as one list: a last page with a single organizer that can't be read must not cost the others.
    const profiles = pages.flatMap(page => page.profiles ?? []);
    return readEach(profiles, 'profiles', readOrganizer);
  } catch (error) {
    Logger.log('Error fetching following organizers: ', error);
    throw error;
  }
}

function readOrganizer(value: unknown): FollowedOrganizer {
  const profile = asRecord(value);
  return {
    id: required(asTextOrDigits(profile?.id) || undefined, 'id'),
    name: asText(profile?.name) ?? '',
    profileImageUrl: asText(asRecord(profile?.image)?.url) || undefined,
  };
}
