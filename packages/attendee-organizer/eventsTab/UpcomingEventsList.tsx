import { useAuthenticationState, useT } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { EventRows } from '../eventCards/EventRows';
import { OrganizerEvent } from '../eventCards/OrganizerEvent';
import { SectionTitle } from '../eventCards/SectionTitle';
import { useUpcomingEvents } from '../provider/OrganizerProfileProvider';
import { CompletedEventsFooter } from './CompletedEventsFooter';
import { OrganizerProfileTabErrorState } from './OrganizerProfileTabErrorState';
import { UpcomingEventsEmptyState } from './UpcomingEventsEmptyState';
import { UpcomingEventsSkeleton } from './UpcomingEventsSkeleton';

interface Props {
  organizerName?: string | null;
  /** See `EventRows`. */
  renderLimit: number;
}

/** The events tab. It scrolls with the profile. */
export function UpcomingEventsList({ organizerName, renderLimit }: Props) {
  const t = useT();
  const { events, loading, error, reloadEvents } = useUpcomingEvents();
  const isAuthenticated = useAuthenticationState().authState?.isAuthenticated ?? false;

  if (loading) return <UpcomingEventsSkeleton />;
  if (error) return <OrganizerProfileTabErrorState onTryAgainPress={reloadEvents} />;
  return (
    <View style={styles.tab}>
      <SectionTitle>{t('Upcoming events')}</SectionTitle>
      {events.length === 0 && <UpcomingEventsEmptyState organizerName={organizerName} />}
      <EventRows
        events={events}
        isAuthenticated={isAuthenticated}
        Card={OrganizerEvent}
        surface="organizer_profile"
        renderLimit={renderLimit}
      />
      <CompletedEventsFooter isAuthenticated={isAuthenticated} />
    </View>
  );
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16 } });
