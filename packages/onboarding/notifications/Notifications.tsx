/*
 * Shows the step that asks for notifications, with a single button. A press runs the handler from
 * useNotificationPermissions, which asks, reports the answer and leads on, so the page itself
 * never deals with the answer.
 */
import { OnboardingImage, useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { Description } from '../stepFrame/Description';
import { StepContent } from '../stepFrame/StepContent';
import { StepPage } from '../stepFrame/StepPage';
import { VIEWS } from '../telemetry/events';
import { useScreenView } from '../telemetry/useScreenView';
import notificationsAnimation from './notificationsAnimation.json';
import { useNotificationPermissions } from './useNotificationPermissions';

export function Notifications() {
  const t = useT();
  const { allowNotificationsHandler } = useNotificationPermissions();
  // The handler awaits the lookup of the next step as well as the permission, so the button stays
  // disabled through both.
  const [allow, isRunning] = useOneAtATime(allowNotificationsHandler);
  useScreenView(VIEWS.ONBOARDING_NOTIFICATIONS);

  return (
    <StepPage>
      <StepContent>
        <Description title={t('Want to hear about cool stuff?')} />
        <OnboardingImage source={notificationsAnimation} />
        <Button size="sm" rounded="$full" isDisabled={isRunning} onPress={allow}>
          <ButtonText>{t('Allow notifications')}</ButtonText>
        </Button>
      </StepContent>
    </StepPage>
  );
}
