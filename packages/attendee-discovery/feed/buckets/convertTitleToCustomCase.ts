/*
 * Rewrites section titles in sentence case without the word "events", except for the sections that
 * keep their title.
 */
import { areTitlesGerman } from '../../formatting/areTitlesGerman';
import { CityBrowseBucketKeys, GuidesBucketKey } from '../model/bucketKeys';
import type { FeedSection } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';

/** A copy of the section in which a title such as "Food & Drink Events" reads "Food & drink". */
export function convertTitleToCustomCase(section: FeedSection): FeedSection {
  if (keepsItsTitle(section)) return section;
  // Trimming matters: "Music Events" leaves "Music " behind, whose trailing space would yield an
  // empty last word.
  const [first = '', ...rest] = section.title
    .replace(/events/gi, '')
    .trim()
    .split(' ');
  // A place name keeps the capitals of its later words.
  const namesAPlace = section.data.key === CityBrowseBucketKeys.SmallCityFallback;
  const title = [
    first.charAt(0).toUpperCase() + first.slice(1).toLowerCase(),
    ...rest.map(word => (namesAPlace ? word : word.toLowerCase())),
  ].join(' ');
  const search = section.cityBrowseBucketSearch;
  // The search's display title must follow the section's title, so both change together.
  return { ...section, title, ...(search && { cityBrowseBucketSearch: { ...search, displayTitle: title } }) };
}

const keepsItsTitle = ({ data: { key }, displayStyle }: FeedSection) =>
  areTitlesGerman() ||
  key === CityBrowseBucketKeys.PopularEvents ||
  key === GuidesBucketKey ||
  displayStyle === FeedSectionDisplayStyle.VibeListSection;
