/*
 * Runs the steps that turn buckets of the service into the feed: ordering, splitting the top
 * picks, capping, removing duplicates and empty sections, preparing the cache and recasing titles.
 * Sections are compared through short key and id strings, which show order and content at once.
 * Several steps must leave their input alone or lose no event, and the expected lists check for
 * that. The locale is replaced through a mock that each test can set.
 */
import { translationClient } from 'attendee-common';
import { convertCategoryTitleToSentenceCase } from '../../data/categories/convertCategoryTitleToSentenceCase';
import type { FeedBucket } from '../model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../model/FeedSection';
import { FriendProfileDTO } from '../model/profiles';
import { getGuideBucket, insertGuideBucket } from './additionalSections';
import { getBucketKeyFromSearchKey, getCityBrowseSearchProps } from './cityBrowseSearch';
import { convertTitleToCustomCase } from './convertTitleToCustomCase';
import {
  getAuthenticatedFeedBucketOrder,
  orderAuthenticatedFeedBuckets,
  orderFeedBuckets,
} from './feedOrder';
import { filterVibeBuckets } from './filterVibeBuckets';
import { prepareForCache } from './prepareForCache';
import { processBuckets } from './processBuckets';
import {
  reinsertRecommendationEventsIfNotInFeed,
  splitRecommendationsForYouBucket,
} from './recommendationSlices';
import { removeDuplicateEvents } from './removeDuplicateEvents';
import { removeEmptySections, shouldRenderFeedSection } from './removeEmptySections';

/**
 * Jest moves `jest.mock` above the other code and lets its factory use an outside variable like
 * this one because the name starts with `mock`.
 */
let mockLocale: string | undefined;
jest.mock('attendee-common', () => {
  const actual = jest.requireActual('attendee-common');
  // The proxy looks the locale up at each access, so a test can change it after the modules have
  // loaded. Other exports pass through untouched.
  return new Proxy(actual, {
    get: (exports, name) => (name === 'USER_CURRENT_LOCALE' && mockLocale) || exports[name],
  });
});
// Without this reset the German locale and the spied getter would carry over into later tests.
afterEach(() => {
  mockLocale = undefined;
  jest.restoreAllMocks();
});

/**
 * Ids run from '1' upwards in every list, so two sections made this way share events.
 */
const events = (count: number) => Array.from({ length: count }, (_, index) => ({ eid: String(index + 1) }));
const section = (key: string, fields: Partial<FeedBucket> = {}) => getFeedSectionProps({ key, ...fields });
const keysOf = (sections: FeedSection[]) => sections.map(({ data }) => data.key);
/**
 * A dash marks a section with no list of events, which differs from an empty list. Three events of
 * `a` read as `a:1,2,3`.
 */
const idsOf = (sections: FeedSection[]) =>
  sections.map(({ data }) => `${data.key}:${data.events?.map(({ eid }) => eid) ?? '-'}`);
/**
 * It has the same id as the first generated event, so a check by id alone would confuse the two.
 */
const ad = { eid: '1', promoted_listing_metadata: { ad_id: 'a', is_promoted_event: true } };
const alba = { name: 'Alba', location_type: 'unknown' } as const;

describe('the signed-in order', () => {
  // The sections arrive out of order on purpose. The vibe lists have keys that no fixed order
  // could name, and `b` comes before `a` to show that they keep the order of arrival and aren't
  // sorted by key.
  const shuffled = [
    ...[
      'all_top_recs',
      'small_city_fallback',
      'popular_events',
      'music_events',
      'user_organizers_following_inperson_events',
      'all_top_recs_3',
      'all_top_recs_2',
      'all_top_recs_1',
      'friends_recommendations',
      'people_you_may_know',
      'guides',
      'all_top_recs_holistic',
    ].map(key => section(key, { display_style: 'small_card_list' })),
    ...['b', 'a'].map(key => section(key, { bucket_source: 'vibe_list', display_style: 'vibe_list' })),
  ];

  // The two rows differ in more than the holistic section, which moves the numbered slices and
  // swaps the two sections about friends.
  it.each([
    [
      false,
      'b a all_top_recs_1 guides all_top_recs_2 people_you_may_know friends_recommendations all_top_recs_3 user_organizers_following_inperson_events',
    ],
    [
      true,
      'b a all_top_recs_holistic guides all_top_recs_1 friends_recommendations people_you_may_know all_top_recs_2 user_organizers_following_inperson_events all_top_recs_3',
    ],
  ])('with the holistic section shown: %s', (isShown, start) => {
    const ordered = orderFeedBuckets(
      getAuthenticatedFeedBucketOrder(() => isShown),
      shuffled,
    );
    // `music_events` is missing from both results, and the holistic section from the first: a
    // section whose key isn't in the order is dropped. `all_top_recs` arrives first and ends up
    // last.
    expect(keysOf(ordered).join(' ')).toBe(`${start} popular_events small_city_fallback all_top_recs`);
  });

  it('takes the first of two sections with one key', () => {
    const [shown, late] = [section('a', { name: 'Shown' }), section('a', { name: 'Late' })];
    expect(orderFeedBuckets(['a'], [shown, late])).toEqual([shown]);
  });
});

