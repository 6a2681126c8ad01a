/*
 * Answers the requests for notifications and for notification preferences out of one state object,
 * keyed by user id. A handler first settles whose data is meant, through signedIn or ownId, then
 * asks notificationsOf or commSettingsOf, which create a missing entry on first access. Both hand
 * out the stored arrays themselves, so a handler changes the state just by assigning to the
 * records it gets.
 */
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { refusal, ServiceError } from '../backend/ServiceError';
import { people } from '../people/people';
import { type CommSetting, initialCommSettings } from './commSettings';
import { initialNotifications, type NotificationRecord } from './initialNotifications';

const STATUSES = ['unviewed', 'viewed', 'read', 'hidden'];

/** The users' notifications, and which kinds of them they want. */
export class NotificationService {
  state = {
    notifications: { [people.maya.id]: initialNotifications() } as Record<string, NotificationRecord[]>,
    commSettings: {} as Record<string, CommSetting[]>,
  };

  readonly routes: Routes = {
    'POST /users/me/notifications/status/update': ({ user, data }) => {
      // A missing status becomes the text "undefined", which is not among STATUSES and so is
      // refused.
      const status = String(data.status);
      const ids = data.notification_ids;
      if (!STATUSES.includes(status) || !Array.isArray(ids))
        return refusal('This status update is not valid.');
      // Only the user's own list is searched, so ids that match nothing in it are passed over
      // without an error.
      for (const notification of this.notificationsOf(signedIn(user).id))
        if (ids.includes(notification.message_id)) notification.message_status = status;
      return {};
    },
    'GET /users/:id/notifications': request => {
      // Without an expand parameter this splits the text "undefined", and the images stay out.
      const withImage = String(request.data.expand).split(',').includes('image');
      // The image is left out of a copy; the stored record keeps it for a later request that names
      // it.
      return {
        notifications: this.notificationsOf(ownId(request)).map(({ image, ...notification }) =>
          withImage ? { ...notification, image } : notification,
        ),
      };
    },
    'GET /message/users/:id/comm_settings': request => ({
      preferences: this.commSettingsOf(ownId(request)),
    }),
    'POST /message/users/:id/comm_settings': request => {
      const settings = this.commSettingsOf(ownId(request));
      const changes = request.data.preferences as Pick<CommSetting, 'channel_id' | 'global_preference'>[];
      for (const { channel_id, global_preference } of changes) {
        const setting = settings.find(each => each.channel_id === channel_id);
        // 0 is refused as well, so a setting that was once switched cannot go back to "never set".
        if (!setting || ![1, 2].includes(global_preference)) return refusal('This preference is not valid.');
        setting.global_preference = global_preference;
      }
      return {};
    },
  };

  /** Changes to the result show in later responses. */
  notificationsOf(userId: string): NotificationRecord[] {
    this.state.notifications[userId] ??= [];
    return this.state.notifications[userId];
  }

  commSettingsOf(userId: string): CommSetting[] {
    this.state.commSettings[userId] ??= initialCommSettings();
    return this.state.commSettings[userId];
  }
}

/** A path may name its user by the id or as "me", and nobody else. */
function ownId({ user, params }: ServiceRequest): string {
  const { id } = signedIn(user);
  if (params.id !== 'me' && params.id !== id) throw new ServiceError(403, 'This belongs to another user');
  return id;
}
