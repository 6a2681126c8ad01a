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

/**
 * The parameters that a screen of the app has handed over with their list. A path can open these routes too, but
 * brings texts alone, and those are not for the screen.
 */
export const withList = <Params extends object>(
  params: Params | undefined,
  list: keyof Params,
): Partial<Params> => (Array.isArray(params?.[list]) ? params : {});
