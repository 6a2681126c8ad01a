/*
 * Shows a centred spinner in a step's frame for as long as the first step is undecided.
 */
import { LoadingSpinner } from 'attendee-common';
import { Center } from 'pellucine';
import { StepPage } from '../stepFrame/StepPage';

export function CheckOnboardingStepView() {
  return (
    <StepPage>
      <Center testID="CheckOnboardingStepView" flex={1}>
        <LoadingSpinner size="large" />
      </Center>
    </StepPage>
  );
}
