/*
 * Shows a number of loading placeholders below the feed while `isVisible` is set, and nothing
 * otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { HomeScreenState } from '../../home/HomeScreenState';
import { FeedLoadingState } from '../../sharedViews/loading/FeedLoadingState';

interface Props {
  isVisible: boolean;
  loadingCount?: number;
}

export function FeedListFooter({ isVisible, loadingCount = 5 }: Props) {
  if (!isVisible) return null;
  // The placeholders are identical and never change places, so keys made from the index are
  // enough. A count of 0 gives an empty list.
  const keys = Array.from({ length: loadingCount }, (_, index) => `loading-footer-${index}`);
  return keys.map(key => (
    <View key={key} testID="loading-item" style={styles.placeholder}>
      <FeedLoadingState screenState={HomeScreenState.feed} singleEventLoading />
    </View>
  ));
}

const styles = StyleSheet.create({ placeholder: { width: '100%', marginBottom: 24 } });
