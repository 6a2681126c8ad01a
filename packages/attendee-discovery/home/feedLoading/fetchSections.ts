import { type FeedData, type FeedRequest, fetchFeedData } from '../../data/feed/fetchFeedData';
import { RecommendationType } from '../../feed/model/RecommendationType';
import type { UseCasesStore } from '../../feed/useCases/UseCasesStore';

/** One load of the feed. Its `useCaseType` is undefined while use cases are off. */
export interface FeedLoad extends FeedRequest {
  /** False once a newer load has started, or the place or the user has changed. */
  isCurrent(): boolean;
}

/** The chosen tab's feed, from memory if it has been seen. The tabs beside it are fetched ahead. Never rejects. */
export async function fetchSections(load: FeedLoad, useCases: UseCasesStore): Promise<FeedData> {
  async function fetchTab(useCaseType: string, onError: FeedRequest['onError']): Promise<FeedData> {
    const feed = await fetchFeedData({ ...load, useCaseType, onError }).catch(error => {
      console.log('[HomeScreen] Fetching the feed failed', error);
      onError(error);
      return { feedSections: [] };
    });
    if (load.isCurrent()) useCases.handleSetSeenFeeds(useCaseType, feed.feedSections);
    return feed;
  }

  const { useCaseType: chosen, onError } = load;
  if (!chosen) return fetchTab(RecommendationType.USE_CASE_FOR_YOU, onError);

  const seen = useCases.getSeenFeed(chosen);
  const fetched = seen.length === 0 ? fetchTab(chosen, onError) : undefined;
  const others = useCases
    .getState()
    .activeUseCasesList.map(tab => tab.rec_type)
    .filter(other => other !== chosen && useCases.getSeenFeed(other).length === 0)
    .map(other => fetchTab(other, () => console.log(`error background fetching feed for use case ${other}`)));
  if (!fetched) return { feedSections: seen };
  await Promise.all(others);
  return fetched;
}
