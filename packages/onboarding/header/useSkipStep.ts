/*
 * Gives the skip button one function that fits the current step. Location and notifications leave
 * a stored flag behind, interests drops its selection, and the last step closes the screen.
 */
import { fireAndForget, LOCAL_STORAGE_FLAGS, storage, useCloseScreen } from 'attendee-common';
import {
  useNavigationAfterInterests,
  useNavigationAfterNotificationScreen,
  useNavigationToNotificationScreen,
} from '../nextSteps';
import { ROUTES, type SkippableStep } from '../ROUTES';
import { useInterests, useLocation } from '../state/OnboardingProvider';

/** Leads on without the user's answer. The reminders later ask again for a skipped location or notifications. */
export function useSkipStep(step: SkippableStep) {
  const navigateToNotificationScreen = useNavigationToNotificationScreen();
  const navigateAfterNotificationScreen = useNavigationAfterNotificationScreen();
  const navigateAfterInterests = useNavigationAfterInterests();
  const closeScreen = useCloseScreen();
  const { location } = useLocation();
  const { allInterests, clearSelection } = useInterests();

  // The record type demands an entry for each skippable step, so a new one can't be forgotten
  // here.
  const skips: Record<SkippableStep, () => unknown> = {
    [ROUTES.location]: () => {
      remember(LOCAL_STORAGE_FLAGS.HAS_SKIPPED_LOCATION_SCREEN);
      return navigateToNotificationScreen();
    },
    [ROUTES.notifications]: () => {
      remember(LOCAL_STORAGE_FLAGS.HAS_SKIPPED_NOTIFICATIONS_SCREEN);
      return navigateAfterNotificationScreen();
    },
    [ROUTES.interests]: () => {
      clearSelection();
      // With nothing picked, all interests stand in for a choice in what follows.
      return navigateAfterInterests({ location, interests: allInterests });
    },
    [ROUTES.suggestedOrganizers]: closeScreen,
  };
  // Being async, it returns a promise for each step and turns a thrown error into a rejection,
  // which the button's finally relies on.
  return async () => skips[step]();
}

/** Nobody waits for it, and the user goes on without it. */
const remember = (flag: string) => void fireAndForget(flag, () => storage.set(flag, 'true'));
