import { SocialGraphAlerts } from 'attendee-social-graph';
import { StyleSheet } from 'react-native';
import { atNextVisit } from '../visits/nextVisit';

export function FeedSocialGraphEntryRenderer() {
  return <SocialGraphAlerts style={styles.alerts} whenLate={atNextVisit} />;
}

interface HeaderProps {
  isAuthenticated?: boolean;
  /** Before there is a feed that an alert could push down. */
  isLoading?: boolean;
}

/** On Android the alerts stand above the list instead of in its first row. */
export function FeedSocialGraphAlertsHeader({ isAuthenticated, isLoading }: HeaderProps) {
  if (!isAuthenticated) return null;
  return isLoading ? <SocialGraphAlerts style={styles.alerts} /> : <FeedSocialGraphEntryRenderer />;
}

const styles = StyleSheet.create({ alerts: { marginHorizontal: 16, marginBottom: 16 } });
