/*
 * Decides by a feature flag whether the organizer recommendation is on, after looking up the
 * user's id so that the flag can be answered for that user.
 */
import { getFeatureFlagWithAttributes } from '../../experiments/featureFlags';
import { Logger } from '../../logger/Logger';
import { UserProfileModule } from '../../userProfile/UserProfileModule';

const ORGANIZER_RECOMMENDATION_FLAG = {
  key: 'enable_organizer_recommendation_sheet',
  trafficType: 'user',
  defaultValue: false,
} as const;

/** Never fails. An answer that comes after its time goes to `onLate`. */
export async function isOrganizerRecommendationEnabled(
  onLate: (isEnabled: boolean) => void,
): Promise<boolean> {
  const { key, trafficType, defaultValue } = ORGANIZER_RECOMMENDATION_FLAG;
  const userId = await readUserId();
  // Without an id the flag is still asked for, with no attributes at all.
  const attributes = userId ? { user_id: userId } : undefined;
  return getFeatureFlagWithAttributes(key, trafficType, defaultValue, attributes, onLate);
}

/**
 * A failed lookup is logged and counts as no user, so it can't make the caller fail.
 */
async function readUserId() {
  try {
    return (await UserProfileModule.getUser())?.id;
  } catch (error) {
    Logger.log('[organizerDataService] Failed to fetch user:', error);
    return undefined;
  }
}
