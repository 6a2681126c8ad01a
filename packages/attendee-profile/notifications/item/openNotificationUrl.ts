/*
 * Opens a notification's link and logs one of three outcomes: no URL, not openable, or success.
 * Links of the activity category first get the notification centre's code; others go on unchanged,
 * so they are not parsed here.
 */
import { mayOpen, openAddress } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { Linking } from 'react-native';
import { URL } from 'whatwg-url-minimum';
import { ChannelCategory, type ChannelUiModel } from '../../data/notifications/channels';
import { telemetry } from '../../telemetry/telemetry';
import {
  OPEN_NOTIFICATION_FAILURE_CANNOT_OPEN_URL,
  OPEN_NOTIFICATION_FAILURE_NO_URL,
  OPEN_NOTIFICATION_SUCCESS,
} from '../telemetry/traces';

const NOTIFICATION_URL_AFF_CODE_KEY = 'aff';
const NOTIFICATION_CENTER_AFF_CODE = 'qvesesnotificationcenter';

/** Rejects for a URL that can't be parsed. */
export async function openNotificationUrl(url: string | undefined, channel: ChannelUiModel) {
  if (!url) {
    telemetry.logAction(OPEN_NOTIFICATION_FAILURE_NO_URL);
    return;
  }
  const link = channel.category === ChannelCategory.ACTIVITY ? attachNotificationCenterAffCode(url) : url;
  // The scheme check comes first, so the system isn't asked about a link that mayOpen refuses.
  // Success is logged only after openAddress has resolved.
  if (mayOpen(link, ...settings.appSchemes) && (await Linking.canOpenURL(link))) {
    await openAddress(link, ...settings.appSchemes);
    telemetry.logAction(OPEN_NOTIFICATION_SUCCESS);
  } else {
    telemetry.logAction(OPEN_NOTIFICATION_FAILURE_CANNOT_OPEN_URL, { url: link });
  }
}

/** Credits the notification centre with what the user buys there. */
function attachNotificationCenterAffCode(url: string): string {
  const link = new URL(url);
  // Replaces any code already there instead of adding a second: "?aff=a&b=1" keeps b and ends up
  // with one aff.
  link.searchParams.set(NOTIFICATION_URL_AFF_CODE_KEY, NOTIFICATION_CENTER_AFF_CODE);
  return link.href;
}