// Ten picks give slices of three: 1 to 3 come first, then the guides, then 4 to 6, and the rest
// follow in `all_top_recs`. Without guides nothing stands between the first two slices, and 4 to
// 10 stay together in the rest. Each id must turn up exactly once, and no picks means no section.
it.each([
  [10, true, ['all_top_recs_1:1,2,3', 'guides:-', 'all_top_recs_2:4,5,6', 'all_top_recs:7,8,9,10']],
  [10, false, ['all_top_recs_1:1,2,3', 'all_top_recs:4,5,6,7,8,9,10']],
  [4, true, ['all_top_recs_1:1,2,3', 'guides:-', 'all_top_recs_2:4']],
  [4, false, ['all_top_recs_1:1,2,3', 'all_top_recs:4']],
  [0, false, []],
])('spreads %i top picks over the feed and loses none (guides: %s)', (count, hasGuides, expected) => {
  // The steps build on each other: the picks are split first, then ordered with the extra
  // sections, and `reinsertRecommendationEventsIfNotInFeed` runs on the ordered feed.
  const ordered = orderAuthenticatedFeedBuckets({
    bucketOrder: getAuthenticatedFeedBucketOrder(() => false),
    authenticatedFeedBuckets: splitRecommendationsForYouBucket([
      { key: 'all_top_recs', events: events(count) },
    ]),
    additionalFeedSections: hasGuides ? [getGuideBucket(alba)] : [],
  });
  expect(idsOf(reinsertRecommendationEventsIfNotInFeed(ordered))).toEqual(expected);
});

it('keeps a list of the service that follows large cards', () => {
  // The three sections hold the same event '1', and they must still come back unchanged and in the
  // same order.
  const sections = ['all_top_recs_3', 'small_city_fallback', 'all_top_recs'].map(key =>
    section(key, { events: events(1) }),
  );
  expect(reinsertRecommendationEventsIfNotInFeed(sections)).toEqual(sections);
});

// Ads count towards the limit: `popular_events` has room for five, so two ads leave three events
// and six leave none. The last two rows have no ads and show that the limit depends on the key.
it.each([
  ['popular_events', 2, 3],
  ['popular_events', 6, 0],
  ['friends_recommendations', 0, 5],
  ['this_weekend', 0, 3],
])('caps %s with %i ads at %i events', (key, ads, kept) => {
  const capped = processBuckets({
    promotedEvents: { [key]: events(ads) },
    feedSections: [
      section(key, { events: events(8) }),
      section('other', { events: events(8) }),
      section('placeholder'),
    ],
    keysToFind: [key, 'placeholder'],
  });
  // `other` isn't among the keys to find and keeps its eight events. The placeholder is among
  // them, but its missing list stays missing and doesn't become an empty one.
  expect(capped.map(({ data }) => data.events?.length)).toEqual([kept, 8, undefined]);
});

it('puts the guides after the first section, or first in an empty feed', () => {
  expect(keysOf(insertGuideBucket([section('a'), section('b')], alba))).toEqual(['a', 'guides', 'b']);
  expect(insertGuideBucket([], alba)).toMatchObject([{ title: 'Jubrels in Alba', location: alba }]);
});

it('gives two vibe lists a carousel and the others a card, and drops short ones', () => {
  // The list with four events is dropped, so five is enough. It doesn't use up one of the two
  // carousels either: those go to keys 0 and 2, the first two lists that remain.
  const lists = [5, 4, 9, 5, 6].map(
    (count, index): FeedBucket => ({ key: String(index), display_style: 'vibe_list', events: events(count) }),
  );
  expect(filterVibeBuckets(lists).map(({ key, display_style }) => `${key} ${display_style}`)).toEqual([
    '0 vibe_list',
    '2 vibe_list',
    '3 info_item_list',
    '4 info_item_list',
  ]);
});

// The type decides which field counts as content. Events don't help a section that needs profiles,
// the full list doesn't replace an empty list of shown events, and a section without a type is
// removed even with events.
it.each<[Partial<FeedBucket>, boolean]>([
  [{ type: 'guides' }, true],
  [{ type: 'event', events: events(1) }, true],
  [{ type: 'event', events: [], eventsFullList: events(1) }, false],
  [{ type: 'friends_recommendations', events: events(1) }, true],
  [{ type: 'people_you_may_know', profiles: [new FriendProfileDTO('1', undefined, 'Ada', {})] }, true],
  [{ type: 'people_you_may_know', events: events(1) }, false],
  [{ type: 'collections', collections: [{}] }, true],
  [{ events: events(1) }, false],
])('counts %j as having content: %s', (fields, isKept) => {
  expect(removeEmptySections([section('a', fields)])).toHaveLength(isKept ? 1 : 0);
});

