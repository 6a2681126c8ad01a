import {
  getFeatureFlag,
  getFeatureFlagWithAttributes,
  locales,
  type QVLocation,
  useCloseScreen,
  useIsCurrentScreen,
  useMixedLinkTo,
  whileSameAccount,
} from 'attendee-common';
import { getOnboardingInitialRoute } from 'attendee-social-graph';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { fetchSuggestedOrganizers } from './data/fetchSuggestedOrganizers';
import type { Interest } from './data/Interest';
import { ROUTES } from './ROUTES';
import { useSuggestedOrganizers } from './state/OnboardingProvider';
import { EVENTS } from './telemetry/events';
import { trackEvent } from './telemetry/telemetry';
import { useIsUserLoggedIn } from './useIsUserLoggedIn';

// The order of the steps, from the first to the last. What a step's button and its "Skip" lead to is the same.

export interface Occasion {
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
  if (showSocialOnboardingOnly) return getOnboardingInitialRoute();
  if (!hasSeenOnboardingBefore) return ROUTES.location;
  return (await isOrganizerSuggestionsOn()) ? ROUTES.interests : getOnboardingInitialRoute();
}

interface MoveOptions {
  /** Asked once the next step is known, which can take long. */
  isWanted?: () => boolean;
}

/** What follows the location. */
export function useNavigationToNotificationScreen() {
  const moveOn = useMoveOn();
  const navigateAfterNotificationScreen = useNavigationAfterNotificationScreen();

  return async function navigateToNotificationScreen(options?: MoveOptions) {
    if (asksForNotifications()) moveOn(ROUTES.notifications);
    else await navigateAfterNotificationScreen(options);
  };
}

/** Older versions of Android allow notifications without a question. */
const asksForNotifications = () =>
  Platform.OS === 'ios' || (Platform.OS === 'android' && Number(Platform.Version) >= 33);

/** What follows the question about notifications. For a guest, this was the last step. */
export function useNavigationAfterNotificationScreen() {
  const { loggedIn } = useIsUserLoggedIn();
  const moveOn = useMoveOn();

  return async ({ isWanted = () => true }: MoveOptions = {}) => {
    const step = loggedIn ? await findStepAfterNotifications() : undefined;
    if (isWanted()) moveOn(step);
  };
}

async function findStepAfterNotifications() {
  if (await isOrganizerSuggestionsOn()) return ROUTES.interests;
  return (await isSocialGraphOn()) ? getOnboardingInitialRoute() : undefined;
}

/** Whether the onboarding leads to interests and suggested organizers instead of the social steps. */
const isOrganizerSuggestionsOn = () => getFeatureFlag('enable_organizer_suggestions_onboarding');

const isSocialGraphOn = () =>
  getFeatureFlagWithAttributes('enable_social_graph_onboarding', 'anonymous', false, {
    location: locales.country(),
  });

interface Choices {
  location?: QVLocation;
  interests: readonly Interest[];
}

/**
 * What follows the interests: organizers for them, if there are any near the location. These are the last step.
 * Rejects if the user changes in the meantime: the next one still has the step to take.
 */
export function useNavigationAfterInterests() {
  const moveOn = useMoveOn();
  const isCurrentScreen = useIsCurrentScreen();
  const { setSuggestedOrganizers } = useSuggestedOrganizers();

  return async ({ location, interests }: Choices) => {
    const placeId = location?.place_id;
    const suggestions = placeId ? await whileSameAccount(findSuggestions(placeId, interests)) : undefined;
    if (!suggestions?.size) return moveOn(undefined);
    if (isCurrentScreen()) setSuggestedOrganizers(suggestions);
    moveOn(ROUTES.suggestedOrganizers);
  };
}

async function findSuggestions(placeId: string, selectedInterests: readonly Interest[]) {
  try {
    return await fetchSuggestedOrganizers({ placeId, selectedInterests });
  } catch {
    trackEvent({ action: EVENTS.SUGGESTED_ORGANIZERS_LOAD_ERROR });
    return undefined;
  }
}

/** Opens a step; without one, the onboarding ends. Does nothing if the user has left the present step meanwhile. */
function useMoveOn() {
  const linkTo = useMixedLinkTo();
  const closeScreen = useCloseScreen();
  const isCurrentScreen = useIsCurrentScreen();

  return (step: string | undefined) => {
    if (!isCurrentScreen()) return;
    if (step) linkTo(`/${step}`);
    else closeScreen();
  };
}
