/*
 * Shows the text button at the end of the header that leaves the flow. Its text depends on the
 * display type and on whether `addFriends` is the current step: in first-run onboarding that step
 * reads "Finish" and the others "Skip", elsewhere "Close" and "Cancel".
 */
import { useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

interface Props {
  action: () => void;
  displayType: OnboardingDisplayType;
  route: { name: string };
}

export function DismissButton({ action, displayType, route }: Props) {
  const t = useT();
  const texts =
    displayType === OnboardingDisplayType.ONBOARDING
      ? { lastStep: t('Finish'), earlierStep: t('Skip') }
      : { lastStep: t('Close'), earlierStep: t('Cancel') };

  // Tracked before the action runs, so a press that merely opens the confirmation sheet is counted
  // too.
  function dismiss() {
    trackEvent({ action: HEAP_EVENTS.DISMISS_BUTTON_CLICKED });
    action();
  }

  return (
    <Button testID="dismiss_button" variant="link" ml="auto" px="$2" onPress={dismiss}>
      <ButtonText>{route.name === Routes.addFriends ? texts.lastStep : texts.earlierStep}</ButtonText>
    </Button>
  );
}
