/**
 * Lists the values of a bucket's `type`, as constants and, under the same name, as a union type.
 */
export const BucketType = {
  event: 'event',
  profile: 'profile',
  collections: 'collections',
  mood_events: 'mood_events',
  guides: 'guides',
  friendsRecommendations: 'friends_recommendations',
  peopleYouMayKnow: 'people_you_may_know',
} as const;

export type BucketType = (typeof BucketType)[keyof typeof BucketType];
