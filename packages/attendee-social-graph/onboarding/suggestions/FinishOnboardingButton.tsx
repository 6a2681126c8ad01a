/*
 * Renders a link-style button that tracks the finish event and then closes the screen. It doesn't
 * look at the display type, so whoever renders it decides when finishing is on offer.
 */
import { useCloseScreen, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

export function FinishOnboardingButton() {
  const t = useT();
  const closeScreen = useCloseScreen();

  function finish() {
    trackEvent({ action: HEAP_EVENTS.FINISH_ONBOARDING_CLICKED });
    closeScreen();
  }

  return (
    <Button testID="finish-onboarding-button" size="lg" variant="link" onPress={finish}>
      <ButtonText testID="finish-onboarding-button-text">{t("Let's get to the fun stuff")}</ButtonText>
    </Button>
  );
}
