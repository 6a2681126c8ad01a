/*
 * Draws a faint line, 1 high, across its parent's width.
 */
import { StyleSheet, View } from 'react-native';

export const SavedEventsSeparator = () => <View style={styles.rule} />;

const styles = StyleSheet.create({ rule: { height: 1, backgroundColor: 'rgba(25, 22, 19, 0.1)' } });
