import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { CityBrowseSearchState, EventSearchState } from '../../search/state/EventSearchState';
import type { FeedBucket } from '../model/FeedBucket';

/** What "View all" does in a section's header. */
export type HeaderAction = SearchAction | VibeListAction | EventSectionAction;

export interface SearchAction {
  type: 'search';
  cityBrowseSearchChanges: CityBrowseSearchState;
  eventSearchStateChanges: Partial<EventSearchState>;
  goToSearch: () => void;
}

interface VibeListAction {
  type: 'navigate';
  screen: 'VibeListScreen';
  data: VibeSection & { isAuthenticated: boolean };
}

interface EventSectionAction {
  type: 'navigate';
  screen: 'EventSectionScreen';
  data: { title: string; sectionKey: string; data: FeedBucket; isAuthenticated: boolean; placeId?: string };
}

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

type VibeSection = { title: string; sectionKey: string; subtitle?: string; events: DestinationEvent[] };
