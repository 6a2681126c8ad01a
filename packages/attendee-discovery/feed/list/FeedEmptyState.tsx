/*
 * Fills the feed while it has no rows: a spinner during a fetch, otherwise a message with a
 * refresh button. The fetching flag alone chooses between the two, so the message can't flash up
 * while a first load is running.
 */
import { color, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { EmptyStateView } from '../../sharedViews/EmptyStateView';

interface Props {
  isFetching: boolean;
  /**
   * May be left out, in which case the message appears without its button.
   */
  onRefresh?: () => void;
}

export function FeedEmptyState({ isFetching, onRefresh }: Props) {
  const t = useT();
  return (
    <View style={styles.box}>
      {isFetching ? (
        <ActivityIndicator
          testID="feed-empty-fetching"
          size="large"
          color={color.text.corefgBase}
          accessibilityLabel={t('Loading')}
        />
      ) : (
        <EmptyStateView
          icon={icons.Search}
          title={t('Nothing to show right now')}
          body={t('We could not find events for your area. Try changing your location or check back later.')}
          buttonTitle={t('Refresh')}
          onButtonPress={onRefresh}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', minHeight: 320, marginVertical: 48, justifyContent: 'center' },
});
