import type { QVLocation } from 'attendee-common';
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
  /** False once the user has scrolled down the feed. */
  isAtTop(): boolean;
  /** The feed that shows is still the old one. */
  onRefreshFailed(): void;
}
