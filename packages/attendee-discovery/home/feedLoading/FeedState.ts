import { isHolisticSection } from '../../feed/buckets/lookups';
import type { ShownFeed } from '../../feed/list/useLazyOrganizersSection';
import type { FeedSection } from '../../feed/model/FeedSection';
import { RecommendationType } from '../../feed/model/RecommendationType';
import { ScrollPosition } from '../../feed/visits/ScrollPosition';
import type { FeedLoad } from './fetchSections';

/** The feed at one place for one user. Another place or user replaces it whole, so that nothing of it lingers. */
export interface FeedState extends ShownFeed {
  /** Stays the same while the other fields change. */
  readonly id: symbol;
  readonly status: FeedStatus;
  /** The latest load; undefined before the first. The responses of earlier ones are dropped. */
  readonly load?: FeedLoad;
  readonly hasReadCache: boolean;
  /** Waits until the user is back at the top or pulls, so that it doesn't replace the feed that they read. */
  readonly freshFeed?: FeedSection[];
  /** In the feed of the present tab. */
  readonly scrollPosition: ScrollPosition;
  /** In a row, since the last success or the user's own retry. */
  readonly failures: number;
}

export type FeedStatus =
  /** A load starts as soon as the inputs allow it. */
  | 'due'
  | 'loading'
  | 'loaded'
  /** The user has pulled. The feed stays until the new one is there. */
  | 'refreshing'
  /** The next attempt waits for its timer. */
  | 'retrying'
  /** There is no feed. The next attempt waits for the user or the network. */
  | 'failed';

export const newFeedState = (buckets: FeedSection[]): FeedState => ({
  id: Symbol('feed'),
  status: 'due',
  buckets,
  cached: false,
  hasReadCache: false,
  scrollPosition: new ScrollPosition(),
  failures: 0,
});

/** What the home screen shows of it. */
export function describeFeed({ buckets, status, load, scrollPosition }: FeedState) {
  /** More is on its way, maybe behind cached sections or the holistic one. */
  const isSecondaryLoading = status === 'due' || status === 'loading' || status === 'retrying';
  return {
    tab: tabOf(load),
    scrollPosition,
    buckets,
    isLoading: isSecondaryLoading && buckets.length === 0,
    isSecondaryLoading,
    isRefreshing: status === 'refreshing',
    hasFailed: status === 'failed' && !isWholeFeed(buckets),
  };
}

/** "For You" while use cases are off. */
export const tabOf = (load: FeedLoad | undefined): string =>
  load?.useCaseType ?? RecommendationType.USE_CASE_FOR_YOU;

/** The holistic section alone is only a preview of three events. */
export const isWholeFeed = (sections: readonly FeedSection[]) =>
  sections.some(section => !isHolisticSection(section));
