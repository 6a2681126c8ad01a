import { openInbox } from 'react-native-email-link';

export interface MailApps {
  /** Opens the inbox, after a choice if there are several apps. Rejects if there is none. */
  openInbox(): Promise<void>;
}

export const mailApps: MailApps = {
  async openInbox() {
    await openInbox();
  },
};
