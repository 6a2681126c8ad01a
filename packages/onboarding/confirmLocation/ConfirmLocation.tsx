/*
 * Shows the chosen city and stores it once the user confirms. The place comes from the
 * onboarding's shared state, and both ways out lead to the notifications step. Without a place
 * there is nothing to confirm, so the screen logs that and moves on by itself.
 */
import { Logger, OnboardingImage, setSelectedLocation, useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { useEffect, useEffectEvent } from 'react';
import { useNavigationToNotificationScreen } from '../nextSteps';
import { useLocation } from '../state/OnboardingProvider';
import { Description } from '../stepFrame/Description';
import { StepContent } from '../stepFrame/StepContent';
import { StepPage } from '../stepFrame/StepPage';
import { VIEWS } from '../telemetry/events';
import { useScreenView } from '../telemetry/useScreenView';
import confirmLocationAnimation from './confirmLocationAnimation.json';

/** Stores the place that was picked in the search. */
export function ConfirmLocation() {
  const t = useT();
  const { location } = useLocation();
  const navigateToNotificationScreen = useNavigationToNotificationScreen();
  useScreenView(VIEWS.ONBOARDING_CONFIRM_LOCATION);

  // An effect event reads the location of the latest render, although the effect below runs only
  // on mount.
  const moveOnWithoutLocation = useEffectEvent(() => {
    if (location) return;
    Logger.log('ERROR - No location found in ConfirmLocation. Skipping to next onboarding screen.');
    navigateToNotificationScreen();
  });
  useEffect(() => {
    // As the stack's first screen, this one can navigate only after the stack's own effects.
    const timer = setTimeout(() => moveOnWithoutLocation());
    // A screen that is removed before the timer fires must not navigate any more.
    return () => clearTimeout(timer);
  }, []);

  const [confirm] = useOneAtATime(async () => {
    // Stored before the navigation begins, so the next step already finds the new place.
    if (location) setSelectedLocation(location);
    await navigateToNotificationScreen();
  });

  return (
    <StepPage>
      <StepContent>
        <Description title={t('Nice, {city} is great.', { city: location?.name ?? '' })} />
        <OnboardingImage source={confirmLocationAnimation} />
        <Button size="sm" rounded="$full" mx="$16" onPress={confirm}>
          <ButtonText>{t('Continue')}</ButtonText>
        </Button>
      </StepContent>
    </StepPage>
  );
}
