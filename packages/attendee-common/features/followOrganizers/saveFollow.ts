import { isOutcomeUnknown } from '../../requests/RequestError';
import { FollowOrganizers } from './FollowOrganizers';

interface FollowRequest {
  organizerId: string;
  /** False to unfollow. */
  follows: boolean;
  /** Names the place of the app where the user did it. */
  source: string;
  identifier: string;
}

/** Rejects where the host has not made the change. If its answer was lost, its list tells. */
export async function saveFollow({ organizerId, follows, source, identifier }: FollowRequest): Promise<void> {
  const { addFollowedOrganizer, removeFollowedOrganizer, getFollowedOrganizers } = FollowOrganizers;
  try {
    await (follows ? addFollowedOrganizer : removeFollowedOrganizer)(organizerId, source, identifier);
  } catch (error) {
    if (!isOutcomeUnknown(error)) throw error;
    const ids = await getFollowedOrganizers().catch(() => undefined);
    if (ids?.includes(organizerId) !== follows) throw error;
  }
}
