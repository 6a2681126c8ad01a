/*
 * Tests the last step from its helpers up to the open screen: how follower counts are shortened,
 * how the list is ordered, and then following and unfollowing in a simulated host. The last test
 * builds up state with each press, so its steps depend on their order.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass, recordAnalytics } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import type { SuggestedOrganizerEntry } from '../data/fetchSuggestedOrganizers';
import { isClosed, openOnboarding, press } from '../testing';
import { buildOrganizersList } from './buildOrganizersList';
import { buildSubtitle } from './buildSubtitle';

const entry = (id: string, num_followers?: string): SuggestedOrganizerEntry => ({
  organizer: { id, name: `Organizer ${id}`, num_followers },
});

// The rows sit at the limits of the format. 99999 is still below 100K, so it keeps its decimal and
// rounds to 100.0K; 999999 is still counted in thousands and becomes 1000K.
it.each([
  ['0', '0 followers'],
  ['999', '999 followers'],
  ['1000', '1.0K followers'],
  ['1250', '1.3K followers'],
  ['99999', '100.0K followers'],
  ['100000', '100K followers'],
  ['999999', '1000K followers'],
  ['1000000', '1.0M followers'],
  ['123400000', '123M followers'],
  ['-1', undefined],
  ['many', undefined],
  [undefined, undefined],
])('shortens %s followers to "%s"', (followers, text) => {
  expect(buildSubtitle(entry('1', followers), undefined)).toBe(text);
  // Without a usable count the category stands alone, with no separator before it.
  expect(buildSubtitle(entry('1', followers), 'Music')).toBe(text ? `${text} • Music` : 'Music');
});

it('lists the selected categories first and leaves none out', () => {
  const suggestions = new Map([
    ['music', [entry('1'), entry('2')]],
    ['food', []],
    ['film', [entry('3')]],
  ]);
  // "sport" has no suggestions and "food" has an empty list, so neither adds an entry. "film" is
  // selected and moves ahead of "music", which follows although it isn't.
  const ids = buildOrganizersList(suggestions, ['sport', 'film']).map(({ organizer }) => organizer.id);
  expect(ids).toEqual(['3', '1', '2']);
});

it('follows an organizer, takes a refused change back, and closes', async () => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // With this flag on, a signed-in user who has seen the onboarding before starts at the
  // interests.
  host.state.featureFlags.enable_organizer_suggestions_onboarding = true;
  const { names, params } = recordAnalytics();
  await openOnboarding({ user: people.noor, hasSeenOnboardingBefore: true });
  await press('Food & Drink');
  await press('Continue');
  expect(screen.getByText(`Popular in ${host.state.place?.name}`)).toBeOnTheScreen();

  fireEvent.press(screen.getAllByRole('button', { name: /^Follow, / })[0] as never);
  await pass();
  // Read from the host, since the test doesn't fix which organizer comes first.
  const [id] = host.state.followedOrganizers;
  const about = { organizerId: id, organizerCategoryName: 'Food & Drink' };
  expect(host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer')).toEqual([
    [id, 'onboarding', 'onboarding'],
  ]);
  expect(params).toMatchObject({ FollowOrganizerClick: about, FollowOrganizerSuccessful: about });

  // Only the removal is refused: the press still counts as a click, but the button has to show
  // "Following" again and no success may be reported.
  host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', () => Promise.reject(new Error('no')));
  await press(/^Following, /);
  expect(screen.getByRole('button', { name: /^Following, / })).toBeOnTheScreen();
  expect(names).toContain('UnfollowOrganizerClick');
  expect(names).not.toContain('UnfollowOrganizerSuccessful');

  await press('Continue');
  expect(isClosed()).toBe(true);
  jest.restoreAllMocks();
});
