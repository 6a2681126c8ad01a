import { useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import type { SkippableStep } from '../ROUTES';
import { useSkippedStep } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useSkipStep } from './useSkipStep';

/** The longest time for which a step can be seen after the next one, or the host, has begun to slide it out of sight. */
const TRANSITION_MS = 500;

export function SkipButton({ route }: { route: { key: string; name: SkippableStep } }) {
  const t = useT();
  const skipStep = useSkipStep(route.name);
  const { setSkippedStep } = useSkippedStep();
  const [skip, isSkipping] = useOneAtATime(async () => {
    trackEvent({ action: EVENTS.MAYBE_LATER, params: { screen: route.name } });
    // In a later turn: where the next step is known, this one is left as it is.
    const lookup = setTimeout(() => setSkippedStep(route.key));
    await skipStep().finally(() => {
      clearTimeout(lookup);
      // By then the user may have gone back, and skipped another one.
      setTimeout(() => setSkippedStep(key => (key === route.key ? undefined : key)), TRANSITION_MS);
    });
  });

  return (
    <Button variant="link" px="$2" isDisabled={isSkipping} onPress={skip}>
      <ButtonText>{t('Skip')}</ButtonText>
    </Button>
  );
}
