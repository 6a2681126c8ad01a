export const NotificationStatus = {
  /** Not seen yet: it counts for the dots on the tabs and on the account. */
  unviewed: 'unviewed',
  /** Its tab has been shown. */
  viewed: 'viewed',
  read: 'read',
  /** Deleted by the user. */
  hidden: 'hidden',
} as const;

export type NotificationStatus = (typeof NotificationStatus)[keyof typeof NotificationStatus];

export interface UserNotification {
  /** In the type in which the platform sends it, because updates send it back. */
  messageId: string | number;
  messageStatus: string;
  created: Date;
  channelId?: string;
  title: string;
  body: string;
  url?: string;
  imageUrl: string | null;
  /** The person it is about. */
  relatedUser?: RelatedUserUiModel;
}

export interface RelatedUserUiModel {
  firstName: string;
  lastName: string;
  image?: string;
}
