import { usePreventRemove, useRoute } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { useBackWithinScreen, useSession } from 'attendee-common';
import { socialGraphQueryClient } from '../../data/socialGraphQueryClient';
import { VIEW_TRACES } from '../../telemetry/traces';
import { useStartStopView } from '../../telemetry/useStartStopView';
import { StepPage } from '../stack/StepPage';
import { useOnboardingDismiss } from '../stack/useOnboardingDismiss';
import { useStepParams } from '../stack/useStepParams';
import { SuggestedFriendsView } from './SuggestedFriendsView';

export function SuggestedFriendsContainerView() {
  const route = useRoute();
  const { displayType, isSocialGraphApp } = useStepParams();
  const session = useSession();
  useStartStopView({ viewInfo: VIEW_TRACES.SUGGESTED_FRIENDS });

  // Going back would land on the loading step and sync again. The dismissal acts on the enclosing stack or on
  // the host, so the guard doesn't block it.
  const dismiss = useOnboardingDismiss({ route, displayType, isSocialGraphApp });
  useBackWithinScreen(dismiss);
  usePreventRemove(true, dismiss);

  return (
    <QueryClientProvider client={socialGraphQueryClient}>
      <StepPage>
        <SuggestedFriendsView key={session} />
      </StepPage>
    </QueryClientProvider>
  );
}
