import { type FeedData, type FeedRequest, fetchFeedData } from '../../data/feed/fetchFeedData';
import { startOptionalRequest } from '../../data/startOptionalRequest';
import { RecommendationType } from '../../feed/model/RecommendationType';
import type { UseCasesStore } from '../../feed/useCases/UseCasesStore';

/** One load of the feed. Its `useCaseType` is undefined while use cases are off. */
export interface FeedLoad extends FeedRequest {
  /** False once a newer load has started, or the place or the user has changed. */
  isCurrent(): boolean;
  /** Runs unseen behind feeds that are out of date, and replaces them. */
  isRefresh: boolean;
}

/** The chosen tab's feed, from memory if it has been seen. The tabs beside it are fetched ahead. */
export async function fetchSections(load: FeedLoad, useCases: UseCasesStore): Promise<FeedData> {
  async function fetchTab(useCaseType: string): Promise<FeedData> {
    const feed = await fetchFeedData({ ...load, useCaseType });
    if (load.isCurrent()) useCases.handleFetchedFeed(useCaseType, feed.feedSections);
    return feed;
  }

  const chosen = load.useCaseType;
  if (!chosen) return fetchTab(RecommendationType.USE_CASE_FOR_YOU);

  const isMissing = (tab: string) =>
    useCases.getSeenFeed(tab).length === 0 || (load.isRefresh && useCases.isFeedOutdated(tab));
  const fetched = isMissing(chosen) ? fetchTab(chosen) : undefined;
  const others = useCases
    .getState()
    .activeUseCasesList.map(tab => tab.rec_type)
    .filter(other => other !== chosen && isMissing(other))
    .map(other =>
      fetchTab(other).catch(() => console.log(`error background fetching feed for use case ${other}`)),
    );
  if (!fetched) return { feedSections: useCases.getSeenFeed(chosen) };
  const waitForOthers = startOptionalRequest('the other tabs', Promise.all(others), []);
  const feed = await fetched;
  await waitForOthers();
  return feed;
}
