import { OnboardingImage, useT } from 'attendee-common';
import { VStack } from 'pellucine';
import { useState } from 'react';
import { Description } from '../stepFrame/Description';
import { StepContent } from '../stepFrame/StepContent';
import { StepPage } from '../stepFrame/StepPage';
import { VIEWS } from '../telemetry/events';
import { useScreenView } from '../telemetry/useScreenView';
import { ChooseLocationButton } from './ChooseLocationButton';
import { CurrentLocationButton } from './CurrentLocationButton';
import locationStepAnimation from './locationStepAnimation.json';
import { useLocationTraces } from './useLocationTraces';

export function Location() {
  const t = useT();
  const [isSearching, setIsSearching] = useState(false);
  useScreenView(VIEWS.ONBOARDING_LOCATION_PICKER);
  useLocationTraces();

  return (
    <StepPage>
      <StepContent>
        <Description title={t('Where are we making plans?')} />
        <OnboardingImage source={locationStepAnimation} />
        <VStack space="lg">
          <CurrentLocationButton isSearching={isSearching} />
          <ChooseLocationButton isSearching={isSearching} onSearchingChange={setIsSearching} />
        </VStack>
      </StepContent>
    </StepPage>
  );
}
