import { pathSegment, shareSheet, withQuery } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { settings } from 'attendee-common/settings';
import { Platform } from 'react-native';
import { ORGANIZER_PROFILE_CATEGORY, trackEvent } from '../telemetry/analytics';
import { shareThroughSheet } from './shareThroughSheet';

interface SharedOrganizer {
  organizerId: string;
  organizerName: string;
}

/** Offers the organizer's public page to other apps. Ends with the sharing, and rejects when that fails. */
export async function shareOrganizer({ organizerId, organizerName }: SharedOrganizer): Promise<void> {
  if (!organizerId) throw new Error('organizerId is required');
  // Links lead to the production site, whatever environment the app runs in.
  const link = `${settings.webHosts.prod}/o/${pathSegment(organizerId)}`;
  const track = (action: string) => trackEvent({ action, params: { organizerId } });
  if (Platform.OS === 'ios')
    await shareThroughSheet(withQuery(link, { aff: 'qvdsshios' }), 'ORGANIZER', track);
  else if (Platform.OS === 'android') await shareThroughHost({ organizerId, organizerName }, link);
  else await shareSheet.open({ message: link });
}

/** Android's host has a share sheet of its own. */
async function shareThroughHost({ organizerId, organizerName }: SharedOrganizer, link: string) {
  const affiliateCode = 'qvdsshandroid';
  await hostModules.OrganizerShareBridge?.shareOrganizer({
    id: organizerId,
    title: organizerName,
    url: withQuery(link, { aff: affiliateCode }),
    shareSource: ORGANIZER_PROFILE_CATEGORY,
    affiliateCode,
  });
}
