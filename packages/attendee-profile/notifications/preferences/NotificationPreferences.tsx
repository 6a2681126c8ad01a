/*
 * Builds the screen with the notification settings and chooses between the channel switches, a
 * spinner and an error screen with a retry. The query for the channels drives that choice, while
 * the offer to turn on notifications depends on the permission provider alone. The banner sits
 * above the channels and the sheet after them, and the provider's state lets at most one of the
 * two show at a time.
 */
import { DevViewTracingProvider, LoadingSpinner, ScrollViewWithTopNavBar, useT } from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { useGetNotificationPreferencesData } from '../../data/notificationPreferences/useGetNotificationPreferencesData';
import { ErrorScreen } from '../../errorScreen/ErrorScreen';
import { trackScreenView } from '../../telemetry/telemetry';
import { useStopTti } from '../../telemetry/useStopTti';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { DEV_VIEWS, TTI_TRACES } from '../telemetry/traces';
import { NotificationPreferencesCells } from './NotificationPreferencesCells';
import { EnableNotificationsBanner } from './permission/EnableNotificationsBanner';
import { EnableNotificationsSheet } from './permission/EnableNotificationsSheet';
import { ReaskNotificationPermissionProvider } from './permission/ReaskNotificationPermissionProvider';
import { trackCloseNotificationPreferences } from './preferencesAnalytics';

/**
 * The banner and the sheet inside the screen read the permission context and throw without it, so
 * its provider has to stay around them.
 */
export function NotificationPreferences() {
  return (
    <DevViewTracingProvider
      viewInfo={DEV_VIEWS.MANAGE_NOTIFICATIONS}
      ttiTraceInfo={TTI_TRACES.MANAGE_NOTIFICATIONS}
    >
      <ReaskNotificationPermissionProvider>
        <ThemeProvider>
          <NotificationPreferencesScreen />
        </ThemeProvider>
      </ReaskNotificationPermissionProvider>
    </DevViewTracingProvider>
  );
}

function NotificationPreferencesScreen() {
  const t = useT();
  const { data: channels, isFetched, isLoading, refetch } = useGetNotificationPreferencesData();
  const title = t('Manage notifications', { _comment: 'Title of the screen with the notification settings' });

  useStopTti(!isLoading);
  // The empty dependency list gives one screen view for each mount and, through the returned
  // cleanup, one close event for each unmount.
  useEffect(() => {
    trackScreenView({ screen: HEAP_SCREENS.NOTIFICATION_PREFERENCES });
    // The host can also close the whole container, and a sign-out replaces the screen: neither is a way back.
    return trackCloseNotificationPreferences;
  }, []);

  // An empty list of channels is still truthy, so it leads to the sections with their headings
  // alone and not to the error screen.
  return (
    <ScrollViewWithTopNavBar title={title} collapsedTitle={title}>
      <EnableNotificationsBanner />
      {channels && <NotificationPreferencesCells channels={channels} />}
      {/* Unlike `isError`, `isFetched` stays during a retry, which the error screen shows itself. */}
      {!channels && (isFetched ? <ErrorScreen retry={refetch} /> : <LoadingSpinner size="large" mt="$10" />)}
      <EnableNotificationsSheet />
    </ScrollViewWithTopNavBar>
  );
}
