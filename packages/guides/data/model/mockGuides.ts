/*
 * Builds sample profiles, events and guides in the app's own model types. Small factories fill in
 * defaults, which a last argument or the fields after a spread replace. The guides share event and
 * profile objects, so a change made in place to one shows up in others.
 */
import { settings } from 'attendee-common/settings';
import { CoverMediaType, GuideStatus, SocialLinkOptions, UrgencyStatusSignal } from './constants';
import type { CoverMedia, Guide, GuideEvent, GuideProfile } from './Guide';

const media = (name: string) => `${settings.assetHost}/guides/samples/${name}`;

const picture = (name: string): CoverMedia => ({
  type: CoverMediaType.IMAGE,
  mediaUrl: media(`${name}.jpg`),
  duration: 0,
});

const individual = (profileId: string, displayName: string): GuideProfile => ({
  profileId,
  accountType: 'individual',
  displayName,
  imageUrl: media(`${profileId}.jpg`),
  location: 'Unknown',
  verified: false,
  socials: [],
});

/**
 * The spread has to come first: placed after the other fields, it would put the default
 * accountType and location back.
 */
export const mockUser1: GuideProfile = {
  ...individual('user-1', 'Rosa Calder'),
  accountType: 'influencer',
  location: 'Oakland',
  description: 'Out five nights a week, so that you can pick the best one.',
};

export const mockUser2: GuideProfile = {
  ...individual('user-2', 'Theo Marsh'),
  accountType: 'influencer',
  location: 'Los Angeles',
  description: 'I write about small stages and late kitchens. New picks every Thursday.',
  verified: true,
  socials: [
    SocialLinkOptions.FACEBOOK,
    SocialLinkOptions.TWITTER,
    SocialLinkOptions.INSTAGRAM,
    SocialLinkOptions.TIKTOK,
  ].map(platform => ({ platform, url: `https://${platform}.example/theomarsh` })),
};

/**
 * Ids count from 1, so three friends become friend-1, friend-2 and friend-3. The role keeps the
 * ids of the groups apart.
 */
const individuals = (role: string, names: string[]) =>
  names.map((name, index) => individual(`${role}-${index + 1}`, name));

export const mockFriends1 = individuals('friend', ['Ada Brook', 'Ben Ortiz', 'Cleo Nash']);
const followers = individuals('follower', ['Dara Quinn', 'Emil Roth', 'Faye Lund']);
const collaborators = individuals('collaborator', ['Gus Hale', 'Hedy Voss', 'Ivo Park']);

/**
 * The day is the second digit of a date in the twenties, so it must be a single digit: 3 gives the
 * 23rd. UTC is seven hours ahead, as Los Angeles is on daylight time in May. A price of 3000 means
 * exactly 30.00 USD, being both minimum and maximum. Fields in rest replace whole values, so a
 * location given there isn't merged with the default.
 */
const event = (day: number, name: string, price: number, rest: Partial<GuideEvent> = {}): GuideEvent => ({
  eventId: `123-abc-${day}`,
  name,
  summary: '',
  coverMedia: picture(`event-${day}`),
  location: { isOnline: false, name: 'The Lantern Room' },
  ticketPricing: { isFree: false, currencyCode: 'USD', minPriceAmount: price, maxPriceAmount: price },
  startDateTime: {
    timeZone: 'America/Los_Angeles',
    dateLocal: `2025-05-2${day}T16:22:25`,
    dateUtc: `2025-05-2${day}T23:22:25+0000`,
  },
  friendsGoing: mockFriends1,
  statuses: [],
  isLiked: false,
  ...rest,
});

const { POPULAR, GOING_FAST, FEW_TICKETS, SALES_END_SOON } = UrgencyStatusSignal;
/**
 * Six entries for three people: each profileId occurs twice, so it is no unique key within this
 * list.
 */
const manyFriends = [...mockFriends1, ...mockFriends1];

/**
 * The first id consists of digits, unlike "123-abc-2" and its like. Of the three signals of event
 * 4, getStatus picks GOING_FAST.
 */
export const mockEvents1: GuideEvent[] = [
  event(1, 'Rooftop Jazz at Sunset', 3000, { eventId: '90210457731', statuses: [POPULAR] }),
  event(2, 'Night Market Tasting Walk', 5000),
  event(3, 'Letterpress for Beginners', 5000),
  event(4, 'Warehouse Disco', 5000, {
    friendsGoing: manyFriends,
    statuses: [POPULAR, GOING_FAST, FEW_TICKETS],
  }),
  event(5, 'Short Films Under the Stars', 5000, {
    coverMedia: {
      type: CoverMediaType.VIDEO,
      mediaUrl: media('event-5.mp4'),
      thumbnailUrl: media('event-5.jpg'),
      duration: 15000,
    },
    friendsGoing: manyFriends,
    statuses: [SALES_END_SOON],
    isLiked: true,
  }),
  event(6, 'Open Mic Poetry', 52, { statuses: [GOING_FAST] }),
];

/**
 * followerCount defaults to 3, the length of the followers list, although followersInNetwork is
 * empty. The guideId also names the cover picture's file.
 */
const guide = (guideId: string, name: string, owner: GuideProfile, rest: Partial<Guide> = {}): Guide => ({
  guideId,
  name,
  status: 'published',
  events: mockEvents1,
  owner,
  followerCount: followers.length,
  collaborators,
  privacy: GuideStatus.PRIVATE,
  coverImage: picture(guideId),
  eventsLastAddedAt: '2024-06-04T10:00:00+0000',
  followersInNetwork: [],
  urls: [{ type: 'canonical', url: `${settings.webHosts.prod}/guides` }],
  startDate: null,
  endDate: null,
  ...rest,
});

export const mockYourGuides: Guide[] = [
  guide('my-test1', 'Summer Nights', mockUser1, { eventsLastAddedAt: '2024-07-17T00:32:00+0000' }),
  guide(
    'my-test2',
    'Everything Worth Leaving the House for Between the First Warm Evening and the End of September',
    mockUser2,
  ),
  guide('my-test3', 'Date Ideas', individual('user-3', 'Juno Reyes')),
];

/**
 * Repeats the same event objects, so event ids are not unique in the result: 10 times gives 60
 * events, 13 times gives 78.
 */
const eventsRepeated = (times: number) => Array.from({ length: times }, () => mockEvents1).flat();

export const mockExploreGuides: Guide[] = [
  guide('exp-test1', 'Small Stages', mockUser2, { events: eventsRepeated(10), followerCount: 36 }),
  guide('exp-test2', 'Late Kitchens', mockUser2, { events: eventsRepeated(13), followerCount: 111 }),
  guide('exp-test3', 'Sunday Plans', mockUser2),
];
