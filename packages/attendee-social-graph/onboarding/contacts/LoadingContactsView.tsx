/*
 * Shows an animation while the contacts are synced. useLoadContacts does the work and the
 * navigation that follows, so the view keeps just one state of its own: whether the wait has
 * become long. After eight seconds, useExtraTime changes the texts and makes the header show its
 * skip button. The container supplies the query client and the tracing that the view runs in.
 */
import { useNavigation } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { LottiePlayer, storage, useT } from 'attendee-common';
import { ScrollView, Text } from 'pellucine';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { writeInBackground } from '../../contactSync/writeInBackground';
import { socialGraphQueryClient } from '../../data/socialGraphQueryClient';
import { SOCIAL_GRAPH_ONBOARDING_COMPLETED } from '../../permissions/onboardingKeys';
import { trackScreenView } from '../../telemetry/telemetry';
import { TTI_TRACES, VIEW_TRACES } from '../../telemetry/traces';
import { ViewDevTracingProvider } from '../../telemetry/ViewDevTracingProvider';
import { VIEWS } from '../../telemetry/views';
import type { StepScreenOptions } from '../header/buildOnboardingHeaderConfig';
import { StepPage } from '../stack/StepPage';
import { useStepShown } from '../stack/useStepShown';
import loadingAnimation from './loadingAnimation.json';
import { useLoadContacts } from './useLoadContacts';

/**
 * Counted from the mounting of the step, not from the first answer of the backend.
 */
const EXTRA_TIME_MS = 8000;

export function LoadingContactsContainerView() {
  // The step brings the feature's shared query client along, so it doesn't depend on a provider
  // further up.
  return (
    <QueryClientProvider client={socialGraphQueryClient}>
      <ViewDevTracingProvider
        ttiTraceInfo={TTI_TRACES.LOADING_CONTACTS}
        viewInfo={VIEW_TRACES.LOADING_CONTACTS}
      >
        <LoadingContactsView />
      </ViewDevTracingProvider>
    </QueryClientProvider>
  );
}

function LoadingContactsView() {
  const t = useT();
  useStepShown(VIEWS.ONBOARDING_LOAD_CONTACTS);
  // Returns nothing: a result or failure shows up as navigation or a toast, never in this view's
  // state.
  useLoadContacts();
  const isTakingLong = useExtraTime();

  useEffect(() => {
    // Written as soon as the step opens, whatever becomes of the sync. A user who leaves early or
    // whose sync fails has the flag set too.
    writeInBackground(storage.set(SOCIAL_GRAPH_ONBOARDING_COMPLETED, 'true'));
  }, []);

  return (
    <StepPage>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <LottiePlayer source={loadingAnimation} style={styles.animation} />
        <Text
          testID="loading-contacts-title"
          accessibilityRole="header"
          accessibilityLiveRegion="polite"
          size="xl"
          fontFamily="$medium"
          textAlign="center"
        >
          {isTakingLong ? t('Looks like you have a lot of friends to find') : t('Syncing contacts')}
        </Text>
        <Text testID="loading-contacts-subtitle" size="lg" textAlign="center">
          {isTakingLong
            ? t("Feel free to keep exploring, and we'll let you know when they're ready to join the party.")
            : ''}
        </Text>
      </ScrollView>
    </StepPage>
  );
}

/** After a while the header lets the user leave. */
function useExtraTime() {
  // The header belongs to the navigator, so the skip button is reached through the screen's
  // options. The type names just the one method used here.
  const navigation = useNavigation<{ setOptions(options: StepScreenOptions): void }>();
  const [isTakingLong, setIsTakingLong] = useState(false);

  useEffect(() => {
    // The text, the skip button and the screen view change together, so the extra time is tracked
    // only if it was really reached.
    const timer = setTimeout(() => {
      setIsTakingLong(true);
      navigation.setOptions({ overrideShowSkip: true });
      trackScreenView({ screen: VIEWS.ONBOARDING_LOAD_CONTACTS_EXTRA_TIME });
    }, EXTRA_TIME_MS);
    // A sync that ends sooner unmounts or leaves the step; clearing on unmount keeps a late timer
    // from changing the options of a screen that is gone.
    return () => clearTimeout(timer);
  }, [navigation]);

  return isTakingLong;
}

const styles = StyleSheet.create({
  content: { paddingTop: 48, paddingHorizontal: 16, gap: 12 },
  animation: { width: '100%', height: 300 },
});
