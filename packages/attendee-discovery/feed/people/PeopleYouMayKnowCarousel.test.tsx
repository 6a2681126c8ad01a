/*
 * Tests the carousel against a simulated host: dismissals and how they are stored, the limit of
 * ten cards, where "View all" leads, the skeleton, and following an organizer. Each test signs in,
 * renders the carousel inside the provider for followed organizers, and then checks the screen,
 * the storage, the calls to the host or the tracked events.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { FollowOrganizersProvider, storage } from 'attendee-common';
import { pass, renderInRoot, signIn, signOut, tap as tapWithFinger } from 'attendee-common/testing';
import type { Relationship } from 'attendee-social-graph';
import { host } from 'simulator/host';
import { members, people } from 'simulator/services';
import { StorageKeys } from '../../config/StorageKeys';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { trackedEvents } from '../../testing';
import { type FeedProfile, FriendProfileDTO, OrganizerProfileDTO } from '../model/profiles';
import { PeopleYouMayKnowCarousel } from './PeopleYouMayKnowCarousel';

const DISMISSED = StorageKeys.PEOPLE_YOU_MAY_KNOWN_DISMISSED_IDS;

/**
 * The id doubles as the name, so tests can find a card by the same text that ends up in the
 * storage.
 */
const friend = (id: string, relationship: Relationship = {}) =>
  new FriendProfileDTO(id, '', id, relationship);
const friends = (count: number) => Array.from({ length: count }, (_, index) => friend(`person ${index}`));
/**
 * By default there is no logo, which means no verified tick even though `showBadge` is true.
 */
const organizer = (logo = '', showBadge = true) =>
  new OrganizerProfileDTO('77', logo, 'Night Owls', {}, '', showBadge);

const carousel = (profiles: FeedProfile[], isLoading = false) => (
  <FollowOrganizersProvider identifier="test">
    <PeopleYouMayKnowCarousel profiles={profiles} sectionKey="people" isLoading={isLoading} isAuthenticated />
  </FollowOrganizersProvider>
);
const show = (...content: Parameters<typeof carousel>) => renderInRoot(carousel(...content));

const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Half a second lets the animation and the pending promises finish. Use `tap` alone where the next
 * step must come before that.
 */
async function press(name: string) {
  tap(name);
  await pass(500);
}

let logged: jest.SpyInstance;
beforeEach(async () => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // Kept in a variable because one test checks what was logged. The other levels are only
  // silenced.
  logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  await signIn(people.maya);
});

// The second tap on Ada comes while her card is still leaving. It must add neither a second id nor
// a second event, and the organizer dismissed right after must not overwrite her entry.
it('stores quick dismissals once each, until the user signs out', async () => {
  await show([friend('Ada'), organizer()]);
  tap('Dismiss Ada');
  tap('Dismiss Ada');
  await press('Dismiss organizer suggestion');

  expect(screen.getByText("You're all caught up")).toBeOnTheScreen();
  expect(await storage.get(DISMISSED)).toBe('["Ada","77"]');
  expect(await trackedEvents('PeopleYouMayKnowDismiss')).toMatchObject([{ userId: 'Ada' }, { userId: '77' }]);
  await signOut();
  expect(await storage.get(DISMISSED)).toBeNull();
});

// The profiles passed in still contain Ada, so it is the stored list that has to filter her out.
it('leaves out somebody who was dismissed after the feed was fetched', async () => {
  await storage.set(DISMISSED, '["Ada"]');
  await show([friend('Ada'), friend('Bo')]);
  expect(screen.queryByText('Ada')).toBeNull();
  expect(screen.getByText('Bo')).toBeOnTheScreen();
});

// The refresh puts the organizer where Ada's card was. The first tap comes right after it and must
// be ignored; the second, half a second later, must count. Hence the expected values false, then
// true.
it('follows nobody whom a refresh has just put under the finger', async () => {
  await show([friend('Ada')]);
  await pass(1000);
  screen.rerender(carousel([organizer(), friend('Ada')]));
  for (const isFollowed of [false, true]) {
    tapWithFinger(screen.getByRole('button', { name: 'Follow, Night Owls' }));
    await pass(500);
    expect(host.state.followedOrganizers.includes('77')).toBe(isFollowed);
  }
});

// One value is valid JSON but no list, the other can't be parsed. Both must count as an empty list
// and be replaced by the next dismissal.
it.each(['{"a":1}', 'no JSON'])('starts a new list if the stored one is %s', async stored => {
  await storage.set(DISMISSED, stored);
  await show([friend('Ada'), friend('Bo')]);
  await press('Dismiss Ada');
  expect(screen.queryByText('Ada')).toBeNull();
  expect(await storage.get(DISMISSED)).toBe('["Ada"]');
});

