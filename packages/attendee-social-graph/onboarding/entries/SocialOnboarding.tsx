import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { TTI_TRACES } from '../../telemetry/traces';
import { useDevTracing } from '../../telemetry/useDevTracing';
import { getSocialOnboardingScreens } from '../stack/getSocialOnboardingScreens';
import { OnboardingStack } from '../stack/OnboardingStack';
import { CheckOnboardingStepView } from './CheckOnboardingStepView';
import { EntryFrame } from './EntryFrame';
import { useOnboardingInitialRoute } from './useOnboardingInitialRoute';

/** Each is "true" when set. */
interface Params {
  skipToSuggestions?: string;
  askPermissionsDirectly?: string;
  isSocialGraphApp?: string;
}

/** The whole flow, from the first step that the user has yet to take. */
export function SocialOnboarding() {
  const params: Params = useRoute().params ?? {};
  const isSocialGraphApp = params.isSocialGraphApp === 'true';
  const { initialRoute } = useOnboardingInitialRoute({
    skipToSuggestions: params.skipToSuggestions === 'true',
  });
  useOnboardingTrace(initialRoute !== undefined);

  return (
    <EntryFrame>
      {initialRoute ? (
        <OnboardingStack.Navigator initialRouteName={initialRoute}>
          {getSocialOnboardingScreens(
            OnboardingStack,
            OnboardingDisplayType.PROFILE,
            params.askPermissionsDirectly,
            isSocialGraphApp,
          )}
        </OnboardingStack.Navigator>
      ) : (
        <CheckOnboardingStepView isSocialGraphApp={isSocialGraphApp} />
      )}
    </EntryFrame>
  );
}

/** The trace counts only when the first step is known by the time the host has started it. */
function useOnboardingTrace(isReady: boolean) {
  const { start, stopIfNeeded, abandonIfNeeded, stopStartup } = useDevTracing({
    traceInfo: TTI_TRACES.ONBOARDING,
  });
  const abandonWhileChecking = useEffectEvent(() => {
    if (!isReady) abandonIfNeeded();
  });

  useEffect(() => {
    start().then(() => abandonWhileChecking());
  }, [start]);

  useEffect(() => {
    if (!isReady) return;
    stopIfNeeded();
    stopStartup();
  }, [isReady, stopIfNeeded, stopStartup]);
}
