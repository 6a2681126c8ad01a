/*
 * Ties city browse buckets to the search that their "View all" opens. A single table serves both
 * directions: the forward lookup turns a bucket key into the search state of a section, and the
 * reverse one recovers the bucket key from a search key. The reverse direction relies on the
 * values being distinct, since it stops at the first match.
 */
import { DateOption } from '../../search/DateOption';
import { CityBrowseBucketKeys } from '../model/bucketKeys';
import type { CityBrowseBucketSearch } from '../model/FeedSection';

/** The category tag or date option that a bucket's "View all" searches for. */
export const bucketKeyToSearchKeyMap: ReadonlyMap<string, string> = new Map([
  [CityBrowseBucketKeys.BusinessAndProfessionalEvents, 'QuorviaCategory/101'],
  [CityBrowseBucketKeys.ScienceAndTechnologyEvents, 'QuorviaCategory/102'],
  [CityBrowseBucketKeys.MusicEvents, 'QuorviaCategory/103'],
  [CityBrowseBucketKeys.FilmMediaAndEntertainmentEvents, 'QuorviaCategory/104'],
  [CityBrowseBucketKeys.PerformingAndVisualArtsEvents, 'QuorviaCategory/105'],
  [CityBrowseBucketKeys.FashionAndBeautyEvents, 'QuorviaCategory/106'],
  [CityBrowseBucketKeys.HealthAndWellnessEvents, 'QuorviaCategory/107'],
  [CityBrowseBucketKeys.SportsAndFitnessEvents, 'QuorviaCategory/108'],
  [CityBrowseBucketKeys.TravelAndOutdoorEvents, 'QuorviaCategory/109'],
  [CityBrowseBucketKeys.FoodAndDrinkEvents, 'QuorviaCategory/110'],
  [CityBrowseBucketKeys.CharityAndCausesEvents, 'QuorviaCategory/111'],
  [CityBrowseBucketKeys.GovernmentAndPoliticsEvents, 'QuorviaCategory/112'],
  [CityBrowseBucketKeys.CommunityAndCultureEvents, 'QuorviaCategory/113'],
  [CityBrowseBucketKeys.ReligionAndSpiritualityEvents, 'QuorviaCategory/114'],
  [CityBrowseBucketKeys.FamilyAndEducationEvents, 'QuorviaCategory/115'],
  [CityBrowseBucketKeys.SeasonalAndHolidayEvents, 'QuorviaCategory/116'],
  [CityBrowseBucketKeys.HomeAndLifestyleEvents, 'QuorviaCategory/117'],
  [CityBrowseBucketKeys.AutoBoatAndAirEvents, 'QuorviaCategory/118'],
  [CityBrowseBucketKeys.HobbiesAndSpecialInterestEvents, 'QuorviaCategory/119'],
  [CityBrowseBucketKeys.SchoolActivitiesEvents, 'QuorviaCategory/120'],
  [CityBrowseBucketKeys.OtherEvents, 'QuorviaCategory/199'],
  [CityBrowseBucketKeys.ThisWeekend, DateOption.THIS_WEEKEND],
]);

/**
 * A key that the table doesn't hold gives undefined, so such a bucket has no search.
 */
export function getCityBrowseSearchProps(
  displayTitle: string,
  bucketKey: string,
): CityBrowseBucketSearch | undefined {
  const searchKey = bucketKeyToSearchKeyMap.get(bucketKey);
  // Starts inactive, because building the section doesn't yet open the search.
  return searchKey ? { displayTitle, searchKey, isActive: false } : undefined;
}

/**
 * Scans the entries in insertion order: 'QuorviaCategory/103' leads back to the music bucket's
 * key. An undefined or unknown search key matches no entry and gives undefined.
 */
export const getBucketKeyFromSearchKey = (searchKey: string | undefined) =>
  [...bucketKeyToSearchKeyMap].find(([, candidate]) => candidate === searchKey)?.[0];
