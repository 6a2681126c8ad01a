/*
 * Tests how a stored feed is read back from its JSON text: a complete feed, texts that hold no
 * feed, and a feed with damaged parts. The last case also passes the surviving events through
 * `mapEvent`, which shows that they can be used and not only parsed.
 */
import { mapEvent } from '../../events/model/mapEvent';
import type { FeedSection } from './FeedSection';
import { FriendProfileDTO, OrganizerProfileDTO, withBothSides } from './profiles';
import { readCachedFeed } from './readCachedFeed';

it('restores a stored feed, with the class of each profile', () => {
  const event = {
    eid: '1',
    name: 'Jazz',
    distance: '2km from you',
    engagement_metadata: {
      event_id: '1',
      absolute_rank: 201,
      rank: 1,
      page: 0,
      urgency_signals: ['popular'],
    },
  };
  // The organizer has a badge flag of false. It still marks an organizer, because the reader
  // checks for undefined and not for a falsy value.
  const profiles = [
    new FriendProfileDTO(
      '7',
      undefined,
      'Ada',
      withBothSides({ in: { type: 'FOLLOW', isPending: true } }),
      5,
    ),
    new OrganizerProfileDTO('8', '', 'Open Studio', withBothSides(), 'Ceramics', false),
  ];
  const feed: FeedSection[] = [
    {
      displayStyle: 'small_card_list',
      title: 'Music',
      subtitle: 'Live',
      data: {
        key: 'music_events',
        type: 'event',
        bucket_source: 'search',
        events: [event],
        eventsFullList: [event],
      },
      cityBrowseBucketSearch: { displayTitle: 'Music', searchKey: 'QuorviaCategory/103', isActive: false },
    },
    { displayStyle: 'people_you_may_know', title: 'People', data: { key: 'people_you_may_know', profiles } },
  ];

  const restored = readCachedFeed(JSON.stringify(feed));

  // Compares the fields and allows further ones in the result, so the classes are checked on their
  // own below.
  expect(restored).toMatchObject(feed);
  expect(restored[1]?.data.profiles?.map(profile => profile.constructor)).toEqual([
    FriendProfileDTO,
    OrganizerProfileDTO,
  ]);
});

// The first two are not parsed at all, the cut-off text makes `JSON.parse` throw, and the last two
// parse to something other than a list.
it.each([undefined, '', '[{"data":', '{}', 'null'])('finds no feed in %j', text => {
  expect(readCachedFeed(text)).toEqual([]);
});

it('leaves out what is damaged and keeps the rest usable', () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The first two are dropped, as they have no id. The others stay in spite of their broken
  // fields, and the number 5 comes back as the text "5".
  const events = [
    null,
    { name: 'No id' },
    { eid: '1', images: null },
    { eid: '2', locations: 3 },
    { eid: '3', locations: [null] },
    { eid: '4', urgency_signals: { messages: 3 } },
    { eid: 5 },
  ];
  // The first two have no bucket and are left out. In the third the null title becomes empty, and
  // 4 is no profile, which leaves an empty list.
  const stored = [null, { title: 'No bucket' }, { title: null, data: { key: 'a', events, profiles: [4] } }];

  const restored = readCachedFeed(JSON.stringify(stored));

  expect(restored).toMatchObject([
    { displayStyle: 'large_card_list', title: '', data: { key: 'a', profiles: [] } },
  ]);
  expect(restored[0]?.data.events?.map(event => mapEvent(event, false).eventId)).toEqual([
    '1',
    '2',
    '3',
    '4',
    '5',
  ]);
});
