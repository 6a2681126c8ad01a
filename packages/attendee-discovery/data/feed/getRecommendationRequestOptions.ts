/*
 * Collects what a recommendation request says about the user and the device: locale, time zone,
 * stored history and a stable id. The two history reads and the id are awaited together. A failed
 * history read ends up as an empty text, but a failure to get the id is not caught.
 */
import {
  ExperimentsClient,
  Logger,
  phoneTimeZone,
  type QVLocation,
  storage,
  USER_CURRENT_LOCALE,
} from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';
import { RecommendationOptions } from '../../feed/model/RecommendationType';

export interface RecommendationRequestOptions {
  locale: string;
  location: QVLocation;
  recommendationOptions: RecommendationOptions;
  timezone: string;
  /** Joined by commas. */
  userRecentSearches: string;
  userRecentEventViews: string;
  /**
   * Nulls are allowed here; fetchRecommendations removes them before sending.
   */
  experimentFlags: readonly (string | null)[];
  stable_id: string;
}

export async function getRecommendationRequestOptions(
  location: QVLocation,
): Promise<RecommendationRequestOptions> {
  const [searches, views, stableId] = await Promise.all([
    readHistory(StorageKeys.RECENT_SEARCH_TERMS),
    readHistory(StorageKeys.RECENT_EVENT_VIEWS),
    ExperimentsClient.stableID(),
  ]);
  // A location without a place_id, even one with coordinates, asks for online events.
  return {
    locale: USER_CURRENT_LOCALE,
    location,
    recommendationOptions: location.place_id ? RecommendationOptions.InPerson : RecommendationOptions.Online,
    timezone: phoneTimeZone(),
    userRecentSearches: searches ?? '',
    userRecentEventViews: views ?? '',
    experimentFlags: [],
    stable_id: stableId,
  };
}

/** The history only tunes the feed, so one that can't be read counts as none. */
export const readHistory = (key: string) =>
  storage.get(key).catch(error => {
    Logger.log('Logger', `Error reading ${key}`, error);
    return undefined;
  });
