import { addQueryParams, shareSheet } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { Platform } from 'react-native';
import { URL } from 'whatwg-url-minimum';
import { COLLECTION_CATEGORY, trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';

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
  if (Platform.OS === 'ios') await shareThroughSheet(collectionId, url);
  else if (Platform.OS === 'android') await shareThroughHost(collectionId, collectionName, url);
  else await shareSheet.open({ message: url });
}

async function shareThroughSheet(collectionId: string, url: string) {
  const track = (action: string) =>
    trackEvent({ action, category: COLLECTION_CATEGORY, params: { collectionId } });
  track(HEAP_EVENTS.SHARE_COLLECTION_ATTEMPT);
  track(HEAP_EVENTS.SHARE_COLLECTION_BUTTON_CLICK);
  try {
    const { shared } = await shareSheet.open({ url: addQueryParams(url, [['aff', 'qvdsshios']]) });
    if (shared) {
      track(HEAP_EVENTS.SHARE_COLLECTION_SUCCESS);
      track(HEAP_EVENTS.SHARE_COLLECTION_METHOD_BUTTON_CLICK);
    } else {
      track(HEAP_EVENTS.SHARE_COLLECTION_DISMISSED);
    }
  } catch (error) {
    track(HEAP_EVENTS.SHARE_COLLECTION_FAILURE);
    throw error;
  }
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
