/*
 * Sets the grid of saved guides apart from its neighbours with vertical margins.
 */
import { SavedGuidesGrid } from 'guides';
import { StyleSheet, View } from 'react-native';

export const SavedGuidesSection = () => (
  <View style={styles.section}>
    <SavedGuidesGrid />
  </View>
);

const styles = StyleSheet.create({ section: { marginTop: 24, marginBottom: 40 } });
