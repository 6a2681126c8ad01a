import { asSocialChannel } from '../notifications/channels';

/** The section that lists a channel. */
export enum NotificationChannelType {
  EMAIL = 0,
  ACTIVITY_PUSH = 1,
  FRIENDS_PUSH = 2,
}

/** Goes by the platform's name of the channel. A channel without a type is not the user's to switch. */
export function getNotificationChannelType(channelName: string): NotificationChannelType | undefined {
  if (channelName === 'FOLLOWED_COLLECTION_CONTENT_CHANGED_NOTIFICATIONS') return undefined;
  if (/_EMAIL|_NEWSLETTER/.test(channelName)) return NotificationChannelType.EMAIL;
  if (!channelName.includes('_NOTIFICATIONS')) return undefined;
  return asSocialChannel(channelName)
    ? NotificationChannelType.FRIENDS_PUSH
    : NotificationChannelType.ACTIVITY_PUSH;
}
