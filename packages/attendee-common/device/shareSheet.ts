import { Platform } from 'react-native';
import Share from 'react-native-share';

export interface ShareContent {
  title?: string;
  message?: string;
  /** A web address, or a file as a "file://" or "data:" address. */
  url?: string;
  /** The name, with its extension, of a file given as "data:". A "file://" one keeps its own. */
  filename?: string;
  /** Has iOS show `url` as a link with `title` at the top of the sheet, without loading the page first. */
  linkPreview?: boolean;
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
  async open({ linkPreview, ...content }) {
    const { success, message } = await Share.open({
      ...(linkPreview && Platform.OS === 'ios' ? linkItem(content) : content),
      // Android appends the extension of the data's type by itself; iOS takes the name as it is.
      ...(Platform.OS === 'android' &&
        content.filename && { filename: content.filename.replace(/\.\w+$/, '') }),
      failOnCancel: false,
      // A shared ticket stays out of the storage that other Android apps can read.
      useInternalStorage: true,
    });
    return { shared: success, activityType: message || undefined };
  },
};

function linkItem({ url = '', title }: ShareContent) {
  const item = { type: 'url', content: url } as const;
  return {
    activityItemSources: [{ placeholderItem: item, item: { default: item }, linkMetadata: { url, title } }],
  };
}
