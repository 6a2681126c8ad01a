/*
 * Offers to send the code again, and shows a countdown in place of the button while the user
 * waits. A press reads the stored number, starts the wait and registers the number once more.
 * secondsLeft drives the rest: above 0 the effect schedules the next tick, and at 0 the button
 * returns.
 */
import {
  AccountChangedError,
  Logger,
  useIsCurrentScreen,
  useOneAtATime,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { HStack, Pressable, Text } from 'pellucine';
import { useEffect, useState } from 'react';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { getLoggableMessage } from '../../data/client/errorMessages';
import { SocialGraphHttpClient } from '../../data/client/SocialGraphHttpClient';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';
import { useGenericErrorText } from '../phoneNumber/form/useGenericErrorText';
import { useToastWithIcon } from '../phoneNumber/form/useToastWithIcon';

const RESEND_WAIT_SECONDS = 10;

export function ResendCode() {
  const t = useT();
  const showError = useToastWithIcon();
  const genericError = useGenericErrorText();
  const isCurrentScreen = useIsCurrentScreen();
  const [secondsLeft, setSecondsLeft] = useState(0);

  useEffect(() => {
    if (secondsLeft === 0) return undefined;
    // The clock is read because a timer can fire late while the app is in the background. With 10
    // left and 20 seconds gone, 10 - 20 is raised to 0; a negative time counts as 1 second.
    const start = Date.now();
    const timer = setTimeout(() => {
      // More than one if the user was away, reading the message with the code. The phone's clock may have been set back.
      const secondsPassed = Math.max(1, Math.round((Date.now() - start) / 1000));
      setSecondsLeft(Math.max(0, secondsLeft - secondsPassed));
    }, 1000);
    // Without this a tick could still fire after the view is gone.
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  function reportFailure(error: unknown) {
    // The failure belongs to the previous account, so it is neither tracked nor shown.
    if (error instanceof AccountChangedError) return;
    trackEvent({ action: HEAP_EVENTS.RESEND_CODE_FAILED });
    Logger.log('Logger', 'Error resending the code', getLoggableMessage(error));
    // The failure is tracked and logged even if the user has left; just the message depends on the
    // screen.
    if (isCurrentScreen()) showError(genericError);
  }

  const [resend] = useOneAtATime(() =>
    resendCode(() => setSecondsLeft(RESEND_WAIT_SECONDS)).catch(reportFailure),
  );

  return (
    <HStack testID="resend_code" flexWrap="wrap">
      <Text testID="resend_code_label">{t('Didn’t receive a code?')} </Text>
      {secondsLeft > 0 ? (
        <Text>{`00:00:${String(secondsLeft).padStart(2, '0')}`}</Text>
      ) : (
        <Pressable testID="resend_code_button" accessibilityRole="link" hitSlop={13} onPress={resend}>
          <Text underline>{t('Resend code')}</Text>
        </Pressable>
      )}
    </HStack>
  );
}

/** Registering the same number again has the service send a new code. */
async function resendCode(startCountdown: () => void) {
  const phoneNumber = await whileSameAccount(StorageContext.get(ContextKey.PhoneNumber));
  // Starts before the request and before the check for a number, so a failed resend also makes the
  // user wait.
  startCountdown();
  if (!phoneNumber) throw new Error('There is no registered phone number.');
  await whileSameAccount(SocialGraphHttpClient.register(phoneNumber));
  // Reached only once the service has accepted the request, so a failed resend is tracked by
  // reportFailure alone.
  trackEvent({ action: HEAP_EVENTS.RESEND_CODE, params: { Screen: VIEWS.PHONE_NUMBER_VERIFICATION } });
}
