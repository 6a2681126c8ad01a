import type { QVLocation } from 'attendee-common';
import { StyleSheet, View } from 'react-native';

/** The guides carousel isn't built yet: this is its box. No feed has a guides section until then. */
export function FeedGuidesEntryRenderer(_props: { location: QVLocation }) {
  return <View testID="guides-section" style={styles.section} />;
}

const styles = StyleSheet.create({ section: { flexGrow: 1, marginBottom: 16 } });
