import type { QVLocation } from 'attendee-common';
import type { ShownFeed } from '../../feed/list/useLazyOrganizersSection';
import type { HomeFlags } from '../useHomeSetup';

export interface FeedInputs {
  location: QVLocation | null;
  isAuthenticated: boolean | undefined;
  flags: HomeFlags | undefined;
  withDistances: boolean;
  /** False while the search results show. */
  showsFeed: boolean;
  /** False while iOS has the app in the background, where its requests are cut off. */
  mayRequest: boolean;
}

export interface FeedHandlers {
  didTapSeeAllButton(): void;
  onUseCaseChange(): void;
  openErrorScreen(retry: () => void): void;
}

export interface FeedState extends ShownFeed {
  /** There is nothing to show yet. */
  isLoading: boolean;
  /** The main request is running, maybe behind cached sections or the holistic one. */
  isSecondaryLoading: boolean;
  /** "retrying" waits for the timer; "final" for the user. */
  failure: 'retrying' | 'final' | undefined;
}
