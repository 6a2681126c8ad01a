import { HostList } from '../../hostList/HostList';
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

/** The list that all roots show. */
export const followedOrganizers = new HostList(FollowOrganizers.getFollowedOrganizers);

/** Rejects if the host has not made the change. When its response is lost, its list shows whether it has. */
export async function saveFollow({ organizerId, follows, source, identifier }: FollowRequest): Promise<void> {
  const { addFollowedOrganizer, removeFollowedOrganizer, getFollowedOrganizers } = FollowOrganizers;
  const saving = confirmWrite(
    () => (follows ? addFollowedOrganizer : removeFollowedOrganizer)(organizerId, source, identifier),
    async () => (await getFollowedOrganizers()).includes(organizerId) === follows,
  );
  await followedOrganizers.change(organizerId, follows, saving);
}
