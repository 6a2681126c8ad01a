import { getFeatureFlagWithAttributes, Logger, useAuthenticationState } from 'attendee-common';
import { useEffect, useState } from 'react';
import { FeatureFlags } from '../config/FeatureFlags';
import { fetchUserId } from '../config/fetchUserId';

/** The flag depends on the user, so it is read again after each sign-in and sign-out. */
export function useFollowOrganizerReminderFlag(): boolean {
  const { authState, authLoading } = useAuthenticationState();
  const isSignedIn = authLoading ? undefined : authState?.isAuthenticated === true;
  const [isEnabled, setIsEnabled] = useState(false);

  useEffect(() => {
    if (isSignedIn === undefined) return;
    let isLatest = true;
    fetchFeatureFlag().then(enabled => isLatest && setIsEnabled(enabled));
    return () => {
      isLatest = false;
    };
  }, [isSignedIn]);

  return isEnabled;
}

async function fetchFeatureFlag(): Promise<boolean> {
  const flag = FeatureFlags.enableOrganizerRecommendationSheet;
  try {
    const userId = await fetchUserId();
    const attributes = userId ? { user_id: userId } : undefined;
    return Boolean(await getFeatureFlagWithAttributes(flag.name, 'user', flag.default, attributes));
  } catch (error) {
    Logger.log('Error fetching organizer recommendation feature flag:', error);
    return false;
  }
}
