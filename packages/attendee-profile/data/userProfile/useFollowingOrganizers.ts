import { useQuery } from '@tanstack/react-query';
import {
  asRecord,
  asText,
  asTextOrDigits,
  fetchPages,
  followedOrganizers,
  Logger,
  pathSegment,
  platformApi,
  readEach,
  required,
  uniqueById,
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
    // A screen that is opened after a failure tries again.
    retryOnMount: true,
  });
  return {
    followingOrganizers: organizers.data ?? [],
    isLoading: user.isLoading || organizers.isLoading,
    /** Not for a failed refresh: the list, which may be empty, stays. */
    isError: user.isError || organizers.isLoadingError,
    isFetched: organizers.isFetched,
    refetch: organizers.refetch,
  };
}

async function fetchFollowingOrganizers(userId: string): Promise<FollowedOrganizer[]> {
  const askedAt = Date.now();
  try {
    const { pages } = await fetchPages(continuation => fetchPage(userId, continuation));
    // Read as one list: a last page with a single organizer that can't be read must not cost the others.
    const profiles = pages.flatMap(page => page.profiles);
    const organizers = uniqueById(readEach(profiles, 'profiles', readOrganizer));
    return organizers.filter(({ id }) => !followedOrganizers.hasJustRemoved(id, askedAt));
  } catch (error) {
    Logger.log('Error fetching following organizers: ', error);
    throw error;
  }
}

async function fetchPage(userId: string, continuation = '') {
  const path = `destination/users/${pathSegment(userId)}/following/`;
  const response = await platformApi.get(path, { expand: 'image', page_size: '100', continuation });
  const page = required(asRecord(response), 'page');
  return {
    profiles: page.profiles ?? [],
    pagination: { continuation: asText(asRecord(page.pagination)?.continuation) },
  };
}

function readOrganizer(value: unknown): FollowedOrganizer {
  const profile = asRecord(value);
  return {
    id: required(asTextOrDigits(profile?.id) || undefined, 'id'),
    name: asText(profile?.name) ?? '',
    profileImageUrl: asText(asRecord(profile?.image)?.url) || undefined,
  };
}
