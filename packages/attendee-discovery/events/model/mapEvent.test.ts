/*
 * Follows event records from the raw response to what the app shows, with small hand-made inputs.
 * The first two tests chain reading and mapping, because the mapping relies on the reader having
 * removed values of the wrong type. The later ones call the mapping, the labels, the distance
 * functions, the merging of ads and the ranking directly. The merge and the ranking change the
 * events they are given, so their tests look at the inputs afterwards.
 */
import { locales } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';
import { calculateDistance, formatDistance } from './distance';
import { includeEngagementMetadataForFeed } from './engagementMetadata';
import { getBestLocationLabel, mapEvent } from './mapEvent';
import { mergeResultPromotedEvents } from './mergeResultPromotedEvents';
import { readDestinationEvents } from './readDestinationEvent';

const map = (fields: Partial<DestinationEvent>) => mapEvent({ eid: '1', ...fields }, false);

it('maps a response to the event and to the listing for the host', () => {
  const [event] =
    readDestinationEvents([
      {
        eid: 12,
        name: 'Late Jazz',
        url: 'https://e/12',
        parent_url: 'https://e/series',
        series_id: 7,
        start_date: '2026-06-14',
        start_time: '19:30',
        timezone: 'America/New_York',
        image_large: { url: 'large', original: { url: 'original', width: 300, height: 200 } },
        video: { url: 'film', thumbnail: 'still', status: 'READY' },
        primary_venue: { name: 'Boiler House', address: { city: 'Brooklyn', region: null } },
        primary_organizer: { num_followers: 11 },
        event_sales_status: { sales_status: 'unavailable', message_code: 'event_cancelled' },
        urgency_signals: {
          categories: ['new', 'earlyBird', 'popular'],
          messages: ['salesEndSoon', 'odd', 'goingFast'],
        },
        promoted_listing_metadata: { ad_id: 5, placement_id: 'top' },
        tickets_by: 'Quorvia',
      },
    ])?.map(each => mapEvent(each, true)) ?? [];

  // New York is four hours behind UTC in June, so 19:30 becomes 23:30Z, and 300 by 200 gives the
  // ratio 1.5. Eleven followers is the smallest count that is shown. The signal 0 is falsy, so
  // this also checks that it isn't taken for a missing one.
  expect(event).toMatchObject({
    id: { organicId: '12', adId: '5', placementId: 'top' },
    imageURL: 'large',
    aspectRatioOriginal: 1.5,
    startDate: new Date('2026-06-14T23:30Z'),
    isExternalTicketing: false,
    creatorFollowersCount: 11,
    eventSignal: 0,
  });
  // The link is the one of the series, because `parent_url` wins over `url`. The null region is
  // dropped by the reader and comes back as empty text. In the messages, `odd` keeps the middle
  // place while the two known ones swap around it.
  expect(event?.partialEventListing).toEqual({
    eventId: '12',
    isBookmarked: true,
    isOnline: false,
    isSeries: true,
    images: ['large'],
    name: 'Late Jazz',
    summary: '',
    startDate: '2026-06-14T23:30:00.000Z',
    startTimezone: 'America/New_York',
    url: 'https://e/series',
    venue: { name: 'Boiler House', city: 'Brooklyn', region: '', country: '' },
    video: { url: 'film', thumbnail: 'still' },
    urgencySignals: {
      categories: ['earlyBird', 'popular', 'new'],
      messages: ['goingFast', 'odd', 'salesEndSoon'],
    },
    eventSignal: '0',
  });
});

it('skips records without an id, and leaves out fields of the wrong type', () => {
  jest.spyOn(console, 'log').mockImplementation();
  const broken = {
    id: '3',
    name: { text: 'x' },
    images: 'one',
    image_large: [],
    primary_venue: null,
    locations: [null],
  };
  // The strict comparison matters: a key holding undefined would fail here, and it would also
  // overwrite a good value when details are spread over an event. `id` stands in for the absent
  // `eid`, and the null location is dropped from its list.
  expect(readDestinationEvents([null, { name: 'No id' }, broken])).toStrictEqual([
    { eid: '3', locations: [] },
  ]);
  // Undefined tells a failed response apart from a list with no events in it.
  expect(readDestinationEvents({ status_code: 500 })).toBeUndefined();
});

