/*
 * Checks the feed's flattening into rows through getFeedEntries alone, with sections built by the
 * helpers in testing. The tables compare row identifiers for order and omissions; the later tests
 * look at keys, filtering, analytics positions and the action behind a section header. Since
 * header and content helpers are not called directly, a failure here may come from any of them.
 */
import type { FeedSection } from '../model/FeedSection';
import { FriendProfileDTO } from '../model/profiles';
import { FeedEntryType } from './FeedEntryType';
import { getFeedEntries } from './getFeedEntries';
import { eventsOf, PLACE, sectionOf } from './testing';

/**
 * Signed out by default, so the alerts row stays out of the expected rows unless a test asks for
 * it.
 */
const GUEST = { isAuthenticated: false, location: PLACE, hiddenIds: [] };
const rowsOf = (sections: FeedSection[], viewer: Partial<Parameters<typeof getFeedEntries>[1]> = {}) =>
  getFeedEntries(sections, { ...GUEST, ...viewer }).map(entry => entry.identifier);

const vibe = (key: string, count = 1) =>
  sectionOf(key, { display_style: 'vibe_list', events: eventsOf(key, count) });
const card = (key: string) => sectionOf(key, { display_style: 'info_item_list' });
const guides = sectionOf('guides', { display_style: 'guides', events: undefined });
const people = sectionOf('people', {
  display_style: 'people_you_may_know',
  events: undefined,
  profiles: [new FriendProfileDTO('1', undefined, 'Ada', {})],
});

// The button's limit counts sections, not rows: the empty vibe list, v and c make three, which is
// still too few, while v, w, c and d make four. The empty list also doesn't attract the vibes'
// main header, which waits for v.
it.each<[string, FeedSection[], string]>([
  ['separates sections', [sectionOf('a'), sectionOf('b')], 'header-a a-0 separator-a header-b b-0'],
  ['skips an empty section', [sectionOf('a', { events: [] }), sectionOf('b')], 'header-b b-0'],
  ['gives the top picks no header', [sectionOf('all_top_recs_holistic')], 'all_top_recs_holistic-0'],
  [
    'puts no separator around the people',
    [sectionOf('a'), people, guides],
    'header-a a-0 header-people people-you-may-know-people header-guides guides-Springfield',
  ],
  [
    'offers no button for three vibes',
    [vibe('empty', 0), sectionOf('a'), vibe('v'), card('c')],
    'header-a a-0 separator-a vibes-main-header header-v vibes-v vibe-lists-carousel',
  ],
  [
    'puts the further vibes and their button after the last vibe list',
    [vibe('v'), vibe('w'), card('c'), card('d'), sectionOf('a')],
    'vibes-main-header header-v vibes-v header-w vibes-w vibe-lists-carousel check-all-vibes header-a a-0',
  ],
  [
    'puts the further vibes last without a vibe list',
    [card('c'), sectionOf('a')],
    'vibes-main-header header-a a-0 separator-a vibe-lists-carousel',
  ],
])('%s', (_, sections, rows) => {
  // One joined string checks the order and also that no extra row has slipped in.
  expect(rowsOf(sections).join(' ')).toBe(rows);
});

/**
 * The same event in two sections must get two different keys, which is why the key can't rest on
 * the event's id alone.
 */
const shared = { events: eventsOf('e', 1) };
it.each<[string, FeedSection[], FeedSection[]]>([
  [
    'a section comes above',
    [sectionOf('a')],
    [sectionOf('late', { events: eventsOf('late', 3) }), sectionOf('a')],
  ],
  [
    'its event stands in two sections',
    [sectionOf('a', shared)],
    [sectionOf('b', shared), sectionOf('a', shared)],
  ],
  [
    'its section lists an event twice',
    [sectionOf('a', { events: [...eventsOf('a', 2), ...eventsOf('a', 1)] })],
    [sectionOf('late'), sectionOf('a', { events: [...eventsOf('a', 2), ...eventsOf('a', 1)] })],
  ],
])('keeps the key of each row when %s', (_, before, after) => {
  // The feed before and after the change goes through the same steps, so any difference in keys
  // comes from the added section.
  const [former, present] = [before, after].map(feed => getFeedEntries(feed, GUEST).map(({ key }) => key));
  // The new section stands above, so the old rows are the last ones. In the first case the two
  // former keys are compared with the last two of seven.
  expect(present?.slice(-(former?.length ?? 0))).toEqual(former);
  // Distinct keys matter most in the third case, where a-0 is listed twice within one section.
  expect(new Set(present).size).toBe(present?.length);
});

