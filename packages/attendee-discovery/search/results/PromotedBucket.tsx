/*
 * Lists the sponsored events as small cards between two dividers, under a title. A context
 * provider around them replaces the sub-interface set for the whole results list, so engagement
 * from these cards is attributed to the bucket. SearchResultsRenderer places it inside one of its
 * rows and leaves it out when there are no events.
 */
import {
  AnalyticsScreen,
  EngagementSubInterfaceContext,
  PromotedSearchSubInterface,
  useT,
} from 'attendee-common';
import { Divider } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { Surface } from '../../events/cards/affiliateCodes';
import { DiscoveryEventCard } from '../../events/cards/DiscoveryEventCard';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { dividerStyles } from '../../sharedViews/list/dividerStyles';
import { ListTitle } from './ListTitle';

interface Props {
  events: readonly DiscoveryEvent[];
  isAuthenticated: boolean;
}

/**
 * Keys join event and placement, so one event sold in two placements still gets two distinct keys.
 */
export function PromotedBucket({ events, isAuthenticated }: Props) {
  const t = useT();
  return (
    <EngagementSubInterfaceContext value={PromotedSearchSubInterface.SPONSORED_BUCKET}>
      <Divider style={[dividerStyles.default, styles.divider]} />
      <View style={styles.spaced}>
        <ListTitle>{t('Based on your most recent searches')}</ListTitle>
      </View>
      {events.map(event => (
        <View key={`${event.eventId}-${event.id.placementId}`} style={styles.spaced}>
          <DiscoveryEventCard
            event={event}
            size="small"
            surface={Surface.SEARCH}
            screen={AnalyticsScreen.SEARCH_RESULTS}
            isAuthenticated={isAuthenticated}
          />
        </View>
      ))}
      <Divider style={[dividerStyles.default, styles.divider]} />
    </EngagementSubInterfaceContext>
  );
}

const styles = StyleSheet.create({
  divider: { width: '100%' },
  spaced: { marginBottom: 16 },
});