// Only the first write fails. `toBeVisible` matters here: a card that is mounted but still faded
// out to opacity 0 would pass `toBeOnTheScreen`.
it('brings the card back if the dismissal could not be stored', async () => {
  await show([friend('Ada')]);
  jest.spyOn(storage, 'setForSession').mockRejectedValueOnce(new Error('full'));
  await press('Dismiss Ada');
  expect(logged).toHaveBeenCalledWith('Error dismissing card from carousel: ', expect.anything());
  expect(screen.getByText('Ada')).toBeVisible();
});

// Exactly ten cards need no tile, as nothing is left to view. With organizers there is none even
// for twelve, and the description changes as well.
it.each([
  [12, false, true],
  [12, true, false],
  [10, false, false],
])('shows ten of %i cards; with organizers %s, "View all" is %s', async (count, enabled, hasTile) => {
  host.state.experiments.organizer_recommendations = { enabled };
  await show(friends(count));
  expect(screen.getAllByTestId('friend-card')).toHaveLength(10);
  expect(screen.queryByText('View all') !== null).toBe(hasTile);
  expect(screen.getByText(enabled ? /^Get updates when/ : /^Followers will see/)).toBeOnTheScreen();
});

// Twelve profiles are needed for the tile to appear. The first one decides: a request from Malik
// leads to the followers, no relationship at all to the followings.
it.each([
  ['followings', '/profile/following', {}],
  ['followers', '/profile/followers', { in: { type: 'FOLLOW', isPending: true } }],
] as const)('leads to the %s, and asks for a refresh', async (destination, path, relationship) => {
  await show([friend(members.malik.id, relationship), ...friends(11)]);
  await press('View all');
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([opened]) => opened)).toEqual([path]);
  expect(await storage.get(StorageKeys.PEOPLE_YOU_MAY_KNOWN_PENDING_REFRESH)).toBe('true');
  expect(await trackedEvents('PeopleYouMayKnowViewAll')).toMatchObject([{ destination }]);
});

// The skeleton is hidden from screen readers, so the query has to include hidden elements. Twelve
// profiles still give ten placeholders.
it('shows a skeleton for each card while loading', async () => {
  await show(friends(12), true);
  expect(screen.getAllByTestId(/^person-skeleton-avatar-/, { includeHiddenElements: true })).toHaveLength(10);
});

describe('an organizer', () => {
  // The button's name tells its state: "Follow, …" turns into "Following, …", and pressing that
  // one unfollows. The second toast is found by its label, since it has no title.
  it('is followed and unfollowed with a toast', async () => {
    await show([organizer()]);
    await press('Follow, Night Owls');
    expect(screen.getByText("You're following Night Owls")).toBeOnTheScreen();
    expect(host.state.followedOrganizers).toContain('77');

    await press('Following, Night Owls');
    expect(screen.getByRole('alert', { name: 'You stopped following this organizer.' })).toBeOnTheScreen();
    expect(screen.queryByTestId('toast-title')).toBeNull();
    expect(await trackedEvents('FollowOrganizerClick')).toHaveLength(1);
    expect(await trackedEvents('UnfollowOrganizerClick')).toHaveLength(1);
    const metadata = {
      ...SCRIPT_SIDE_MARKER,
      RecListName: 'people_you_may_know',
      SuggestionType: 'Organizer',
    };
    // The list must contain these two calls in this order and no others, though the metadata may
    // hold more fields than the ones named here.
    expect(host.callsOf('StatsigClientBridge', 'logEvent')).toMatchObject([
      ['All', 'All', 'Click', 'Follow Organizer', metadata],
      ['All', 'All', 'Click', 'Unfollow Organizer', metadata],
    ]);
  });

  // The host rejects the call, so the button must go back to "Follow" and nothing may claim a
  // success.
  it('stays unfollowed, without a toast or an event, if the host refuses', async () => {
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () => Promise.reject(new Error('no')));
    await show([organizer()]);
    await press('Follow, Night Owls');
    expect(screen.getByRole('button', { name: 'Follow, Night Owls' })).toBeOnTheScreen();
    expect(screen.queryByTestId('follow-organizer-toast')).toBeNull();
    expect(await trackedEvents('FollowOrganizerClick')).toEqual([]);
  });

  // The tick needs both a logo and the badge flag; either one alone is not enough.
  it.each([
    ['https://example.test/logo.png', true, true],
    ['https://example.test/logo.png', false, false],
    ['', true, false],
  ])('with the logo "%s" and the badge %s is marked as verified: %s', async (logo, showBadge, isMarked) => {
    await show([organizer(logo, showBadge)]);
    expect(screen.queryByLabelText('Verified organizer') !== null).toBe(isMarked);
  });
});
