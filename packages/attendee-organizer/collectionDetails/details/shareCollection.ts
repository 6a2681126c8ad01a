import { addQueryParams, shareSheet } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { Platform } from 'react-native';
import { URL } from 'whatwg-url-minimum';
import { shareThroughSheet } from '../../share/shareThroughSheet';
import { COLLECTION_CATEGORY, trackEvent } from '../../telemetry/analytics';

interface SharedCollection {
  collectionId: string;
  collectionName: string;
  /** The collection's public page. */
  collectionAbsoluteUrl?: string;
}

/** Offers the collection's public page to other apps. Ends with the sharing, and rejects when that fails. */
export async function shareCollection({
  collectionId,
  collectionName,
  collectionAbsoluteUrl: url,
}: SharedCollection): Promise<void> {
  if (!collectionId || !url || !URL.canParse(url)) {
    throw new Error('Invalid data provided to share collection');
  }
  const track = (action: string) =>
    trackEvent({ action, category: COLLECTION_CATEGORY, params: { collectionId } });
  const link = addQueryParams(url, [['aff', 'qvdsshios']]);
  if (Platform.OS === 'ios') await shareThroughSheet(link, 'COLLECTION', track);
  else if (Platform.OS === 'android') await shareThroughHost(collectionId, collectionName, url);
  else await shareSheet.open({ message: url });
}

/** Android's host has a share sheet of its own, and adds the affiliate code to the link. */
async function shareThroughHost(id: string, title: string, url: string) {
  await hostModules.CollectionShareBridge?.shareCollection({
    id,
    title,
    url,
    shareSource: COLLECTION_CATEGORY,
    affiliateCode: 'qvdsshandroid',
  });
}
