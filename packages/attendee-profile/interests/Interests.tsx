/*
 * Loads the catalogue of interests and shows the tags, a spinner or the error screen. Tags take
 * precedence whenever a catalogue is there, so a failed refresh doesn't hide them.
 */
import { DevViewTracingProvider, LoadingSpinner, ScrollViewWithTopNavBar, useT } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { useGetAllInterests } from '../data/interests/useGetAllInterests';
import { ErrorScreen } from '../errorScreen/ErrorScreen';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { InterestTagContainer } from './InterestTagContainer';

export function Interests() {
  return (
    <DevViewTracingProvider ttiTraceInfo={DEV_TRACES.ttiInterests} viewInfo={DEV_VIEWS.interests}>
      <InterestsContent />
    </DevViewTracingProvider>
  );
}

/**
 * A component of its own, so that its hooks run inside the tracing provider.
 */
function InterestsContent() {
  const t = useT();
  // isFetched turns true once the first load has settled, even in failure. A missing catalogue
  // therefore means a spinner before that and an error after it.
  const { data: catalogue, isFetched, refetch } = useGetAllInterests();

  // Records one view per mount, not one for each render or retry.
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.YOUR_INTERESTS }), []);

  return (
    <ScrollViewWithTopNavBar title={t('Tell us what you love')} collapsedTitle={t('Interests')}>
      <VStack px="$4" space="xl">
        <Text>{t("We'll recommend events based on your choices.")}</Text>
        {catalogue && <InterestTagContainer />}
        {/* Unlike `isError`, this stays during a retry, which the error screen shows itself. */}
        {!catalogue &&
          (isFetched ? <ErrorScreen retry={refetch} /> : <LoadingSpinner size="large" mt="$10" />)}
      </VStack>
    </ScrollViewWithTopNavBar>
  );
}
