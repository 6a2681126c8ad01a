/*
 * Lists the events of one vibe as small cards under a summary of its subtitle and event count. The
 * route's records are cleared of repeats and hidden events first, and both the summary and the
 * list use that result, so the number matches the rows.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { AnalyticsScreen, color, font, useAuth } from 'attendee-common';
import { Divider } from 'pellucine';
import { StyleSheet, Text, View } from 'react-native';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { Surface } from '../../events/cards/affiliateCodes';
import { DiscoveryEventCard } from '../../events/cards/DiscoveryEventCard';
import { ShadowFlashList } from '../../sharedViews/list/ShadowFlashList';
import { SeeAllFrame } from './SeeAllFrame';
import { withList } from './seeAllParams';
import { useMappedEvents } from './useMappedEvents';

export function VibeListScreen({ route }: NativeStackScreenProps<DiscoveryRoutes, 'VibeListScreen'>) {
  // If `events` is not an array, the title and subtitle are dropped with it, and only the bar
  // remains.
  const { title, subtitle, events: records = [], sectionKey = '' } = withList(route.params, 'events');
  // Not the route's parameter: a guest may sign in from a heart and come back here.
  const { loggedIn } = useAuth();
  // Five records with one repeat and one hidden event leave three rows and the text "3 events".
  // Hiding another event lowers both.
  const events = useMappedEvents(records);

  return (
    <SeeAllFrame title={title}>
      <Summary subtitle={subtitle} count={events.length} />
      <ShadowFlashList
        data={events}
        keyExtractor={event => event.id.organicId}
        renderItem={({ item: event }) => (
          <View style={styles.row}>
            <DiscoveryEventCard
              event={event}
              size="small"
              surface={Surface.FEED}
              screen={AnalyticsScreen.VIEW_ALL_DETAIL}
              sectionKey={sectionKey}
              isAuthenticated={loggedIn}
            />
          </View>
        )}
        estimatedItemSize={120}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </SeeAllFrame>
  );
}

/**
 * Sits outside the list, so it stays in place while the rows scroll.
 */
function Summary({ subtitle, count }: { subtitle: string | undefined; count: number }) {
  // Only a missing subtitle together with no events hides the summary; a subtitle with an empty
  // list still shows, followed by "0 events".
  if (!subtitle && count === 0) return null;
  return (
    <View style={styles.summary}>
      {subtitle ? (
        <>
          <Text style={styles.subtitle}>{subtitle}</Text>
          <Divider />
        </>
      ) : null}
      <Text style={styles.count}>{`${count} ${count === 1 ? 'event' : 'events'}`}</Text>
    </View>
  );
}

/**
 * Rows carry 12 above and below, so two neighbours are 24 apart.
 */
const styles = StyleSheet.create({
  summary: { gap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  subtitle: { fontFamily: font.family.regular, fontSize: 16, color: color.text.fgSecondary },
  count: { fontFamily: font.family.bold, fontSize: 15, color: color.text.corefgBase },
  content: { paddingHorizontal: 16 },
  row: { paddingVertical: 12 },
});
