/*
 * Tells whether a valid suggested guide can be loaded near a location. A failed load is logged and
 * counts as false.
 */
import type { QVLocation } from 'attendee-common';
import { FeedType } from '../data/model/constants';
import { hasGuides } from '../data/useCases/hasGuides';
import { fetchGuidesFeed } from './fetchGuidesFeed';

/** Never rejects. */
export async function hasSuggestedGuides({ coordinates }: QVLocation): Promise<boolean> {
  // Differs from the carousel's hook, which asks for 0,0 when the coordinates are missing.
  if (!coordinates) return false;
  return hasGuides(fetchGuidesFeed(FeedType.DISCOVERY, coordinates), 'Failed to load suggested guides: ');
}
