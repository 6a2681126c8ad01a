import { EngagementSubInterfaceContext, PromotedSearchSubInterface, useT } from 'attendee-common';
import { Divider } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { dividerStyles } from '../../filters/list/dividerStyles';
import { ListTitle } from './ListTitle';
import { type CardActions, ResultCard } from './ResultCard';

interface Props extends CardActions {
  events: readonly DiscoveryEvent[];
}

export function PromotedBucket({ events, ...actions }: Props) {
  const t = useT();
  return (
    <EngagementSubInterfaceContext value={PromotedSearchSubInterface.SPONSORED_BUCKET}>
      <Divider style={[dividerStyles.default, styles.divider]} />
      <View style={styles.spaced}>
        <ListTitle>{t('Based on your most recent searches')}</ListTitle>
      </View>
      {events.map(event => (
        <View key={`${event.eventId}-${event.id.placementId}`} style={styles.spaced}>
          <ResultCard event={event} size="small" {...actions} />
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
