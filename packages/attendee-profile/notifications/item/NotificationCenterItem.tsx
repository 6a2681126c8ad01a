/*
 * Renders one notification as a pressable row with a menu beside it. Opening, toggling and
 * deleting all end in setStatus, which sends a status for this one message id, after the tracking
 * event has gone out. The resulting read state comes back through useIsRead and drives the badge,
 * the accessibility hint and the menu's labels alike.
 */
import { Logger, useT } from 'attendee-common';
import { HStack, Image, Pressable } from 'pellucine';
import { View } from 'react-native';
import type { NotificationUiModel } from '../../data/notifications/toShownNotifications';
import { NotificationStatus } from '../../data/notifications/UserNotification';
import { useIsRead, useUpdateNotificationStatus } from '../../data/notifications/useUpdateNotificationStatus';
import { trackEvent } from '../../telemetry/telemetry';
import { NotificationBadge } from '../tabs/NotificationBadge';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { ActivityNotificationMenu } from './ActivityNotificationMenu';
import { NotificationInfo } from './NotificationInfo';
import { NotificationLeftImage } from './NotificationLeftImage';
import { openNotificationUrl } from './openNotificationUrl';

export function NotificationCenterItem({ data }: { data: NotificationUiModel }) {
  const { messageId, channel, relatedUser, title, body, date, imageUrl, url } = data;
  const t = useT();
  const { updateStatus } = useUpdateNotificationStatus();
  // Taken from the hook and not worked out from data.messageStatus here, so the row and its menu
  // share one answer.
  const isRead = useIsRead(data);

  const setStatus = (status: NotificationStatus) => updateStatus({ notificationIds: [messageId], status });

  // The notification becomes read at once, without waiting for the link, and so also when it has
  // no URL or the URL can't be opened. The catch is needed because openNotificationUrl rejects for
  // an unparsable URL and nothing awaits it here.
  function open() {
    trackEvent({
      action: HEAP_EVENTS.NOTIFICATION_CLICKED,
      params: { notification_alert_type: channel.id ?? '' },
    });
    setStatus(NotificationStatus.read);
    openNotificationUrl(url, channel).catch(error =>
      Logger.log('Notifications', 'The URL of a notification could not be opened', error),
    );
  }

  // Both choices use the state before the press: a read notification is tracked as marked unread
  // and goes back to unviewed, not to viewed.
  function toggleRead() {
    trackEvent({
      action: isRead ? HEAP_EVENTS.UNREAD_NOTIFICATION_CLICKED : HEAP_EVENTS.READ_NOTIFICATION_CLICKED,
    });
    setStatus(isRead ? NotificationStatus.unviewed : NotificationStatus.read);
  }

  // Deleting is a status change like the others: the notification is set to hidden through the
  // same update.
  function deleteNotification() {
    trackEvent({ action: HEAP_EVENTS.DELETE_NOTIFICATION_CLICKED });
    setStatus(NotificationStatus.hidden);
  }

  return (
    // The menu stands beside the button and not in it, where a screen reader could not reach it.
    <HStack alignItems="center" pl="$4">
      <Pressable
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="$3"
        py="$3"
        accessibilityRole="button"
        // Otherwise the initials and the pictures' texts are read out too.
        accessibilityLabel={[title, body, date].filter(Boolean).join(', ')}
        accessibilityHint={isRead ? undefined : t('Unread')}
        $active-opacity={0.6}
        onPress={open}
      >
        <NotificationLeftImage channelId={channel.id} relatedUserUiModel={relatedUser} />
        <NotificationInfo title={title} body={body} date={date} />
        <View>
          {imageUrl && <Image source={{ uri: imageUrl }} alt="" w={42} h={42} borderRadius="$md" />}
          {!isRead && <NotificationBadge left />}
        </View>
      </Pressable>
      <ActivityNotificationMenu
        isRead={isRead}
        toggleRead={toggleRead}
        deleteNotification={deleteNotification}
      />
    </HStack>
  );
}
