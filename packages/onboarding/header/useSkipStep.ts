import { fireAndForget, LOCAL_STORAGE_FLAGS, storage, useCloseScreen } from 'attendee-common';
import { useNavigationAfterInterests } from '../nextStep/useNavigationAfterInterests';
import { useNavigationAfterNotificationScreen } from '../nextStep/useNavigationAfterNotificationScreen';
import { useNavigationToNotificationScreen } from '../nextStep/useNavigationToNotificationScreen';
import { type OnboardingStep, ROUTES } from '../ROUTES';
import { useInterests, useLocation } from '../state/OnboardingProvider';

/** Leads on without the user's answer. The reminders later ask again for a skipped location or notifications. */
export function useSkipStep(step: OnboardingStep) {
  const navigateToNotificationScreen = useNavigationToNotificationScreen();
  const navigateAfterNotificationScreen = useNavigationAfterNotificationScreen();
  const navigateAfterInterests = useNavigationAfterInterests();
  const closeScreen = useCloseScreen();
  const { location } = useLocation();
  const { allInterests } = useInterests();

  return async () => {
    switch (step) {
      case ROUTES.location:
        remember(LOCAL_STORAGE_FLAGS.HAS_SKIPPED_LOCATION_SCREEN);
        return navigateToNotificationScreen();
      case ROUTES.notifications:
        remember(LOCAL_STORAGE_FLAGS.HAS_SKIPPED_NOTIFICATIONS_SCREEN);
        return navigateAfterNotificationScreen();
      case ROUTES.interests:
        return navigateAfterInterests({ location, interests: allInterests });
      case ROUTES.suggestedOrganizers:
        return closeScreen();
    }
  };
}

/** Nobody waits for it, and the user goes on without it. */
const remember = (flag: string) => void fireAndForget(flag, () => storage.set(flag, 'true'));
