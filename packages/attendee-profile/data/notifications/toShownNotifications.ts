import { type ChannelUiModel, toChannelUiModel } from './channels';
import { getTimeAgo } from './getTimeAgo';
import { isRecentNotification } from './isRecentNotification';
import { NotificationStatus, type UserNotification } from './UserNotification';

export interface NotificationUiModel extends UserNotification {
  channel: ChannelUiModel;
  /** How long ago it came, as text. */
  date: string;
}

/** What the notification centre lists: nothing old, and nothing that the user has deleted. */
export function toShownNotifications(notifications: UserNotification[]): NotificationUiModel[] {
  const now = new Date();
  return notifications
    .filter(
      notification =>
        isRecentNotification(notification, now) && notification.messageStatus !== NotificationStatus.hidden,
    )
    .map(notification => ({
      ...notification,
      channel: toChannelUiModel(notification.channelId),
      date: getTimeAgo(notification.created, now),
    }));
}
