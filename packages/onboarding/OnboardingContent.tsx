import { ConfirmSkipProvider } from 'attendee-social-graph';
import { useOnboardingInitialRoute } from './nextSteps';
import { OnboardingStack } from './OnboardingStack';
import { OnboardingProvider } from './state/OnboardingProvider';
import { CheckOnboardingStepView } from './stepFrame/CheckOnboardingStepView';

interface OnboardingContentProps {
  hasSeenOnboardingBefore: boolean;
  showSocialOnboardingOnly: boolean;
}

/** Nothing is loaded for the steps until the first one is known. */
export function OnboardingContent({
  hasSeenOnboardingBefore,
  showSocialOnboardingOnly,
}: OnboardingContentProps) {
  const initialRoute = useOnboardingInitialRoute({ hasSeenOnboardingBefore, showSocialOnboardingOnly });
  if (!initialRoute) return <CheckOnboardingStepView />;
  return (
    <ConfirmSkipProvider>
      <OnboardingProvider>
        <OnboardingStack initialRoute={initialRoute} asksContactsDirectly={showSocialOnboardingOnly} />
      </OnboardingProvider>
    </ConfirmSkipProvider>
  );
}
