/*
 * Copies a guide and adds whether its id is among the followed ones. The curried form takes the
 * ids first, so it can be mapped over guides.
 */
import type { DisplayGuide, Guide } from './Guide';

export function DisplayGuideAdapter(guide: Guide, followedIds: readonly string[]): DisplayGuide {
  return { ...guide, userIsFollowing: followedIds.includes(guide.guideId) };
}

DisplayGuideAdapter.curry = (followedIds: readonly string[]) => (guide: Guide) =>
  DisplayGuideAdapter(guide, followedIds);
