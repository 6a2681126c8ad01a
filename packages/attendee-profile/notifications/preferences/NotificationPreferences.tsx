import {
  DevViewTracingProvider,
  ScrollViewWithTopNavBar,
  useDevViewTracingContext,
  useT,
} from 'attendee-common';
import { Center, Spinner, ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { useGetNotificationPreferencesData } from '../../data/notificationPreferences/useGetNotificationPreferencesData';
import { ErrorScreen } from '../../errorScreen/ErrorScreen';
import { trackScreenView } from '../../telemetry/telemetry';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { DEV_VIEWS, TTI_TRACES } from '../telemetry/traces';
import { NotificationPreferencesCells } from './NotificationPreferencesCells';
import { EnableNotificationsBanner } from './permission/EnableNotificationsBanner';
import { EnableNotificationsSheet } from './permission/EnableNotificationsSheet';
import { ReaskNotificationPermissionProvider } from './permission/ReaskNotificationPermissionProvider';
import { trackCloseNotificationPreferences } from './preferencesAnalytics';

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
  const { stopTtiIfNeeded } = useDevViewTracingContext();
  const { data: channels, isLoading, isError, refetch } = useGetNotificationPreferencesData();
  const title = t('Manage notifications', { _comment: 'Title of the screen with the notification settings' });

  useEffect(() => {
    trackScreenView({ screen: HEAP_SCREENS.NOTIFICATION_PREFERENCES });
    // The host can also close the whole container, and a sign-out replaces the screen: neither is a way back.
    return trackCloseNotificationPreferences;
  }, []);

  useEffect(() => {
    if (!isLoading) stopTtiIfNeeded();
  }, [isLoading, stopTtiIfNeeded]);

  return (
    <ScrollViewWithTopNavBar title={title} collapsedTitle={title}>
      <EnableNotificationsBanner />
      {channels ? (
        <NotificationPreferencesCells channels={channels} />
      ) : isError ? (
        <ErrorScreen retry={refetch} />
      ) : (
        <Center py="$10">
          <Spinner size="large" />
        </Center>
      )}
      <EnableNotificationsSheet />
    </ScrollViewWithTopNavBar>
  );
}
