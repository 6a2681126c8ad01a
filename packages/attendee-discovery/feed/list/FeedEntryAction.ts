/*
 * Describes as plain data what the pressable parts of the feed do, so that rows can carry an
 * action without running it. The `type` separates a search from a navigation, and `screen` tells
 * the header's two navigations apart.
 */
import type { CityBrowseSearchState, EventSearchState } from '../../search/state/EventSearchState';
import type { FeedBucket } from '../model/FeedBucket';
import type { EventSectionParams, VibeListParams, VibeSection } from '../seeAll/seeAllParams';

/** What "View all" does in a section's header. */
export type HeaderAction = SearchAction | VibeListAction | EventSectionAction;

export interface SearchAction {
  type: 'search';
  cityBrowseSearchChanges: CityBrowseSearchState;
  /**
   * Partial: it holds just the criteria that this search sets.
   */
  eventSearchStateChanges: Partial<EventSearchState>;
  goToSearch: () => void;
}

interface VibeListAction {
  type: 'navigate';
  screen: 'VibeListScreen';
  data: VibeListParams;
}

interface EventSectionAction {
  type: 'navigate';
  screen: 'EventSectionScreen';
  data: EventSectionParams;
}

/**
 * Names no screen, unlike the other navigations; it carries the data of several lists at once.
 */
export interface VibeListsAction {
  type: 'navigate';
  data: {
    isAuthenticated: boolean;
    placeId?: string;
    /** By the id of the list's card. */
    sectionsData: Record<string, { title: string; sectionKey: string; data: FeedBucket }>;
  };
}

export interface AllVibesAction {
  type: 'navigate';
  screen: 'AllVibesScreen';
  data: { isAuthenticated: boolean; vibeSections: VibeSection[] };
}
