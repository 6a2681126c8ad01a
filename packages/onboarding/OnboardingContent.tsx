/*
 * Holds the steps back until the hook has named the first one, and shows a spinner meanwhile. The
 * stack then mounts with that step as its start, inside the providers for confirming a skip and
 * for the onboarding's shared state.
 */
import { ConfirmSkipProvider } from 'attendee-social-graph';
import { type Occasion, useOnboardingInitialRoute } from './nextSteps';
import { OnboardingStack } from './OnboardingStack';
import { OnboardingProvider } from './state/OnboardingProvider';
import { CheckOnboardingStepView } from './stepFrame/CheckOnboardingStepView';

/** Nothing is loaded for the steps until the first one is known. */
export function OnboardingContent(occasion: Occasion) {
  const initialRoute = useOnboardingInitialRoute(occasion);
  if (!initialRoute) return <CheckOnboardingStepView />;
  return (
    <ConfirmSkipProvider>
      <OnboardingProvider>
        <OnboardingStack
          initialRoute={initialRoute}
          asksContactsDirectly={occasion.showSocialOnboardingOnly}
        />
      </OnboardingProvider>
    </ConfirmSkipProvider>
  );
}