it('renders guides and sections with events', () => {
  // An undefined section is a valid argument and isn't rendered. The guides are rendered although
  // they have no events.
  const sections = [undefined, section('a'), section('a', { events: events(1) }), getGuideBucket(alba)];
  expect(sections.map(shouldRenderFeedSection)).toEqual([false, false, true, true]);
});

it('removes the events already shown, but not an ad for one of them', () => {
  // Event '1' is already shown, so the plain copy goes. The ad with the same id stays, and so does
  // '2'.
  const [result] = removeDuplicateEvents(events(1), [{ key: 'a', events: [...events(2), ad] }]);
  expect(result?.events).toEqual([{ eid: '2' }, ad]);
});

it('caches no ads and leaves them in the shown feed', () => {
  const shown = [section('a', { events: [ad, { eid: '2' }] })];
  expect(idsOf(prepareForCache(shown))).toEqual(['a:2']);
  // The feed on screen still has its ad, so the cached version has to be built from copies.
  expect(idsOf(shown)).toEqual(['a:1,2']);
});

describe('titles', () => {
  // The optional fourth value is the display style. The first two rows are recased and lose the
  // word "Events". The others keep their capitals, among them titles with a place name and the
  // vibe list, which is told apart by its style and not by its key.
  it.each<[string, string, string, FeedBucket['display_style']?]>([
    ['food_and_drink_events', 'FOOD & Drink Events', 'Food & drink'],
    ['this_weekend', 'Best Events This Weekend', 'Best  this weekend'],
    ['small_city_fallback', 'Things To Do In Lisbon', 'Things To Do In Lisbon'],
    ['popular_events', 'Popular Events In Alba', 'Popular Events In Alba'],
    ['guides', 'Jubrels in Alba', 'Jubrels in Alba'],
    ['7', 'Date Night', 'Date Night', 'vibe_list'],
    ['placeholder', '', ''],
  ])('recases %s', (...[key, name, expected, display_style]) => {
    expect(convertTitleToCustomCase(section(key, { name, display_style })).title).toBe(expected);
  });

  it("gives a section's search the recased title", () => {
    // The search starts with the title as the service sent it, so the shorter title below can come
    // only from the recasing.
    const cityBrowseBucketSearch = getCityBrowseSearchProps('Music Events', 'music_events');
    const music = { ...section('music_events', { name: 'Music Events' }), cityBrowseBucketSearch };
    expect(convertTitleToCustomCase(music).cityBrowseBucketSearch).toEqual({
      displayTitle: 'Music',
      searchKey: 'QuorviaCategory/103',
      isActive: false,
    });
    // This is the way back from a search key to a section. `this_weekend` is its own search key,
    // and an unknown key gives undefined.
    expect(['QuorviaCategory/103', 'this_weekend', 'jazz'].map(getBucketKeyFromSearchKey)).toEqual([
      'music_events',
      'this_weekend',
      undefined,
    ]);
  });

  // Ordinary words after the first are lowered, as in "Field day". Holidays and abbreviations such
  // as DIY, R&B and NGOs keep their capitals, and a small first letter is raised.
  it.each([
    ['Food & Drink', 'Food & drink'],
    ["New Year's Eve", "New Year's Eve"],
    ['Field Day', 'Field day'],
    ['DIY Crafts', 'DIY crafts'],
    ['soul and R&B', 'Soul and R&B'],
    ['Nonprofit & NGOs', 'Nonprofit & NGOs'],
  ])('writes the category %s as %s', (title, expected) => {
    expect(convertCategoryTitleToSentenceCase(title)).toBe(expected);
  });

  // In the first row just the phone is German, in the second just the texts, and either is enough
  // to switch recasing off. German nouns are written with a capital, so lowering "Freunden" or
  // "Trinken" would misspell them.
  it.each([
    ['de-AT', ''],
    ['pl-PL', 'de'],
  ])('leaves German titles as they come on a phone in %s whose texts are in "%s"', (phone, texts) => {
    mockLocale = phone;
    // `shownLocale` is a getter, so the spy has to name the `get` access. The reset after each
    // test restores it.
    jest.spyOn(translationClient, 'shownLocale', 'get').mockReturnValue(texts);
    const title = 'Beliebt bei deinen Freunden';
    expect(convertTitleToCustomCase(section('friends', { name: title })).title).toBe(title);
    expect(convertCategoryTitleToSentenceCase('Essen & Trinken')).toBe('Essen & Trinken');
  });
});