// Alerts alone must not count as content, or an empty feed would no longer give an empty list.
it('starts with the alerts for a user, unless there are no rows', () => {
  expect(rowsOf([sectionOf('a')], { isAuthenticated: true })).toEqual(['social-graph', 'header-a', 'a-0']);
  expect(rowsOf([], { isAuthenticated: true })).toEqual([]);
});

it('shows no guides without a location', () => {
  expect(rowsOf([guides], { location: undefined })).toEqual([]);
});

it('drops hidden events and those not on sale, and keeps a vibe without a sales status', () => {
  // The last event has no sales status: the ordinary section drops it and the vibe list keeps it.
  const events = [...eventsOf('a', 2), { eid: 'unknown' }];
  const sections = [sectionOf('a', { events }), sectionOf('v', { display_style: 'vibe_list', events })];
  const entries = getFeedEntries(sections, { ...GUEST, hiddenIds: ['a-0'] });

  // An array must match in length too, so this also proves that a-0 and the unknown event have no
  // row.
  expect(entries.filter(entry => 'event' in entry)).toMatchObject([{ identifier: 'a-1' }]);
  // The vibe list comes last and holds its events within one row, hence the look into its events.
  expect(entries.at(-1)).toMatchObject({ events: [{ eid: 'a-1' }, { eid: 'unknown' }] });
  // The hidden event is still in the input, so filtering worked on a copy.
  expect(sections[0]?.data.events).toHaveLength(3);
});

// The vibe list between the two sections takes no number: a has 0 and 1, and b goes on with 2.
it('numbers the event rows across sections, without the vibes', () => {
  const small = sectionOf('b', { display_style: 'small_card_list' });
  const entries = getFeedEntries([sectionOf('a', { events: eventsOf('a', 2) }), vibe('v'), small], GUEST);
  expect(
    entries.flatMap(entry => ('event' in entry ? [[entry.type, entry.analytics.absolutePosition]] : [])),
  ).toEqual([
    [FeedEntryType.EventFull, 0],
    [FeedEntryType.EventFull, 1],
    [FeedEntryType.EventSmall, 2],
  ]);
});

describe('"View all"', () => {
  // Three events against the single one that sectionOf shows by default, so there is more to view.
  const eventsFullList = eventsOf('all', 3);
  const searchable = (key: string, searchKey: string) => ({
    ...sectionOf(key),
    cityBrowseBucketSearch: { displayTitle: 'Title', searchKey, isActive: false },
    // Does nothing, but must be present: without this callback a section gets no search action.
    didTapSeeAllButton: () => {},
  });
  const actionOf = (section: FeedSection) => {
    // The vibes' main header has an identifier that starts differently, so it is not picked up by
    // mistake.
    const header = getFeedEntries([section], GUEST).find(entry => entry.identifier.startsWith('header-'));
    // Keeps a missing header apart from a header without an action; otherwise the cases that
    // expect undefined would also pass with no header at all.
    return header && 'action' in header ? header.action : 'no header';
  };

  it.each<[string, FeedSection, object]>([
    [
      'a whole vibe list',
      sectionOf('v', { display_style: 'vibe_list', eventsFullList }),
      { screen: 'VibeListScreen', data: { title: 'All v', sectionKey: 'v', events: eventsFullList } },
    ],
    [
      "the friends' events",
      sectionOf('friends_recommendations', { eventsFullList }),
      { screen: 'EventSectionScreen', data: { placeId: 'place-1', data: { eventsFullList } } },
    ],
    [
      'a search for the weekend',
      searchable('this_weekend', 'this_weekend'),
      { eventSearchStateChanges: { dates: 'this_weekend', date_range: undefined } },
    ],
  ])('opens %s', (_, section, action) => {
    expect(actionOf(section)).toMatchObject(action);
  });

  // Each case breaks one condition: one event shown of one, a key without a screen, the excluded
  // popular events, and no callback to reach the results.
  it.each<[string, FeedSection]>([
    ['every event is shown', sectionOf('friends_recommendations', { eventsFullList: eventsOf('a', 1) })],
    ['the section has no screen', sectionOf('other', { eventsFullList })],
    ['the events are the popular ones', searchable('popular_events', 'tag')],
    ['the results are out of reach', { ...searchable('music', 'tag'), didTapSeeAllButton: undefined }],
  ])('is missing when %s', (_, section) => {
    expect(actionOf(section)).toBeUndefined();
  });
});
