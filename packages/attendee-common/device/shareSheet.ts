import Share from 'react-native-share';

export interface ShareContent {
  title?: string;
  message?: string;
  /** A web address, or a file as a "file://" or "data:" address. */
  url?: string;
  /** The name that a shared file gets. */
  filename?: string;
}

export interface ShareResult {
  /** False when the user closed the sheet without sharing. */
  shared: boolean;
  /** What the user shared with, as the system names it. */
  activityType?: string;
}

export interface ShareSheet {
  /** Rejects when the content can't be shared. */
  open(content: ShareContent): Promise<ShareResult>;
}

export const shareSheet: ShareSheet = {
  async open(content) {
    const { success, message } = await Share.open({
      ...content,
      failOnCancel: false,
      // A shared ticket stays out of the storage that other Android apps can read.
      useInternalStorage: true,
    });
    return { shared: success, activityType: message || undefined };
  },
};
