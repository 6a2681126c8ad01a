import { Center, Spinner } from 'pellucine';
import { StepPage } from '../stepFrame/StepPage';

export function CheckOnboardingStepView() {
  return (
    <StepPage>
      <Center testID="CheckOnboardingStepView" flex={1}>
        <Spinner size="large" />
      </Center>
    </StepPage>
  );
}
