/*
 * Shows one of three things: placeholders while the upcoming events load, an error with a retry,
 * or the list with the past events below it. The provider's hooks supply both lists, and the login
 * state is passed on to the rows. The limit comes from outside, because the page around the tab
 * does the scrolling.
 */
import { Spacer, useAuth, useLineLimit, useT } from 'attendee-common';
import { Icon, icons, Text, VStack } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { EventRows } from '../eventCards/EventRows';
import { OrganizerEvent } from '../eventCards/OrganizerEvent';
import { PastEventsPreview } from '../eventCards/PastEventsPreview';
import { SectionTitle } from '../eventCards/SectionTitle';
import { useCompletedEvents, useUpcomingEvents } from '../provider/OrganizerProfileProvider';
import { ROUTES } from '../Routes';
import { OrganizerProfileTabErrorState } from './OrganizerProfileTabErrorState';
import { UpcomingEventsSkeleton } from './UpcomingEventsSkeleton';

interface Props {
  organizerName?: string | null;
  /** See `EventRows`. */
  renderLimit: number;
}

/** The events tab. It scrolls with the profile. */
export function UpcomingEventsList({ organizerName, renderLimit }: Props) {
  const t = useT();
  // The hooks stand above the early returns, since React needs them called in the same order on
  // every render.
  const { events, loading, error, reloadEvents } = useUpcomingEvents();
  const isAuthenticated = useAuth().loggedIn;

  // Loading is tested before the error, so a load in progress shows placeholders whatever the
  // error holds. Both returns leave out the past events too.
  if (loading) return <UpcomingEventsSkeleton />;
  if (error) return <OrganizerProfileTabErrorState onTryAgainPress={reloadEvents} />;
  // Without events the rows add no height below the empty state. With 40 events and a limit of
  // 1000, 10 rows are rendered (1000 / 104, rounded up) and the other 30 keep 3120 free.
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

function UpcomingEventsEmptyState({ organizerName }: { organizerName?: string | null }) {
  const t = useT();
  const titleLines = useLineLimit(1);
  const messageLines = useLineLimit(3);
  return (
    <VStack alignItems="center" py="$6">
      <Icon as={icons.custom.Calendar} width={32} height={32} />
      <Spacer />
      <Text size="lg" fontFamily="$medium" textAlign="center" numberOfLines={titleLines}>
        {t('No upcoming events')}
      </Text>
      <Spacer height={8} />
      <Text textAlign="center" opacity={0.7} numberOfLines={messageLines}>
        {organizerName
          ? t('Follow {organizerName} to get notified when they have upcoming events', { organizerName })
          : t('Follow this organizer to get notified when they have upcoming events')}
      </Text>
    </VStack>
  );
}

/**
 * Failed or missing past events make this render nothing, so they don't disturb the upcoming ones
 * above.
 */
const CompletedEventsFooter = ({ isAuthenticated }: { isAuthenticated: boolean }) => (
  <PastEventsPreview
    {...useCompletedEvents()}
    isAuthenticated={isAuthenticated}
    Card={OrganizerEvent}
    surface="organizer_profile"
    allEventsPath={`/${ROUTES.completedEvents}`}
  />
);

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16 } });
