import { pathSegment, socialGraphService } from 'attendee-common';
import { fetchUserId } from '../../config/fetchUserId';

/** Requests a path under the signed-in user's node of the social graph. */
export async function getFromOwnGraph(path: string): Promise<unknown> {
  const userId = await fetchUserId();
  if (!userId) throw new Error('User ID is required');
  return socialGraphService.get(`/users/${pathSegment(userId)}${path}`);
}
