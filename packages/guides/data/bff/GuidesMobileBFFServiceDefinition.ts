/*
 * Lists the path and the number of retries for each operation; follow and unfollow also go out as
 * GET, so `isWrite` is what keeps them from being sent as reads.
 */
import type { Operation } from './ServiceClient';

const get = (path: string, maxRetries: number): Operation => ({
  method: 'GET',
  path: `/guides/mobile-bff/api/${path}`,
  maxRetries,
});

export const SERVICE_DEFINITION = {
  getGuides: get('guides', 3),
  getGuide: get('guide/{guideId}', 2),
  getFollowing: get('following', 2),
  getFollowingIds: get('following/ids', 2),
  startFollowing: { ...get('follow/{guideId}', 1), isWrite: true },
  stopFollowing: { ...get('unfollow/{guideId}', 1), isWrite: true },
  getProfile: get('profile/{profileId}', 2),
};

export type GuidesMobileBFFServiceDefinition = typeof SERVICE_DEFINITION;
