import { Platform } from 'react-native';
import Share from 'react-native-share';
import { oneSheetAtATime } from './oneSheetAtATime';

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
  /** Rejects when the content can't be shared. A sheet that is opening already stays the only one. */
  open(content: ShareContent): Promise<ShareResult>;
}

export const shareSheet = oneSheetAtATime(async ({ linkPreview, ...content }) => {
  const { success, message } = await Share.open({
    ...(linkPreview && Platform.OS === 'ios' ? linkItem(content) : content),
    // Android appends the extension of the data's type by itself; iOS takes the name as it is. On Android, the name also
    // makes the picture's URI, by which messengers cache it, so a used one would send the former picture again.
    ...(Platform.OS === 'android' &&
      content.filename && { filename: `${content.filename.replace(/\.\w+$/, '')}-${Date.now()}` }),
    failOnCancel: false,
    // A shared ticket stays out of the storage that other Android apps can read.
    useInternalStorage: true,
  });
  return { shared: success, activityType: message || undefined };
});

function linkItem({ url = '', title }: ShareContent) {
  return {
    activityItemSources: [
      {
        // For one of type "url", the library loads the page before it opens the sheet.
        placeholderItem: { type: 'text', content: url } as const,
        item: { default: { type: 'url', content: url } as const },
        linkMetadata: { url, title },
      },
    ],
  };
}
