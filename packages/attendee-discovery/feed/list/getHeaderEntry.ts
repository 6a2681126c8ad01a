/*
 * Builds the header row of a section, deciding separately on its title and on the action behind
 * it. The action is either a screen with the section's full list or a search, tried in that order.
 * A section that has neither title nor action gets no header at all.
 */
import type { QVLocation } from 'attendee-common';
import { DateOption } from '../../search/DateOption';
import {
  CityBrowseBucketKeys,
  FriendsRecommendationsBucketKey,
  RecommendationsBucketKeys,
} from '../model/bucketKeys';
import type { FeedSection } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';
import { allEventsOf } from './allEventsOf';
import type { HeaderEntry } from './FeedEntry';
import type { HeaderAction, SearchAction } from './FeedEntryAction';
import { FeedEntryType } from './FeedEntryType';

export function getHeaderEntry(
  section: FeedSection,
  location: QVLocation | undefined,
  isAuthenticated: boolean,
): HeaderEntry | undefined {
  const showsTitle = shouldShowHeader(section);
  const action = getHeaderAction(section, location, isAuthenticated);
  // An untitled section with an action still needs a row to carry it, and gets an empty title.
  if (!showsTitle && !action) return undefined;
  return {
    type: getHeaderType(section),
    identifier: `header-${section.data.key}`,
    sectionKey: section.data.key,
    title: showsTitle ? section.title : '',
    subtitle: section.subtitle,
    action,
  };
}

/** The top recommendations and their slices have no title. */
const shouldShowHeader = ({ data }: FeedSection) =>
  !data.key.includes(RecommendationsBucketKeys.RecommendationsForYou);

const getHeaderType = ({ displayStyle }: FeedSection) =>
  displayStyle === FeedSectionDisplayStyle.VibeListSection
    ? FeedEntryType.MediumHeader
    : FeedEntryType.Header;

/**
 * For these sections the screen opens only if events were held back, as for vibe lists.
 */
const KEYS_WITH_OWN_SCREEN: readonly string[] = [
  RecommendationsBucketKeys.FromOrganizersYouFollow,
  FriendsRecommendationsBucketKey,
];

function getHeaderAction(
  section: FeedSection,
  location: QVLocation | undefined,
  isAuthenticated: boolean,
): HeaderAction | undefined {
  const { title, displayStyle, data: bucket } = section;
  const shared = { title, sectionKey: bucket.key, isAuthenticated };
  // Missing lists count as 0. One event shown of three means more, one of one does not, and
  // without a full list there is never more.
  const hasMore = (bucket.events?.length ?? 0) < (bucket.eventsFullList?.length ?? 0);

  // Tested before the keys, so a vibe list opens the vibe screen whatever its key.
  if (hasMore && displayStyle === FeedSectionDisplayStyle.VibeListSection) {
    const data = { ...shared, subtitle: bucket.subtitle, events: allEventsOf(bucket) };
    return { type: 'navigate', screen: 'VibeListScreen', data };
  }
  if (hasMore && KEYS_WITH_OWN_SCREEN.includes(bucket.key)) {
    // Passes the whole bucket, so the screen gets the full list along with the shown events. The
    // place id is undefined without a location.
    const data = { ...shared, data: bucket, placeId: location?.place_id };
    return { type: 'navigate', screen: 'EventSectionScreen', data };
  }
  // Reached as well by sections with nothing held back, since a search can find events beyond the
  // bucket.
  return getSearchAction(section);
}

function getSearchAction(section: FeedSection): SearchAction | undefined {
  const { data, cityBrowseBucketSearch, didTapSeeAllButton } = section;
  // Both are required: one says what to search for, the other leads to the results.
  if (!didTapSeeAllButton || !cityBrowseBucketSearch) return undefined;
  if (data.key === CityBrowseBucketKeys.PopularEvents) return undefined;

  const { displayTitle, searchKey } = cityBrowseBucketSearch;
  // The weekend is a date, not a tag: its key sets dates and unsets date_range, while a key such
  // as "music" becomes tags: ["music"].
  return {
    type: 'search',
    cityBrowseSearchChanges: { displayTitle, searchKey, isActive: true },
    eventSearchStateChanges:
      searchKey === DateOption.THIS_WEEKEND
        ? { dates: DateOption.THIS_WEEKEND, date_range: undefined }
        : { tags: [searchKey] },
    goToSearch: didTapSeeAllButton,
  };
}
