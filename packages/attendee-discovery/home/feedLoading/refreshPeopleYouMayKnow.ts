/*
 * Reloads the suggested people inside a feed that is already there, once a mark in storage asks
 * for it. The feed stays with the caller: this code only hands it functions that change the
 * matching bucket, first to show loading, then to put in the result.
 */
import { Logger, storage } from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';
import { fetchPeopleYouMayKnowBucket } from '../../data/feed/fetchPeopleYouMayKnow';
import { PeopleYouMayKnowBucketKey } from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import type { FeedSection } from '../../feed/model/FeedSection';

interface Feed {
  canRefresh(): boolean;
  updateSections(update: (sections: FeedSection[]) => FeedSection[]): void;
}

const MARK = StorageKeys.PEOPLE_YOU_MAY_KNOWN_PENDING_REFRESH;

/** Fetches the suggestions again if the user has left them for the friends screens, where they can change. */
export async function refreshPeopleYouMayKnow({ canRefresh, updateSections }: Feed) {
  // A failed read is logged and yields undefined, which counts as not due.
  const isDue = await storage.get(MARK).catch(logFailure);
  if (!isDue || !canRefresh()) return;
  // Removed only after canRefresh has agreed; a refusal leaves the mark for a later call.
  storage.remove(MARK).catch(logFailure);

  const updateBucket = (update: (bucket: FeedBucket) => FeedBucket) =>
    updateSections(sections =>
      sections.map(section =>
        section.data.key === PeopleYouMayKnowBucketKey ? { ...section, data: update(section.data) } : section,
      ),
    );

  updateBucket(bucket => ({ ...bucket, isLoading: true }));
  const fresh = await fetchPeopleYouMayKnowBucket().catch(logFailure);
  // Works on the sections as they are after the fetch. If that failed, the bucket stays but loses
  // its profiles, and loading ends either way.
  updateBucket(bucket => ({ ...(fresh ?? { ...bucket, profiles: [] }), isLoading: false }));
}

function logFailure(error: unknown): undefined {
  Logger.log('[HomeScreen] Refreshing the suggested people failed', error);
}
