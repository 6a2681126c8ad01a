/** The tab that lists a notification. */
export enum ChannelCategory {
  /**
   * Takes whatever is not a social channel, including a notification without a channel.
   */
  ACTIVITY = 0,
  REQUEST = 1,
}

export interface ChannelUiModel {
  /**
   * Absent when the notification came without a channel.
   */
  id?: string;
  category: ChannelCategory;
}

/** What friends do. The label is the channel's name in the communication settings. */
export const SocialChannels = {
  CONTACTS_UPLOADED: { id: '15000', label: 'CONTACTS_UPLOADED_NOTIFICATIONS' },
  FOLLOW_REQUESTS: { id: '16000', label: 'NEW_FOLLOW_REQUESTS_NOTIFICATIONS' },
  ACCEPTED_REQUESTS: { id: '16002', label: 'FRIEND_REQUEST_ACCEPTED_NOTIFICATIONS' },
  FRIENDS_UPDATES: { id: '17000', label: 'UPDATES_ABOUT_FRIENDS_NOTIFICATIONS' },
  NEW_JOINED_CONTACTS: { id: '16006', label: 'NEW_JOINED_CONTACTS_NOTIFICATIONS' },
  FRIEND_EVENT_LIKE: { id: '16004', label: 'FRIEND_LIKE_EVENT_NOTIFICATIONS' },
  BACKGROUND_CONTACTS_SYNC: { id: '16008', label: 'BACKGROUND_SYNC_NOTIFICATIONS' },
  NEW_ORGANIZER_FOLLOW: { id: '16010', label: 'NEW_ORGANIZER_FOLLOW_NOTIFICATIONS' },
} as const;

/**
 * Accepts both forms because notifications are looked up by channel id and the communication
 * settings by channel name. The comparison is between texts, so a numeric id must be converted
 * first; undefined matches nothing.
 */
export const asSocialChannel = (idOrLabel: string | undefined) =>
  Object.values(SocialChannels).find(({ id, label }) => id === idOrLabel || label === idOrLabel);

/**
 * A social channel always gets its numeric id, even when looked up by label:
 * 'NEW_FOLLOW_REQUESTS_NOTIFICATIONS' gives '16000' and REQUEST. Another id, such as '16001', is
 * kept as it came.
 */
export function toChannelUiModel(channelId: string | undefined): ChannelUiModel {
  const social = asSocialChannel(channelId);
  return social
    ? { id: social.id, category: ChannelCategory.REQUEST }
    : { id: channelId, category: ChannelCategory.ACTIVITY };
}
