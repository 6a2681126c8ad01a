import { fireAndForget } from 'attendee-common';
import { hostModules } from 'attendee-common/host';

/** The host decides whether the announcement is due, and remembers that it was dismissed. */
export const AnnouncementClient = {
  canShowAnnouncement: async (): Promise<boolean> =>
    hostModules.InAppAnnouncementBridge.canShowAnnouncement(),

  setAnnouncementShown() {
    fireAndForget('setAnnouncementShown', () => hostModules.InAppAnnouncementBridge.setAnnouncementShown());
  },
};
