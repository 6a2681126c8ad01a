/*
 * Shows the first step, where the user picks a place by the device's position or by a search. Both
 * buttons share one attempt to locate: the first starts it, and opening the search through the
 * second stops it, so that a late position can't take the user away from the sheet. The step also
 * records its view and times how long it takes to be drawn.
 */
import { OnboardingImage, useT, useViewTracing } from 'attendee-common';
import { VStack } from 'pellucine';
import { useEffect } from 'react';
import { Description } from '../stepFrame/Description';
import { StepContent } from '../stepFrame/StepContent';
import { StepPage } from '../stepFrame/StepPage';
import { VIEWS } from '../telemetry/events';
import { telemetry } from '../telemetry/telemetry';
import { useScreenView } from '../telemetry/useScreenView';
import { ChooseLocationButton } from './ChooseLocationButton';
import { CurrentLocationButton } from './CurrentLocationButton';
import locationStepAnimation from './locationStepAnimation.json';
import { useCurrentLocation } from './useCurrentLocation';

export function Location() {
  const t = useT();
  const { isLocating, chooseCurrentLocation, stopLocating } = useCurrentLocation();
  useScreenView(VIEWS.ONBOARDING_LOCATION_PICKER);
  useLocationTraces();

  return (
    <StepPage>
      <StepContent>
        <Description title={t('Where are we making plans?')} />
        <OnboardingImage source={locationStepAnimation} />
        <VStack space="lg">
          <CurrentLocationButton isLocating={isLocating} onPress={chooseCurrentLocation} />
          <ChooseLocationButton onOpen={stopLocating} />
        </VStack>
      </StepContent>
    </StepPage>
  );
}

/** Times the first step until it's drawn, which also ends the start of the onboarding, and traces its view. */
function useLocationTraces() {
  useViewTracing(VIEW);

  useEffect(() => {
    telemetry.startTrace(TIME_TO_INTERACT);
    // Waits for the next frame, since the effect itself may run before the step is on the screen.
    // Ending the traces right here would make them too short.
    requestAnimationFrame(() => {
      telemetry.stopStartupTrace('onboarding');
      telemetry.stopTrace(TIME_TO_INTERACT);
    });
  }, []);
}

/**
 * Made once for the module, so that starting and stopping refer to the same trace. The functions
 * above read these only when they run, after the module has loaded.
 */
const VIEW = telemetry.view('ReactNative.Onboarding');
const TIME_TO_INTERACT = telemetry.ttiTrace('ReactLocation');
