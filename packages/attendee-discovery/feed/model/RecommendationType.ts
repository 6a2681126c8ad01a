/**
 * Lists the kinds of recommendation and, separately, the choice between in-person, online and all
 * events, each as constants with a union type of the same name. Take the values from the constants
 * and do not build them from the keys, because the two differ in places: `HOLISTIC` is
 * "two_towers" and `USE_CASE_CLASSES` is "use_case_food_classes_recommendation".
 */
export const RecommendationType = {
  MY_FEED_RECOMMENDATIONS_ALL: 'my_feed_recommendations_all',
  MEGA_BUCKET: 'mega_bucket',
  ORGANIZERS_YOU_FOLLOW: 'organizers_you_follow',
  HOLISTIC: 'two_towers',
  USE_CASE_FOR_YOU: 'use_case_for_you',
  USE_CASE_COMMUNITY: 'use_case_community_recommendation',
  USE_CASE_FAMILY_V2: 'use_case_family_v2_recommendation',
  USE_CASE_FESTIVAL: 'use_case_festival_recommendation',
  USE_CASE_CULTURE_FAITH: 'use_case_culture_faith_recommendation',
  USE_CASE_CULTURE_LOCAL_CIVIC: 'use_case_culture_local_civic_recommendation',
  USE_CASE_FOOD_DRINK: 'use_case_food_drink_recommendation',
  USE_CASE_TASTING: 'use_case_tasting_recommendation',
  USE_CASE_DINING: 'use_case_food_drink_dining_recommendation',
  USE_CASE_CLASSES: 'use_case_food_classes_recommendation',
  USE_CASE_SKILL_CAREER: 'use_case_skill_career_recommendation',
  USE_CASE_ARTS_DIY: 'use_case_arts_diy_recommendation',
  USE_CASE_WELLNESS_V2: 'use_case_wellness_v2_recommendation',
  USE_CASE_CAREER: 'use_case_career_recommendation',
  USE_CASE_TALK: 'use_case_talk_recommendation',
  USE_CASE_SOCIAL_V2: 'use_case_social_v2_recommendation',
  USE_CASE_PARTY: 'use_case_party_recommendation',
  USE_CASE_MUSIC: 'use_case_music_recommendation',
  USE_CASE_LIVE_SHOW: 'use_case_live_show_recommendation',
  USE_CASE_DATING: 'use_case_dating_recommendation',
  USE_CASE_HALLOWEEN: 'use_case_halloween_recommendation',
} as const;

/**
 * Follows the object above, so a new entry widens the type by itself. Without `as const` this
 * would be plain `string` and accept any text.
 */
export type RecommendationType = (typeof RecommendationType)[keyof typeof RecommendationType];

export const RecommendationOptions = {
  InPerson: 'in_person_only',
  Online: 'online_only',
  All: 'all',
} as const;

/**
 * Comes to 'in_person_only' | 'online_only' | 'all'.
 */
export type RecommendationOptions = (typeof RecommendationOptions)[keyof typeof RecommendationOptions];
