import { getFeatureFlagWithAttributes, Logger, useAuth } from 'attendee-common';
import { useEffect, useState } from 'react';
import { FeatureFlags } from '../config/FeatureFlags';
import { fetchUserId } from '../config/fetchUserId';
import { atNextVisit } from '../feed/visits/nextVisit';

/** The flag depends on the user, so it is read again after each sign-in and sign-out. */
export function useFollowOrganizerReminderFlag(): boolean {
  const { loading, loggedIn } = useAuth();
  const isSignedIn = loading ? undefined : loggedIn;
  const [isEnabled, setIsEnabled] = useState(false);

  useEffect(() => {
    if (isSignedIn === undefined) return;
    let isLatest = true;
    const show = (enabled: boolean) => {
      if (isLatest) setIsEnabled(enabled);
    };
    // A late answer waits: the sheet would cover what the user is doing.
    fetchFeatureFlag(late => atNextVisit(() => show(late))).then(show);
    return () => {
      isLatest = false;
    };
  }, [isSignedIn]);

  return isEnabled;
}

async function fetchFeatureFlag(onLate: (isEnabled: boolean) => void): Promise<boolean> {
  const flag = FeatureFlags.enableOrganizerRecommendationSheet;
  try {
    const userId = await fetchUserId();
    const attributes = userId ? { user_id: userId } : undefined;
    return await getFeatureFlagWithAttributes(flag.name, 'user', flag.default, attributes, onLate);
  } catch (error) {
    Logger.log('Error fetching organizer recommendation feature flag:', error);
    return false;
  }
}
