/*
 * Mounts the onboarding stack only once the asynchronous check of the first step has an answer,
 * because the navigator reads `initialRouteName` when it mounts and ignores later changes. Until
 * then a closable page with a spinner stands in its place. Whether the step is known also drives
 * the telemetry trace. Two of the route's string parameters become booleans here, while
 * `askPermissionsDirectly` goes on to the screens as the string it is.
 */
import { useRoute } from '@react-navigation/native';
import { LoadingSpinner } from 'attendee-common';
import { Center } from 'pellucine';
import { useEffect, useEffectEvent, useState } from 'react';
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import { TTI_TRACES } from '../../telemetry/traces';
import { useDevTracing } from '../../telemetry/useDevTracing';
import { ClosablePage } from '../stack/ClosablePage';
import { getSocialOnboardingScreens } from '../stack/getSocialOnboardingScreens';
import { OnboardingStack } from '../stack/OnboardingStack';
import { useLeaveFlow } from '../stack/useLeaveFlow';
import { EntryFrame } from './EntryFrame';
import { getOnboardingInitialRoute, type OnboardingInitialRoute } from './getOnboardingInitialRoute';

/** Each is "true" when set. */
interface Params {
  skipToSuggestions?: string;
  askPermissionsDirectly?: string;
  isSocialGraphApp?: string;
}

/** The whole flow, from the first step that the user has yet to take. */
export function SocialOnboarding() {
  // A route opened without parameters has `params` undefined. The empty object then makes both
  // comparisons with 'true' false.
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

/** `initialRoute` is undefined until the first step is known. */
function useOnboardingInitialRoute({ skipToSuggestions }: { skipToSuggestions: boolean }) {
  const [initialRoute, setInitialRoute] = useState<OnboardingInitialRoute>();

  useEffect(() => {
    // Each run of the effect has its own flag, lowered by its cleanup. An answer that comes after
    // an unmount, or after `skipToSuggestions` has changed, is dropped and cannot overwrite a
    // newer one.
    let isLatest = true;
    getOnboardingInitialRoute(skipToSuggestions).then(route => {
      if (isLatest) setInitialRoute(route);
    });
    return () => {
      isLatest = false;
    };
  }, [skipToSuggestions]);

  return { initialRoute };
}

/** The trace counts only when the first step is known by the time the host has started it. */
function useOnboardingTrace(isReady: boolean) {
  const { start, stopIfNeeded, abandonIfNeeded, stopStartup } = useDevTracing({
    traceInfo: TTI_TRACES.ONBOARDING,
  });
  // An effect event sees the `isReady` of the latest render when `start()` settles. As a
  // dependency of the effect below, `isReady` would start the trace a second time once the step is
  // known.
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

/**
 * The close button works while the check is still waiting, so a slow request does not hold the
 * user on the spinner.
 */
function CheckOnboardingStepView({ isSocialGraphApp }: { isSocialGraphApp: boolean }) {
  const leaveFlow = useLeaveFlow(isSocialGraphApp);
  return (
    <ClosablePage onClose={leaveFlow} closeButtonTestID="check-onboarding-step-view-close-button">
      <Center testID="CheckOnboardingStepView" flex={1}>
        <LoadingSpinner size="large" />
      </Center>
    </ClosablePage>
  );
}
