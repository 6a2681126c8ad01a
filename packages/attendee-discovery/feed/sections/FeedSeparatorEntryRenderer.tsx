/*
 * Draws the divider between parts of the feed; its own margin of 12 comes last in the style list
 * and so overrides a shared one.
 */
import { Divider } from 'pellucine';
import { StyleSheet } from 'react-native';
import { dividerStyles } from '../../sharedViews/list/dividerStyles';

export function FeedSeparatorEntryRenderer() {
  return <Divider testID="feed-item-divider" style={[dividerStyles.default, styles.divider]} />;
}

const styles = StyleSheet.create({ divider: { marginVertical: 12 } });
