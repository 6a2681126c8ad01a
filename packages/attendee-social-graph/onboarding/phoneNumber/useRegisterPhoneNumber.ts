/*
 * Registers a phone number with the social graph service, stores it in StorageContext and moves on
 * to the verification step. The callback handed to the form goes through useOneAtATime, and both
 * of its outcomes first check that this step is still the current screen, so a late response
 * neither navigates nor shows a toast.
 */
import {
  AccountChangedError,
  useIsCurrentScreen,
  useMixedLinkTo,
  useOneAtATime,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { getErrorMessage } from '../../data/client/errorMessages';
import { SocialGraphHttpClient } from '../../data/client/SocialGraphHttpClient';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useGenericErrorText } from './form/useGenericErrorText';
import { useToastWithIcon } from './form/useToastWithIcon';

/** The service's message when the number or the account is already linked to another. */
const NUMBER_MISMATCH = 'user id and phone number do not match our records';

export function useRegisterPhoneNumber() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const showError = useToastWithIcon();
  const genericError = useGenericErrorText();
  const isCurrentScreen = useIsCurrentScreen();

  function goOn() {
    if (isCurrentScreen()) linkTo(`/${Routes.verifyPhoneNumber}`);
  }

  function reportFailure(error: unknown) {
    // An account change or a step already left ends silently, with neither a toast nor an event.
    if (error instanceof AccountChangedError || !isCurrentScreen()) return;
    if (getErrorMessage(error) === NUMBER_MISMATCH) {
      trackEvent({ action: HEAP_EVENTS.PHONE_NUMBER_DO_NOT_MATCH_TOAST });
      showError(
        t(
          "This number can't be registered: it's linked to another email, or the email has a different number.",
        ),
      );
    } else {
      trackEvent({ action: HEAP_EVENTS.GENERIC_ERROR_MESSAGE_TOAST });
      showError(genericError);
    }
  }

  // Both handlers go to one then, so an error thrown by goOn doesn't end up in reportFailure.
  return useOneAtATime((phoneNumber: string) => registerAndStore(phoneNumber).then(goOn, reportFailure));
}

async function registerAndStore(phoneNumber: string) {
  // Storing waits for the registration: a rejected number leaves the stored one as it was.
  await whileSameAccount(SocialGraphHttpClient.register(phoneNumber));
  await StorageContext.put(ContextKey.PhoneNumber, phoneNumber);
}
