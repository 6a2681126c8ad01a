import { OnboardingImage, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { Description } from '../stepFrame/Description';
import { StepContent } from '../stepFrame/StepContent';
import { StepPage } from '../stepFrame/StepPage';
import { VIEWS } from '../telemetry/events';
import { useScreenView } from '../telemetry/useScreenView';
import { useSingleRun } from '../useSingleRun';
import notificationsAnimation from './notificationsAnimation.json';
import { useNotificationPermissions } from './useNotificationPermissions';

export function Notifications() {
  const t = useT();
  const { allowNotificationsHandler } = useNotificationPermissions();
  const { run: allow, isRunning } = useSingleRun(allowNotificationsHandler);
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
