import { useMixedLinkTo, useT } from 'attendee-common';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SavedTitle } from '../SavedTitle';
import { Colors } from '../styles';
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
  const { top: paddingTop } = useSafeAreaInsets();
  useStopTraces(true);

  function signIn() {
    trackEvent(Tracking.Interaction.Login());
    linkTo('/signin');
  }

  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.column, { paddingTop }]}>
      <SavedTitle />
      <SaveYourFaves
        buttonLabel={t('Sign in')}
        onPress={signIn}
        style={Platform.OS === 'ios' && styles.raised}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Background.Primary },
  column: { flexGrow: 1 },
  raised: { marginBottom: 128 },
});
