import { OnboardingImage, useT } from 'attendee-common';
import { VStack } from 'pellucine';
import { Description } from '../stepFrame/Description';
import { StepContent } from '../stepFrame/StepContent';
import { StepPage } from '../stepFrame/StepPage';
import { VIEWS } from '../telemetry/events';
import { useScreenView } from '../telemetry/useScreenView';
import { ChooseLocationButton } from './ChooseLocationButton';
import { CurrentLocationButton } from './CurrentLocationButton';
import locationStepAnimation from './locationStepAnimation.json';
import { useCurrentLocation } from './useCurrentLocation';
import { useLocationTraces } from './useLocationTraces';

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
