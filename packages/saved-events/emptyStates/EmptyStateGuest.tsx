/*
 * Shows the Saved screen's empty state with a sign-in button, and measures how long it takes to
 * appear. The outer component only provides the tracing, so that the inner one can stop it through
 * the hook.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DevViewTracingProvider, useStopTraces } from '../telemetry/DevViewTracingProvider';
import { Tracking } from '../telemetry/Tracking';
import { SAVED_EVENTS_GUEST_TTI, trackEvent } from '../telemetry/telemetry';
import { SaveYourFaves } from './SaveYourFaves';

export function EmptyStateGuest() {
  return (
    <DevViewTracingProvider ttiTraceInfo={SAVED_EVENTS_GUEST_TTI}>
      <EmptyStateGuestContent />
    </DevViewTracingProvider>
  );
}

function EmptyStateGuestContent() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { top } = useSafeAreaInsets();
  // Nothing is loaded here, so the traces can stop straight away.
  useStopTraces(true);

  function signIn() {
    trackEvent(Tracking.Interaction.Login());
    linkTo('/signin');
  }

  return (
    <SaveYourFaves
      buttonLabel={t('Sign in')}
      onPress={signIn}
      paddingTop={top}
      style={Platform.OS === 'ios' && styles.raised}
    />
  );
}

/**
 * The margin shortens the area in which the content is centred, so 128 lifts the content by 64 if
 * there is room.
 */
const styles = StyleSheet.create({
  raised: { marginBottom: 128 },
});
