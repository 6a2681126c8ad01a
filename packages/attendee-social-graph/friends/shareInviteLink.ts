/*
 * Builds a translated invitation with a link to the production web host, hands it to the share
 * sheet and tracks the outcome.
 */
import { Logger, shareSheet, t } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { getErrorMessage } from '../data/client/errorMessages';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

/** Opens the share sheet with an invitation to the app. Never rejects. */
export async function shareInviteLink(): Promise<void> {
  // Tracked before the sheet opens, so a click counts even if sharing fails.
  trackEvent({ action: HEAP_EVENTS.INVITE_FRIENDS_CLICKED });
  try {
    const invitation = t("Check out the Quorvia app and let's plan something fun together!");
    const link = `${settings.webHosts.prod}/l/quorvia-updated-app-sg/`;
    const { shared } = await shareSheet.open({ message: `${invitation}\n\n${link}` });
    // A sheet closed without sharing is no error, but no success either.
    if (shared) trackEvent({ action: HEAP_EVENTS.INVITE_FRIENDS_SUCCESS });
  } catch (error) {
    Logger.log('Error sharing the invite link', getErrorMessage(error));
  }
}
