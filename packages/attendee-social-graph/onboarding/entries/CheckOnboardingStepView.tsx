/*
 * Shows a spinner on a page that can be closed. It decides nothing itself; isSocialGraphApp only
 * tells useLeaveFlow how to leave when the close button is pressed.
 */
import { LoadingSpinner } from 'attendee-common';
import { Center } from 'pellucine';
import { ClosablePage } from '../stack/ClosablePage';
import { useLeaveFlow } from '../stack/useLeaveFlow';

export function CheckOnboardingStepView({ isSocialGraphApp }: { isSocialGraphApp: boolean }) {
  const leaveFlow = useLeaveFlow(isSocialGraphApp);
  return (
    <ClosablePage onClose={leaveFlow} closeButtonTestID="check-onboarding-step-view-close-button">
      <Center testID="CheckOnboardingStepView" flex={1}>
        <LoadingSpinner size="large" />
      </Center>
    </ClosablePage>
  );
}
