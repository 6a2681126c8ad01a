import { Center, Spinner } from 'pellucine';
import { ClosablePage } from '../stack/ClosablePage';
import { useLeaveFlow } from '../stack/useLeaveFlow';

export function CheckOnboardingStepView({ isSocialGraphApp }: { isSocialGraphApp: boolean }) {
  const leaveFlow = useLeaveFlow(isSocialGraphApp);
  return (
    <ClosablePage onClose={leaveFlow} closeButtonTestID="check-onboarding-step-view-close-button">
      <Center testID="CheckOnboardingStepView" flex={1}>
        <Spinner size="large" />
      </Center>
    </ClosablePage>
  );
}
