/*
 * Provides the action behind dismissing a step. It first broadcasts the step's state to the host,
 * then splits by display type: the first-run onboarding tracks the dismissal and closes its
 * screen, while other display types leave through useLeaveFlow, which returns to where the flow
 * was opened.
 */
import { useCloseScreen } from 'attendee-common';
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { broadcastOnboardingStepDismissedIfNeeded } from '../../permissions/onboardingBroadcasts';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';
import { useLeaveFlow } from './useLeaveFlow';

interface DismissOptions {
  route: { name: string };
  displayType?: OnboardingDisplayType;
  isSocialGraphApp?: boolean;
}

/** Ends the onboarding on this step, and tells the host what is still missing. */
export function useOnboardingDismiss({ route, displayType, isSocialGraphApp }: DismissOptions) {
  const closeScreen = useCloseScreen();
  const leaveFlow = useLeaveFlow(isSocialGraphApp);

  return () => {
    // This comes before the branch so that both ways out report to the host.
    broadcastOnboardingStepDismissedIfNeeded(route);
    if (displayType !== OnboardingDisplayType.ONBOARDING) return leaveFlow();
    trackEvent({
      action: HEAP_EVENTS.MAYBE_LATER,
      params: { Screen: getTrackedScreenName(route.name), Category: 'Onboarding' },
    });
    closeScreen();
  };
}

function getTrackedScreenName(routeName: string) {
  switch (routeName) {
    case Routes.addPhoneNumber:
      return VIEWS.PHONE_NUMBER_REGISTER;
    case Routes.verifyPhoneNumber:
      return VIEWS.PHONE_NUMBER_VERIFICATION;
    case Routes.contactsPermissions:
      return VIEWS.ONBOARDING_SYNC_CONTACTS;
    // Steps outside these three, such as the suggestions, have no view name here, yet their event
    // is still sent.
    default:
      return '';
  }
}
