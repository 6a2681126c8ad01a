/*
 * Connects the contact sync to navigation. Each focus calls runManualSync and sorts its outcome:
 * success leads to the suggestions, missing consent to the permissions step, a stopped sync
 * straight back, and another failure to a toast with a delayed step back. The flag hasFocus
 * belongs to one focus period, so an outcome that arrives after a blur is dropped.
 */
import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useMixedLinkTo, useNetworkStatus, useStableCallback } from 'attendee-common';
import { ContactError } from '../../contactSync/ContactError';
import { runManualSync } from '../../contactSync/runManualSync';
import { SyncStoppedError } from '../../contactSync/SyncSession';
import { NoConsentError } from '../../contactSync/syncConsent';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { useStepBack } from '../stack/useStepBack';

/**
 * Runs from the moment the failure toast is shown, which stays readable on this step meanwhile.
 */
const BACK_OUT_DELAY_MS = 5000;

/** Syncs while the step has focus, and moves on by the outcome. The sync goes on after a blur; the step stays quiet. */
export function useLoadContacts() {
  const linkTo = useMixedLinkTo();
  const navigation = useNavigation();
  const stepBack = useStepBack();
  const { showToast } = useToastNotification();
  const { isConnected } = useNetworkStatus();

  const showFailure = useStableCallback((error: unknown) => {
    // Checked before the connection: these errors carry a message fit for the user, which is shown
    // even when offline.
    if (error instanceof ContactError) {
      showToast({ message: error.message });
    } else if (isConnected === false) {
      trackEvent({ action: HEAP_EVENTS.NETWORK_CONNECTION_LOST });
      showToast({ message: 'Network connection lost. Please check your internet connection.' });
    } else {
      trackEvent({ action: HEAP_EVENTS.UNEXPECTED_ERROR_OCCURRED_TOAST });
      showToast({ message: `An unexpected error occurred. Please try again. ${String(error)}` });
    }
  });

  // The callback keeps its identity across renders; a changing one would make useFocusEffect clean
  // up and sync again while the step has focus.
  useFocusEffect(
    useStableCallback(() => {
      let hasFocus = true;
      let backOutTimer: ReturnType<typeof setTimeout> | undefined;
      runManualSync().then(
        ({ hasContacts }) => {
          if (!hasFocus) return;
          // An empty address book is no failure: the toast appears and the flow still moves on.
          if (!hasContacts) showToast({ message: 'No contacts to sync.' });
          linkTo(`/${Routes.addFriends}`);
        },
        error => {
          if (!hasFocus) return;
          // Replaces this step, so that going back from the permissions step doesn't land here and
          // ask again.
          if (error instanceof NoConsentError)
            return navigation.dispatch(StackActions.replace(Routes.contactsPermissions));
          // No toast and no delay, since nothing went wrong that the user should read about.
          if (error instanceof SyncStoppedError) return stepBack();
          showFailure(error);
          backOutTimer = setTimeout(stepBack, BACK_OUT_DELAY_MS);
        },
      );
      return () => {
        hasFocus = false;
        // Without this, a user who left within the five seconds would be taken back a second time.
        // Clearing undefined does nothing.
        clearTimeout(backOutTimer);
      };
    }),
  );
}
