import {
  getFeatureFlagWithAttributes,
  locales,
  useCloseScreen,
  useIsCurrentScreen,
  useMixedLinkTo,
} from 'attendee-common';
import { getOnboardingInitialRoute } from 'attendee-social-graph';
import { ROUTES } from '../ROUTES';
import { useIsUserLoggedIn } from '../useIsUserLoggedIn';
import { isOrganizerSuggestionsOn } from './isOrganizerSuggestionsOn';

export interface MoveOptions {
  /** Asked once the next step is known, which can take long. */
  isWanted?: () => boolean;
}

/** What follows the question about notifications. Does nothing if the user has left the step in the meantime. */
export function useNavigationAfterNotificationScreen() {
  const { loggedIn } = useIsUserLoggedIn();
  const linkTo = useMixedLinkTo();
  const closeScreen = useCloseScreen();
  const isCurrentScreen = useIsCurrentScreen();

  return async ({ isWanted = () => true }: MoveOptions = {}) => {
    const route = loggedIn ? await findNextRoute() : undefined;
    if (!isCurrentScreen() || !isWanted()) return;
    if (route) linkTo(`/${route}`);
    else closeScreen();
  };
}

async function findNextRoute() {
  if (await isOrganizerSuggestionsOn()) return ROUTES.interests;
  return (await isSocialGraphOn()) ? getOnboardingInitialRoute() : undefined;
}

const isSocialGraphOn = () =>
  getFeatureFlagWithAttributes('enable_social_graph_onboarding', 'anonymous', false, {
    location: locales.country(),
  });
