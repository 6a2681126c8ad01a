import { useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import type { OnboardingStep } from '../ROUTES';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useSkipStep } from './useSkipStep';

export function SkipButton({ route }: { route: { name: OnboardingStep } }) {
  const t = useT();
  const skipStep = useSkipStep(route.name);
  const [skip] = useOneAtATime(async () => {
    trackEvent({ action: EVENTS.MAYBE_LATER, params: { screen: route.name } });
    await skipStep();
  });

  return (
    <Button variant="link" px="$2" onPress={skip}>
      <ButtonText>{t('Skip')}</ButtonText>
    </Button>
  );
}
