import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSkippedStep } from '../state/OnboardingProvider';
import { CheckOnboardingStepView } from './CheckOnboardingStepView';

/** Takes a step out of sight as soon as it is skipped. It stays mounted, as the user may come back to it. */
export function StepLayout({ stepKey, children }: { stepKey: string; children: ReactNode }) {
  const isSkipped = useSkippedStep().skippedStep === stepKey;
  return (
    <>
      <View style={{ flex: 1, display: isSkipped ? 'none' : 'flex' }}>{children}</View>
      {isSkipped && <CheckOnboardingStepView />}
    </>
  );
}
