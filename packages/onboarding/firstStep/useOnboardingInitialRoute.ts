/*
 * Picks the step at which the onboarding opens. It waits until the login state is known, decides
 * once from that state and the host's flags, and keeps the result in state. A user who isn't
 * logged in starts with the location, whatever the flags say.
 */
import { getOnboardingInitialRoute } from 'attendee-social-graph';
import { useEffect, useEffectEvent, useState } from 'react';
import { isOrganizerSuggestionsOn } from '../nextStep/isOrganizerSuggestionsOn';
import { ROUTES } from '../ROUTES';
import { useIsUserLoggedIn } from '../useIsUserLoggedIn';

interface Occasion {
  hasSeenOnboardingBefore: boolean;
  showSocialOnboardingOnly: boolean;
}

/** The first step; undefined until it's decided. Signing in later changes nothing: the user is on the way by then. */
export function useOnboardingInitialRoute(occasion: Occasion): string | undefined {
  const { loggedIn, loading } = useIsUserLoggedIn();
  const [route, setRoute] = useState<string>();
  const decide = useEffectEvent(() => (loggedIn ? findFirstStep(occasion) : ROUTES.location));

  useEffect(() => {
    if (loading) return;
    // The decision can take a while. The cleanup makes a result that arrives after an unmount go
    // unused.
    let isLatest = true;
    Promise.resolve(decide()).then(decided => {
      if (isLatest) setRoute(decided);
    });
    return () => {
      isLatest = false;
    };
  }, [loading]);

  return route;
}

async function findFirstStep({ hasSeenOnboardingBefore, showSocialOnboardingOnly }: Occasion) {
  // This flag wins over the other one, which then isn't looked at.
  if (showSocialOnboardingOnly) return getOnboardingInitialRoute();
  if (!hasSeenOnboardingBefore) return ROUTES.location;
  return (await isOrganizerSuggestionsOn()) ? ROUTES.interests : getOnboardingInitialRoute();
}
