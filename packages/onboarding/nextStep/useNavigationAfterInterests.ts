import {
  type QVLocation,
  useCloseScreen,
  useIsCurrentScreen,
  useMixedLinkTo,
  whileSameAccount,
} from 'attendee-common';
import { fetchSuggestedOrganizers } from '../data/fetchSuggestedOrganizers';
import type { Interest } from '../data/Interest';
import { ROUTES } from '../ROUTES';
import { useSuggestedOrganizers } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';

interface Choices {
  location?: QVLocation;
  interests: readonly Interest[];
}

/**
 * Leads to organizers for the user's interests, if there are any near the location. Else the onboarding ends.
 * Rejects if the user changes in the meantime: the next one still has the step to take.
 */
export function useNavigationAfterInterests() {
  const linkTo = useMixedLinkTo();
  const closeScreen = useCloseScreen();
  const isCurrentScreen = useIsCurrentScreen();
  const { setSuggestedOrganizers } = useSuggestedOrganizers();

  return async ({ location, interests }: Choices) => {
    const placeId = location?.place_id;
    const suggestions = placeId ? await whileSameAccount(findSuggestions(placeId, interests)) : undefined;
    if (!isCurrentScreen()) return;
    if (suggestions?.size) {
      setSuggestedOrganizers(suggestions);
      linkTo(`/${ROUTES.suggestedOrganizers}`);
    } else closeScreen();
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
