import type { QVLocation } from 'attendee-common';
import { FeedType } from '../data/model/constants';
import { hasGuides } from '../data/useCases/hasGuides';
import { fetchGuidesFeed } from './fetchGuidesFeed';

/** Never rejects. */
export async function hasSuggestedGuides({ coordinates }: QVLocation): Promise<boolean> {
  if (!coordinates) return false;
  const { latitude, longitude } = coordinates;
  return hasGuides(
    fetchGuidesFeed(FeedType.DISCOVERY, { latitude, longitude }),
    'Failed to load suggested guides: ',
  );
}
