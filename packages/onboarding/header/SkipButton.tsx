import { useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import type { SkippableStep } from '../ROUTES';
import { useSkippedStep } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useSkipStep } from './useSkipStep';

export function SkipButton({ route }: { route: { key: string; name: SkippableStep } }) {
  const t = useT();
  const skipStep = useSkipStep(route.name);
  const { setSkippedStep } = useSkippedStep();
  const [skip, isSkipping] = useOneAtATime(async () => {
    trackEvent({ action: EVENTS.MAYBE_LATER, params: { screen: route.name } });
    setSkippedStep(route.key);
    await skipStep().finally(() => setSkippedStep(undefined));
  });

  return (
    <Button variant="link" px="$2" isDisabled={isSkipping} onPress={skip}>
      <ButtonText>{t('Skip')}</ButtonText>
    </Button>
  );
}
