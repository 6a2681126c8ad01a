import { useFocusEffect } from '@react-navigation/native';
import { useMixedLinkTo, useNetworkStatus, useStableCallback } from 'attendee-common';
import { use } from 'react';
import { ContactError } from '../../contactSync/ContactError';
import { SyncStoppedError } from '../../contactSync/SyncSession';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { ParentNavigationContext } from '../stack/ParentNavigationContext';
import { useStepBack } from '../stack/useStepBack';
import { runManualSync } from './runManualSync';

const BACK_OUT_DELAY_MS = 5000;

/** Syncs while the step has focus, and moves on by the outcome. The sync goes on after a blur; the step stays quiet. */
export function useLoadContacts() {
  const linkTo = useMixedLinkTo();
  const stepBack = useStepBack();
  const parent = use(ParentNavigationContext);
  const { showToast } = useToastNotification();
  const { isConnected } = useNetworkStatus();

  const showFailure = useStableCallback((error: unknown) => {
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

  function backOut() {
    // The host may have put another of the root's screens on top, which going back would pop.
    if (!parent || parent.isFocused()) stepBack();
  }

  useFocusEffect(
    useStableCallback(() => {
      let hasFocus = true;
      let backOutTimer: ReturnType<typeof setTimeout> | undefined;
      runManualSync().then(
        ({ hasContacts }) => {
          if (!hasFocus) return;
          if (!hasContacts) showToast({ message: 'No contacts to sync.' });
          linkTo(`/${Routes.addFriends}`);
        },
        error => {
          if (!hasFocus) return;
          if (error instanceof SyncStoppedError) return backOut();
          showFailure(error);
          backOutTimer = setTimeout(backOut, BACK_OUT_DELAY_MS);
        },
      );
      return () => {
        hasFocus = false;
        clearTimeout(backOutTimer);
      };
    }),
  );
}
