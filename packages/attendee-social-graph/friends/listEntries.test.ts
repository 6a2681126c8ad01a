/*
 * Checks how friends become list entries: their order, the markers and titles between them, and
 * who counts as new. The lists are built without rendering and compared by name, with markers and
 * titles standing as their own text.
 */
import { type ScreenText, t as translate } from 'attendee-common';
import { poseAs } from 'attendee-common/testing';
import { buildFriend } from '../testing';
import { getFollowerViewItems } from './followers/getFollowerViewItems';
import { getFollowingViewItems } from './following/getFollowingViewItems';
import type { FriendsListEntry } from './list/FriendsListEntry';
import { isNewUser } from './rows/isNewUser';

const t = translate as ScreenText;
const namesOf = (entries: FriendsListEntry[]) =>
  entries.map(entry => (typeof entry === 'string' ? entry : entry.name));
/**
 * Here the date belongs to the person, while `follower` puts it on the relationship: suggestions
 * are ordered by the one, requests by the other.
 */
const suggested = (name: string, createdAt?: number) =>
  buildFriend(name, { createdAt, relationship: { out: { type: 'NONE' } } });
const followed = (name: string, isPending?: boolean) =>
  buildFriend(name, { relationship: { out: { type: 'FOLLOW', isPending } } });
const follower = (name: string, isPending: boolean, createdAt?: number) =>
  buildFriend(name, { relationship: { in: { type: 'FOLLOW', isPending, createdAt } } });

describe('the following list', () => {
  // Unsorted, with a confirmed and an unstated `isPending`, which must land in the same group. By
  // character code "Émile" would come after "Zoe", so the order expected below needs a comparison
  // that knows accents.
  const following = [followed('Zoe', false), followed('Rui', true), followed('Émile'), followed('Ada', true)];

  it('starts with the four newest suggestions, and divides only before the people followed', () => {
    // Of days 1 to 5 and one undated person, the four newest are 5, 4, 3 and 2. Day 1 and the
    // undated one drop out.
    const suggestions = [suggested('none'), ...[1, 5, 3, 2, 4].map(day => suggested(`day ${day}`, day))];
    expect(namesOf(getFollowingViewItems(t, following, suggestions))).toEqual([
      ...['DISCOVER_WHO_JOINED', 'day 5', 'day 4', 'day 3', 'day 2'],
      ...['Ada', 'Rui', 'SEPARATOR_ITEM', 'Émile', 'Zoe'],
    ]);
    // Still first, so the sorting has left the caller's array as it was.
    expect(suggestions[0]?.name).toBe('none');
  });

  it('lists a person once while the suggestions lag behind', () => {
    // Being followed wins over being suggested, and with no suggestion left the marker above them
    // goes too.
    expect(namesOf(getFollowingViewItems(t, [followed('Zoe', false)], [suggested('Zoe')]))).toEqual(['Zoe']);
  });

  // The threshold itself isn't large type yet. 1.25 is above Android's 1.2, though it would be
  // below the 1.3 of iOS.
  it.each([
    ['android', 1.2, false],
    ['android', 1.25, true],
    ['ios', 1.3, false],
    ['ios', 1.31, true],
  ] as const)('on %s at font scale %d has titles: %s', (platform, fontScale, hasTitles) => {
    poseAs(platform);
    expect(namesOf(getFollowingViewItems(t, following, [], fontScale))).toEqual(
      hasTitles
        ? ['Requests sent', 'Ada', 'Rui', 'SEPARATOR_ITEM', 'Following', 'Émile', 'Zoe']
        : ['Ada', 'Rui', 'SEPARATOR_ITEM', 'Émile', 'Zoe'],
    );
  });
});

describe('the followers list', () => {
  // Requests go from newest to oldest, with undated ones last.
  const requests = [follower('undated', true), follower('old', true, 1), follower('new', true, 2)];
  const requestEntries = ['ACCEPTING_FOLLOWERS_ALERT', 'Requests (3)', 'new', 'old', 'undated'];
  // "ada" comes before "Zoe" only if case is ignored.
  const confirmed = [follower('Zoe', false), follower('ada', false)];

  it.each([
    ['requests only', requests, requestEntries],
    ['followers only', confirmed, ['ada', 'Zoe']],
    ['both', [...confirmed, ...requests], [...requestEntries, 'SEPARATOR_ITEM', 'ada', 'Zoe']],
  ])('orders %s', (_, followers, expected) => {
    expect(namesOf(getFollowerViewItems(t, followers))).toEqual(expected);
  });
});

it('counts a person as new for less than 14 days', () => {
  // Noon on the 20th is exactly 14 days after noon on the 6th. Someone created at that moment is
  // no longer new; one millisecond later they still are.
  jest.setSystemTime(new Date(2026, 5, 20, 12));
  const limit = new Date(2026, 5, 6, 12).getTime();
  expect([isNewUser(limit), isNewUser(limit + 1)]).toEqual([false, true]);
});
