/*
 * Answers the guides service from fixtures in memory, without a token or a request; following and
 * unfollowing report success but leave the lists as they are.
 */
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { mockExploreGuides, mockYourGuides } from '../model/mockGuides';
import { GetGuidesMobileBff } from './GetGuidesMobileBff';

export const MockGuidesMobileBff = Layer.succeed(GetGuidesMobileBff, {
  _tag: 'mock',
  getGuides: () => Effect.succeed({ ...yourGuides(), pageSize: 100 }),
  getGuideById(guideId) {
    // Searches `mockYourGuides` first, so its entry wins if an id is in both lists.
    const guide = [...mockYourGuides, ...mockExploreGuides].find(each => each.guideId === guideId);
    return guide ? Effect.succeed(guide) : Effect.fail(new Error(`Guide with id ${guideId} not found`));
  },
  getProfile: () => Effect.succeed(mockExploreGuides[0]?.owner),
  getFollowing: () => Effect.succeed(yourGuides()),
  getFollowingIds: () => Effect.succeed({ items: mockYourGuides.map(({ guideId }) => ({ guideId })) }),
  startFollowing: () => Effect.succeed({ status: 'ok', message: 'Congratulations!' }),
  stopFollowing: () => Effect.succeed({ status: 'ok', message: "We'll miss you." }),
});

/**
 * Declared below its users, which works because they call it when a method runs, after the module
 * has loaded.
 */
const yourGuides = () => ({
  pageSize: mockYourGuides.length,
  totalSize: mockYourGuides.length,
  items: mockYourGuides,
});
