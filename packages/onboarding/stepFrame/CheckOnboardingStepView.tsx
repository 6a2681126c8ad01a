import { LoadingSpinner } from 'attendee-common';
import { Center } from 'pellucine';
import { StepPage } from './StepPage';

/** Until it is known which step comes next. */
export const CheckOnboardingStepView = () => (
  <StepPage>
    <Center testID="CheckOnboardingStepView" flex={1}>
      <LoadingSpinner size="large" />
    </Center>
  </StepPage>
);
