import { confirmWrite } from '../../requests/confirmWrite';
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
  await confirmWrite(
    () => (follows ? addFollowedOrganizer : removeFollowedOrganizer)(organizerId, source, identifier),
    async () => (await getFollowedOrganizers()).includes(organizerId) === follows,
  );
}
