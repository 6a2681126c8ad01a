/*
 * Shares an event's link in the way the platform offers, and reports completed shares to the
 * tracking services. Android hands the link and the event's details to the host and reports
 * nothing afterwards. iOS first adds the user and the affiliate code to the link, then opens the
 * share sheet and reports how the user shared. Other platforms send the plain link as text. Errors
 * are logged and not passed on, so callers need not await or catch.
 */
import { Platform } from 'react-native';
import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { logEventAction, trackEventAction } from '../../analytics/trackEventAction';
import { shareSheet } from '../../device/shareSheet';
import { AnalyticsObject } from '../../experiments/taxonomy';
import { hostModules } from '../../host';
import { addQueryParams } from './addQueryParams';

interface ShareRequest {
  /** The event's public page. */
  eventUrl?: string;
  /**
   * This and the other details of the event go only to Android's host; the other branches use just
   * the link and the tracking variables.
   */
  eventId: string;
  eventTitle: string;
  /** Where the share started. */
  shareSource?: string;
  venue?: string;
  displayDateTime?: string;
  isSuggested: boolean;
  trackEventBaseVars: TrackEventBaseVars;
}

/** Offers the event's page to other apps. Ends with the sharing, and never fails. */
export async function shareEvent({ eventUrl, ...request }: ShareRequest): Promise<void> {
  if (!eventUrl) {
    console.warn('The event has no link to share');
    return;
  }
  // Covers all three branches, including the steps around the sheet on iOS: if naming the user
  // fails, the sheet never opens.
  try {
    if (Platform.OS === 'android') await shareThroughHost(eventUrl, request);
    else if (Platform.OS === 'ios') await shareThroughSheet(eventUrl, request);
    else await shareAsText(eventUrl, request);
  } catch (error) {
    console.error('Error sharing:', error);
  }
}

type Request = Omit<ShareRequest, 'eventUrl'>;

/** Android's host has a share sheet of its own. */
async function shareThroughHost(url: string, request: Request) {
  // On a host without this bridge nothing happens, and no error is raised.
  await hostModules.EventShareBridge?.shareEvent({
    id: request.eventId,
    title: request.eventTitle,
    shareSource: request.shareSource ?? '',
    url,
    venue: request.venue,
    displayDateTime: request.displayDateTime,
    isSuggested: request.isSuggested,
  });
}

async function shareThroughSheet(eventUrl: string, { trackEventBaseVars }: Request) {
  const url = await attributedLink(eventUrl);
  let result: Awaited<ReturnType<typeof shareSheet.open>>;
  // Only the sheet itself is guarded here, so its failure gets a message of its own and ends the
  // share without a report.
  try {
    result = await shareSheet.open({ url });
  } catch (error) {
    console.error('Share failed with error:', error);
    return;
  }
  // A dismissed sheet reports nothing. An activity that is missing or not in the table counts as
  // "Other", so "com.example.notes" is reported that way.
  if (result.shared) reportShared(shareMethods[result.activityType ?? ''] ?? 'Other', trackEventBaseVars);
}

async function shareAsText(message: string, { trackEventBaseVars }: Request) {
  const { activityType } = await shareSheet.open({ message });
  console.log('Shared with activity type:', activityType);
  reportShared('Other', trackEventBaseVars);
}

const AFFILIATE_CODE = 'nbkcyaoxc';

/** Tells the platform who shared the link, and from where. Older hosts don't name the user. */
async function attributedLink(eventUrl: string) {
  // The second "?." copes with a host that lacks the method. Without a user id "sg" is left out,
  // and the link carries only "aff".
  const userId = await hostModules.UserProfileBridge.getUserEncryptedId?.();
  // A link that has an "aff" already gets its value replaced, not a second one: "?aff=old" becomes
  // "?aff=nbkcyaoxc", followed by "sg" if there is a user.
  return addQueryParams(eventUrl, [...(userId ? [['sg', userId] as const] : []), ['aff', AFFILIATE_CODE]]);
}

function reportShared(method: string, vars: TrackEventBaseVars) {
  // Replaces the custom metadata instead of merging it, so values such as eventPosition go out
  // with the press but not with the completed share. The other variables stay.
  const sharedVars = { ...vars, customMetadata: { ShareMethod: method } };
  trackEventAction(HEAP_EVENTS.SHARE, sharedVars);
  logEventAction('Success', AnalyticsObject.SHARE_EVENT, sharedVars);
}

/** By the system's name of what the user chose. */
const shareMethods: Record<string, string | undefined> = {
  'com.apple.UIKit.activity.PostToFacebook': 'Facebook',
  'com.apple.social.facebook.post': 'Facebook',
  'com.apple.UIKit.activity.Message': 'DirectMessage',
  'com.apple.social.whatsapp.share': 'WhatsApp',
  'com.apple.social.telegram.share': 'Telegram',
  'com.apple.social.messenger.share': 'Messenger',
  'com.apple.UIKit.activity.PostToTwitter': 'Twitter',
  'com.apple.social.twitter.post': 'Twitter',
  'com.apple.UIKit.activity.Mail': 'Email',
  'com.apple.UIKit.activity.SendEmail': 'Email',
  'com.apple.UIKit.activity.CopyToPasteboard': 'CopyUrl',
};
