/*
 * Works out, for the signed-in user, which organizer the reminder should offer. Once sign-in is
 * known, an effect asks the feature flag, then goes from past orders through the eligibility check
 * to the organizer's profile and badge. The result is kept together with the session it belongs
 * to, and each render compares that session with the present one.
 */
import { useEffect, useState } from 'react';
import { useSession } from '../../account/useSession';
import { trackEvent } from '../../analytics/trackEvent';
import { useAuth } from '../../authentication/useAuth';
import { Logger } from '../../logger/Logger';
import { getOrganizerProfileData } from '../organizerRecommendations/getOrganizerProfileData';
import { getPastOrders } from '../organizerRecommendations/getPastOrders';
import { checkEligibility } from './checkEligibility';
import {
  createBaseReminderState,
  type FollowOrganizerReminderState,
  INITIAL_IDLE_STATE,
  INITIAL_LOADING_STATE,
} from './FollowOrganizerReminderState';
import {
  FOLLOW_REMINDER_HEAP_CATEGORIES,
  FOLLOW_REMINDER_HEAP_EVENTS,
  reminderTraces,
} from './followReminderTelemetry';
import { isOrganizerRecommendationEnabled } from './isOrganizerRecommendationEnabled';

/** Whom the signed-in user may be asked to follow. Worked out once for each sign-in; whoever left takes it along. */
export function useFollowOrganizerReminderData(): FollowOrganizerReminderState {
  const { loading, loggedIn } = useAuth();
  // Undefined while authentication is loading, so that the hook shows loading then and idle only
  // once the user is known to be signed out.
  const isSignedIn = loading ? undefined : loggedIn;
  const session = useSession();
  const [found, setFound] = useState({ session, state: INITIAL_LOADING_STATE });

  useEffect(() => {
    if (!isSignedIn) return;
    let isCurrent = true;

    async function evaluate(isEnabled: boolean) {
      if (!isCurrent) return;
      const state = isEnabled ? await loadReminder() : INITIAL_IDLE_STATE;
      // Checked again because sign-out or a new session may have come while the requests ran.
      if (!isCurrent) return;
      setFound({ session, state });
      if (state.error) {
        trackEvent({
          action: FOLLOW_REMINDER_HEAP_EVENTS.ORGANIZER_RECOMMENDATION_LOAD_ERROR,
          category: FOLLOW_REMINDER_HEAP_CATEGORIES.FOLLOW_REMINDER,
        });
      }
    }

    // `evaluate` may run a second time, when the flag's answer comes late; it then loads again and
    // sets the state anew.
    isOrganizerRecommendationEnabled(evaluate).then(evaluate);
    return () => {
      isCurrent = false;
    };
  }, [isSignedIn, session]);

  if (isSignedIn === false) return INITIAL_IDLE_STATE;
  // In the first render after a change of session, `found` still holds the former user's result;
  // the comparison hides it until the effect has set a new one.
  return found.session === session ? found.state : INITIAL_LOADING_STATE;
}

async function loadReminder(): Promise<FollowOrganizerReminderState> {
  try {
    const { orderData } = await checkEligibility(await getPastOrders(reminderTraces.pastOrders));
    if (!orderData) return INITIAL_IDLE_STATE;
    const { logoUrl, showBadge } = await getOrganizerProfileData(
      orderData.organizerId,
      reminderTraces.profile,
      reminderTraces.badge,
    );
    return createBaseReminderState({ isEligible: true, ...orderData, organizerLogoUrl: logoUrl, showBadge });
  } catch (error) {
    Logger.error('[useFollowOrganizerReminderData] Error:', error);
    return createBaseReminderState({ error: error instanceof Error ? error : new Error('Unknown error') });
  }
}
