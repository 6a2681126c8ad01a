/*
 * Supplies a fixed table of use cases, grouped in lists by recommendation type. The function is
 * async although it waits for nothing, so callers await it as they would a request. Each call
 * wraps the same table object in a new result, so a caller that changes a list changes it for
 * everyone.
 */
import { RecommendationType } from '../../feed/model/RecommendationType';
import type { UseCaseLists } from '../../feed/model/UseCaseItem';

/** The tabs ship with the app; no service provides them. */
export const fetchUseCases = async (): Promise<{ useCases: UseCaseLists }> => ({ useCases: USE_CASES });

/**
 * The For You list holds the top-level choices, and each of its other four items is also a key
 * here, with a list of its own. Every list starts with an item whose rec_type is the list's own
 * key, so the whole group can be chosen as well as its parts. In the lists below For You, that
 * first item is the only one with an icon. To keep this pattern, a new top-level use case needs
 * two entries: an item under For You and a list under its own key.
 */
const USE_CASES: UseCaseLists = {
  [RecommendationType.USE_CASE_FOR_YOU]: [
    { rec_type: RecommendationType.USE_CASE_FOR_YOU, displayName: 'For You', icon: 'for-you' },
    { rec_type: RecommendationType.USE_CASE_SOCIAL_V2, displayName: 'Social', icon: 'social' },
    {
      rec_type: RecommendationType.USE_CASE_SKILL_CAREER,
      displayName: 'Skill & Career',
      icon: 'skill-career',
    },
    { rec_type: RecommendationType.USE_CASE_FOOD_DRINK, displayName: 'Food & Drink', icon: 'food-drink' },
    { rec_type: RecommendationType.USE_CASE_COMMUNITY, displayName: 'Community', icon: 'community' },
  ],
  [RecommendationType.USE_CASE_COMMUNITY]: [
    { rec_type: RecommendationType.USE_CASE_COMMUNITY, displayName: 'All Community', icon: 'community' },
    { rec_type: RecommendationType.USE_CASE_FAMILY_V2, displayName: 'Family' },
    { rec_type: RecommendationType.USE_CASE_FESTIVAL, displayName: 'Festival' },
    { rec_type: RecommendationType.USE_CASE_CULTURE_FAITH, displayName: 'Culture & Faith' },
    { rec_type: RecommendationType.USE_CASE_CULTURE_LOCAL_CIVIC, displayName: 'Civic' },
  ],
  [RecommendationType.USE_CASE_FOOD_DRINK]: [
    { rec_type: RecommendationType.USE_CASE_FOOD_DRINK, displayName: 'All Food & Drink', icon: 'food-drink' },
    { rec_type: RecommendationType.USE_CASE_TASTING, displayName: 'Tasting' },
    { rec_type: RecommendationType.USE_CASE_DINING, displayName: 'Dining' },
    { rec_type: RecommendationType.USE_CASE_CLASSES, displayName: 'Classes' },
  ],
  [RecommendationType.USE_CASE_SKILL_CAREER]: [
    {
      rec_type: RecommendationType.USE_CASE_SKILL_CAREER,
      displayName: 'All Skill & Career',
      icon: 'skill-career',
    },
    { rec_type: RecommendationType.USE_CASE_ARTS_DIY, displayName: 'Arts & DIY' },
    { rec_type: RecommendationType.USE_CASE_WELLNESS_V2, displayName: 'Wellness' },
    { rec_type: RecommendationType.USE_CASE_CAREER, displayName: 'Career' },
    { rec_type: RecommendationType.USE_CASE_TALK, displayName: 'Talk' },
  ],
  [RecommendationType.USE_CASE_SOCIAL_V2]: [
    { rec_type: RecommendationType.USE_CASE_SOCIAL_V2, displayName: 'All Social', icon: 'social' },
    { rec_type: RecommendationType.USE_CASE_PARTY, displayName: 'Party' },
    { rec_type: RecommendationType.USE_CASE_HALLOWEEN, displayName: 'Halloween' },
    { rec_type: RecommendationType.USE_CASE_MUSIC, displayName: 'Music' },
    { rec_type: RecommendationType.USE_CASE_LIVE_SHOW, displayName: 'Live Shows' },
    { rec_type: RecommendationType.USE_CASE_DATING, displayName: 'Dating' },
  ],
};
