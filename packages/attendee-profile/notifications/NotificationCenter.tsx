/*
 * Shows the user's notifications in an activity tab and a request tab, and marks what the shown
 * tab lists as viewed. The screen fetches the notifications, derives each tab's badge and empty
 * state from them, and fetches again on focus. A tab's onRender callback reports its category to
 * useShownCategory, whose state then hides that tab's badge and starts an effect that sends the
 * new unviewed ids in one update. The set of ids already handled lives in a ref, so it survives
 * renders without causing any.
 */
import {
  DevViewTracingProvider,
  NotificationReminderBottomSheet,
  PageTitle,
  TopNavBar,
  useIsInView,
  useMixedFocusEffect,
  useStableCallback,
  useT,
} from 'attendee-common';
import { SafeAreaView } from 'pellucine';
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ChannelCategory } from '../data/notifications/channels';
import type { NotificationUiModel } from '../data/notifications/toShownNotifications';
import { NotificationStatus } from '../data/notifications/UserNotification';
import { useGetUserNotifications } from '../data/notifications/useGetUserNotifications';
import { useUpdateNotificationStatus } from '../data/notifications/useUpdateNotificationStatus';
import { useStopTti } from '../telemetry/useStopTti';
import { ActivityList, RequestsList } from './list/NotificationsList';
import { AllowNotificationsBanner } from './permissionBanner/AllowNotificationsBanner';
import { ReminderProvider, useReminders } from './permissionBanner/ReminderProvider';
import { NotificationCenterTabView, type TabProps } from './tabs/NotificationCenterTabView';
import { DEV_VIEWS, TTI_TRACES } from './telemetry/traces';

/**
 * The screen is a component of its own because it calls useReminders, which has to run below
 * ReminderProvider.
 */
export function NotificationCenter() {
  return (
    <DevViewTracingProvider
      viewInfo={DEV_VIEWS.NOTIFICATION_CENTER}
      ttiTraceInfo={TTI_TRACES.NOTIFICATION_CENTER}
    >
      <ReminderProvider>
        <NotificationCenterScreen />
      </ReminderProvider>
    </DevViewTracingProvider>
  );
}

function NotificationCenterScreen() {
  const t = useT();
  const { data: notifications, isLoading, refetch } = useGetUserNotifications();
  const { showNotificationReminderSheet, handleCloseNotificationReminder } = useReminders();
  const { shownCategory, showCategory } = useShownCategory(notifications);
  useStopTti(!isLoading);

  // The first focus joins the request that the mount has started.
  const refresh = useStableCallback(() => void refetch({ cancelRefetch: false }));
  useMixedFocusEffect(refresh);

  // The shown tab has no badge even while its notifications are still unviewed, as they are about
  // to be marked. With one unviewed request and the activity tab shown, only the request tab gets
  // a badge. While loading, isEmpty stays false, so that a list not yet known does not count as
  // empty.
  function tabOf(category: ChannelCategory, render: ComponentType): TabProps {
    const items = notifications?.filter(({ channel }) => channel.category === category) ?? [];
    return {
      render,
      showBadge: items.some(isUnviewed) && category !== shownCategory,
      isEmpty: items.length === 0 && !isLoading,
      onRender: () => showCategory(category),
    };
  }

  return (
    <SafeAreaView edges={['top']} flex={1} bg="$bgLightBase">
      <TopNavBar />
      <PageTitle px="$4" pb="$2">
        {t('Notifications')}
      </PageTitle>
      <AllowNotificationsBanner />
      <NotificationCenterTabView
        activityTabProps={tabOf(ChannelCategory.ACTIVITY, ActivityList)}
        requestTabProps={tabOf(ChannelCategory.REQUEST, RequestsList)}
        isLoading={isLoading}
      />
      <NotificationReminderBottomSheet
        showReminderSheet={showNotificationReminderSheet}
        handleCloseReminderSheet={handleCloseNotificationReminder}
      />
    </SafeAreaView>
  );
}

/**
 * Marks as viewed what the shown tab lists, also what arrives meanwhile. What the user marks as unread there stays so
 * until the tab is shown again.
 */
function useShownCategory(notifications: NotificationUiModel[] | undefined) {
  const { updateStatus, isUpdating } = useUpdateNotificationStatus();
  const [shownCategory, setShownCategory] = useState<ChannelCategory>();
  // Ids already handled since a tab was last shown, whatever their status was.
  const listed = useRef(new Set<NotificationUiModel['messageId']>());
  // A press on a notification leads elsewhere, and has the list fetched again.
  const isInView = useIsInView();

  // An Effect Event, so it reads the latest isUpdating without making the effect run again when
  // that changes. Before the first response the list defaults to empty and nothing is sent.
  const markViewed = useEffectEvent((all: NotificationUiModel[] = [], category?: ChannelCategory) => {
    const arrived = all.filter(
      ({ channel, messageId }) => channel.category === category && !listed.current.has(messageId),
    );
    // Read ones are recorded too. If 7 is unviewed and 8 is read, both enter the set and only 7 is
    // sent; when the user then marks 8 as unread, the next run skips it.
    for (const { messageId } of arrived) listed.current.add(messageId);
    const notificationIds = arrived
      .filter(isUnviewed)
      .map(({ messageId }) => messageId)
      // One that the user has just read may still be listed as unviewed.
      .filter(id => !isUpdating(id));
    if (notificationIds.length > 0) updateStatus({ notificationIds, status: NotificationStatus.viewed });
  });
  useEffect(() => {
    if (isInView) markViewed(notifications, shownCategory);
  }, [notifications, shownCategory, isInView]);

  function showCategory(category: ChannelCategory) {
    // Without this, ids from an earlier showing would be skipped when the user comes back to the
    // tab.
    listed.current.clear();
    setShownCategory(category);
  }

  return { shownCategory, showCategory };
}

const isUnviewed = ({ messageStatus }: NotificationUiModel) => messageStatus === NotificationStatus.unviewed;
