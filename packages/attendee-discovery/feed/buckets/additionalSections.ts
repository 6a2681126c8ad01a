/*
 * Builds the feed sections that the app adds itself: the guides and a placeholder for followed
 * organizers. Neither carries events, so later steps must recognise them by key and type and not
 * by their content. The guides can be added in two ways, as one of the extra sections that are
 * ordered later or straight into a finished list.
 */
import { type QVLocation, t } from 'attendee-common';
import { BucketType } from '../model/BucketType';
import { GuidesBucketKey, RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedSection } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';

/**
 * The placeholder is added whether or not there are guides.
 */
export const getAdditionalAuthenticatedFeedBuckets = (
  hasGuides: boolean,
  location: QVLocation,
): FeedSection[] => [...(hasGuides ? [getGuideBucket(location)] : []), getFollowedOrganizersPlaceholder()];

/** A new list with the guides after the first section. */
export const insertGuideBucket = (sections: readonly FeedSection[], location: QVLocation): FeedSection[] => [
  ...sections.slice(0, 1),
  getGuideBucket(location),
  ...sections.slice(1),
];

/**
 * The location is used for the title and also kept on the section. Title and subtitle are
 * translated when the section is built, so a later change of language needs a new section.
 */
export const getGuideBucket = (location: QVLocation): FeedSection => ({
  displayStyle: FeedSectionDisplayStyle.GuidesSection,
  title: t('Jubrels in {locationName}', {
    locationName: location.name,
    _context: 'Bucket title for Jubrels in a given location name',
  }),
  subtitle: t("We've curated new experiences for you to try", { _context: 'Bucket subtitle for Jubrels' }),
  data: { key: GuidesBucketKey, name: 'guides', type: BucketType.guides },
  location,
});

/** Holds the section's place until the user scrolls and the list fetches its events. */
const getFollowedOrganizersPlaceholder = (): FeedSection => ({
  displayStyle: FeedSectionDisplayStyle.SmallEventListSection,
  title: '',
  data: {
    key: RecommendationsBucketKeys.FromOrganizersYouFollow,
    type: BucketType.event,
    name: 'From organizers you follow',
  },
});
