import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { FeedBucket } from '../model/FeedBucket';

export interface EventSectionParams {
  title: string;
  sectionKey: string;
  data: FeedBucket;
  isAuthenticated?: boolean;
  placeId?: string;
}

export interface VibeSection {
  title: string;
  sectionKey: string;
  subtitle?: string;
  events: DestinationEvent[];
}

export interface VibeListParams extends VibeSection {
  isAuthenticated?: boolean;
}

export interface AllVibesParams {
  title: string;
  sections: VibeSection[];
  isAuthenticated?: boolean;
}

/** A path can open these routes too, and then a list is missing or is text. */
export const listParam = <Item>(list: Item[] | undefined): Item[] => (Array.isArray(list) ? list : []);
