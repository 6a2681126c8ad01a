/*
 * Drives the interests step through the whole onboarding, against a simulated backend and host,
 * and checks both what is on the screen and which requests were sent. The cases cover saving,
 * going back, skipping, failing requests and a change of user in the middle of the step. Failures
 * are set up as faults on an endpoint, and races by holding back its answer until the test
 * releases it.
 */
import { screen } from '@testing-library/react-native';
import { recordAnalytics, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { holdBack, isClosed, openOnboarding, press } from '../testing';

const ORGANIZERS = "We think you'll love these organizers";
const SUGGESTIONS = 'POST /destination/organizers/suggestions';
const CATALOGUE = 'GET /api/v3/categories';

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // Without this flag the onboarding leads to the social steps instead of the interests.
  host.state.featureFlags.enable_organizer_suggestions_onboarding = true;
});
afterEach(() => jest.restoreAllMocks());

const openInterests = () => openOnboarding({ user: people.noor, hasSeenOnboardingBefore: true });

/**
 * Gives one entry per request, so comparing the result also checks how many requests were sent.
 */
const sentTags = (endpoint: string) => backend.requestsTo(endpoint).map(({ data }) => data.tags);

/**
 * Presses one after the other, because each press toggles the selection that the one before has
 * left. A name that is given twice ends as it began.
 */
async function select(...names: string[]) {
  for (const name of names) await press(name);
}

// The first Continue comes with nothing selected, when the button is disabled, so the step stays
// and sends nothing.
it('saves the changes in numeric order, and suggests organizers for the selection', async () => {
  const { params } = recordAnalytics();
  await openInterests();
  await press('Continue');
  expect(backend.requestsTo('POST /destination/users/me/tags')).toEqual([]);

  await select('Food & Drink', 'Film, Media & Entertainment', 'Music', 'Film, Media & Entertainment');
  await press('Continue');
  // Food & Drink (110) was pressed before Music (103), yet 103 comes first here. Film is selected
  // and then unselected, so its last change is an unsave, and 104 is sent although it wasn't
  // selected at the start.
  expect(sentTags('POST /destination/users/me/tags/save')).toEqual([['103', '110']]);
  expect(sentTags('POST /destination/users/me/tags/unsave')).toEqual([['104']]);
  expect(params).toMatchObject({
    UnselectInterest: { interest: 'Film, Media & Entertainment' },
    InterestsContinuePress: { interests: 'Food & Drink,Music' },
  });
  // The suggestions get the tags in the order of selection, 110 before 103, unlike the sorted
  // lists for saving.
  expect(backend.requestsTo(SUGGESTIONS).map(({ data }) => data)).toEqual([
    expect.objectContaining({
      place_id: host.state.place?.id,
      tags: ['QuorviaCategory/110', 'QuorviaCategory/103'],
      excluded_org_ids: [],
      exclude_sample_events: true,
    }),
  ]);
  expect(screen.getByText(ORGANIZERS)).toBeOnTheScreen();
});

// Going back leaves the interests screen, so the selection and its unsaved changes have to live
// outside of it.
it('keeps what was selected before the user went back, and saves it later', async () => {
  await openOnboarding({ user: people.noor, initialRoute: 'Notifications' });
  await press('Allow notifications');
  await select('Music');
  await press('Back to previous screen');
  await press('Allow notifications');
  expect(screen.getByRole('button', { name: 'Music', selected: true })).toBeOnTheScreen();
  await press('Continue');
  expect(sentTags('POST /destination/users/me/tags/save')).toEqual([['103']]);
});

it('drops the selection of a user who was replaced by another', async () => {
  await openInterests();
  await select('Music');
  await signIn(people.jonas);
  expect(screen.getByRole('button', { name: 'Music', selected: false })).toBeOnTheScreen();
  await press('Continue');
  // Nothing is selected for the new user, so Continue is disabled and the first user's choice
  // isn't saved to the wrong account.
  expect(sentTags('POST /destination/users/me/tags/save')).toEqual([]);
});

// Each row is a button and the request during which the user changes. Continue can be caught while
// saving or while loading suggestions, Skip only while loading them.
it.each([
  ['Continue', 'POST /destination/users/me/tags/save'],
  ['Continue', SUGGESTIONS],
  ['Skip', SUGGESTIONS],
])(
  'leaves the step to the next user, who signs in after "%s" and before %s ends',
  async (button, endpoint) => {
    await openInterests();
    await select('Music');
    const release = holdBack(endpoint);
    await press(button);
    await signIn(people.jonas);
    await release();
    expect(screen.getByRole('button', { name: 'Music', selected: false })).toBeOnTheScreen();
    // The work that the first user began must not go on in the name of the second.
    expect(backend.requestsTo(SUGGESTIONS).filter(({ user }) => user?.id === people.jonas.id)).toEqual([]);
  },
);

// Only Music is selected, so the unsave request that fails here carries no tags. Its failure is
// still reported, and the user still gets on.
it('leads on when the interests cannot be saved', async () => {
  backend.faults.set('POST /destination/users/me/tags/unsave', { statusCode: 400 });
  const { names } = recordAnalytics();
  await openInterests();
  await select('Music');
  await press('Continue');
  expect(names).toContain('InterestsUpdateError');
  expect(screen.getByText(ORGANIZERS)).toBeOnTheScreen();
});

it('drops the selection and passes the whole catalogue, in fives, when the step is skipped', async () => {
  await openInterests();
  await select('Music');
  await press('Skip');
  // Five requests with 5 + 5 + 5 + 5 + 1 = 21 categories. The selected Music doesn't narrow them
  // down.
  expect(sentTags(SUGGESTIONS).map(tags => (tags as string[]).length)).toEqual([5, 5, 5, 5, 1]);
  expect(backend.requestsTo('POST /destination/users/me/tags')).toEqual([]);
  expect(screen.getByText(ORGANIZERS)).toBeOnTheScreen();
  await press('Back to previous screen');
  expect(screen.getByRole('button', { name: 'Music', selected: false })).toBeOnTheScreen();
});

// Unlike a failed save, this leaves nothing to show in the next step, so the onboarding closes.
// The error is reported once.
it.each([
  ['fail', { status: 500 }],
  ['are refused', { statusCode: 400 }],
] as const)('closes when the suggestions %s', async (_, fault) => {
  backend.faults.set(SUGGESTIONS, fault);
  const { names } = recordAnalytics();
  await openInterests();
  await select('Music');
  await press('Continue');
  expect(isClosed()).toBe(true);
  expect(names.filter(name => name === 'SuggestedOrganizersLoadError')).toHaveLength(1);
});

// Takes away both the host's place and the one that is looked up from the request.
it('closes without a request when no place is known', async () => {
  host.state.place = null;
  backend.faults.set('GET /geo/place_from_request', 'network');
  await openInterests();
  await press('Skip');
  expect(isClosed()).toBe(true);
  expect(backend.requestsTo(SUGGESTIONS)).toEqual([]);
});

it('offers to load the catalogue again, and still lets the user skip', async () => {
  backend.faults.set(CATALOGUE, { status: 503 });
  const { names } = recordAnalytics();
  await openInterests();
  expect(names).toContain('InterestsLoadError');
  expect(screen.getByRole('button', { name: 'Skip' })).toBeOnTheScreen();
  // The fault has to go before Retry is pressed, or the second load would fail like the first.
  backend.faults.clear(CATALOGUE);
  await press('Retry');
  expect(screen.getByRole('button', { name: 'Music' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});