it('has defaults for an event with little more than an id', () => {
  // Ten followers is still within the hidden range, an empty series id is no series, and an event
  // that names no ticket seller counts as externally ticketed.
  expect(map({ series_id: '', primary_organizer: { num_followers: 10 } })).toMatchObject({
    name: '',
    isOnline: false,
    isFree: false,
    isExternalTicketing: true,
    creatorFollowersCount: undefined,
    urgencySignals: { categories: [], messages: [] },
    partialEventListing: { isSeries: false, images: [], startDate: undefined, eventSignal: undefined },
  });
});

/**
 * The two addresses differ so that a case shows which one was taken. The middle slide below has no
 * image and has to vanish from the result.
 */
const image_large = { url: 'large', original: { url: 'original' } };
const widgets = [{ data: { slides: [{ image: { url: 'a' } }, {}, { image: { url: 'b' } }] } }];

// The rows follow the order of preference: several images, the large image beside a video, several
// slides, the original, then the large image. An empty video object is enough for the second row.
// A single entry in `images` isn't used, as the second and fourth rows show.
it.each<[Partial<DestinationEvent>, string[]]>([
  [{ images: ['1', '2'], video: {}, image_large, widgets }, ['1', '2']],
  [{ images: ['1'], video: {}, image_large, widgets }, ['large']],
  [{ image_large, widgets }, ['a', 'b']],
  [{ images: ['1'], image_large }, ['original']],
  [{ image_large: { url: 'large' } }, ['large']],
])('picks the images, case %#', (fields, images) => {
  expect(map(fields).images).toEqual(images);
});

it.each([
  [['locality', 'region', 'neighbourhood'], 'neighbourhood'],
  [['locality', 'region'], 'locality'],
  [['country', 'region'], 'region'],
  [[], undefined],
])('labels an event in %p by its %s', (types, label) => {
  // Each place is named after its type, so the label reveals which was picked. In the third case
  // neither preferred type is present and the last place wins, not the first.
  expect(getBestLocationLabel(types.map(type => ({ type, name: type })))).toBe(label);
});

// One decimal is kept and a trailing zero dropped: 2.96 becomes 3, 2.94 becomes 2.9, and 16.09 km
// is 9.998 miles, shown as 10. An empty city name reads the same as none.
it.each([
  [2.96, true, undefined, '3km from you'],
  [2.94, true, '', '2.9km from you'],
  [0.04, true, undefined, '0km from you'],
  [1, false, 'Chicago', '0.6mi from central Chicago'],
  [16.09, false, undefined, '10mi from you'],
])('formats %p km (metric: %p)', (kilometres, isMetric, city, text) => {
  jest.spyOn(locales, 'usesMetricSystem').mockReturnValueOnce(isMetric);
  expect(formatDistance(kilometres, city)).toBe(text);
});

it('measures along great circles', () => {
  // One degree of latitude is about 111.195 km. At 60 degrees north a degree of longitude is half
  // as long, since the cosine of 60 degrees is 0.5.
  expect(calculateDistance(40, -74, 41, -74)).toBeCloseTo(111.195, 3);
  expect(calculateDistance(60, 0, 60, 1)).toBeCloseTo(55.597, 2);
});

it('gives ads the positions of their index, and later ones their own', () => {
  const ad = (eid: string, index_in_results: number) => ({
    eid,
    promoted_listing_metadata: { index_in_results },
  });
  const results: DestinationEvent[] = [{ eid: 'x' }, { eid: 'y' }, { eid: 'z' }];
  // The event without ad data is skipped but still uses up position 0, so B gets position 1 in
  // place of its own 9. C and D have no position left and use their own: C goes to 3 in the list
  // that already holds B, and D's 50 lies past the end, so it is appended.
  mergeResultPromotedEvents(results, [{ eid: 'no ad' }, ad('B', 9), ad('C', 3), ad('D', 50)], [0, 1]);
  expect(results.map(event => event.eid)).toEqual(['x', 'B', 'y', 'C', 'z', 'D']);
  expect(results[1]?.promoted_listing_metadata?.index_in_results).toBe(1);
});

it('counts an empty section when ranking the feed', () => {
  const first: DestinationEvent = { eid: '1' };
  const third: DestinationEvent = { eid: '3' };
  includeEngagementMetadataForFeed([
    { data: { events: [first] } },
    { data: {} },
    { data: { events: [third] } },
  ]);
  // The third section starts at rank 200 although the second has no events, so ranks depend on a
  // section's place in the feed and not on how many events came before.
  expect([first, third].map(event => event.engagement_metadata?.absolute_rank)).toEqual([0, 200]);
});
