import { SocialGraphAlerts } from 'attendee-social-graph';
import { StyleSheet } from 'react-native';

export function FeedSocialGraphEntryRenderer() {
  return <SocialGraphAlerts style={styles.alerts} />;
}

/** On Android the alerts stand above the list instead of in its first row. */
export function FeedSocialGraphAlertsHeader({ isAuthenticated }: { isAuthenticated?: boolean }) {
  return isAuthenticated ? <FeedSocialGraphEntryRenderer /> : null;
}

const styles = StyleSheet.create({ alerts: { marginHorizontal: 16, marginBottom: 16 } });
