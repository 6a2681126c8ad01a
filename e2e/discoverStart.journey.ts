/*
 * Checks which place Discover opens with: the stored one, the platform's guess, the one in a link,
 * or none, which leads to online events. The simulator's place and failures are set before the
 * step that needs them. What the app chose is then read from three sides: the last search, the
 * recorded user properties and the requests for places.
 */
import { lastSearch } from './lastSearch';
import { expect, type Phone, test } from './phone';

const NEW_YORK = '85977539';
const LONDON = '101750367';

test('Discover starts at the stored place, without a lookup', async ({ phone }) => {
  await phone.start();
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
  expect(await selectedLocations(phone)).toEqual(['New York']);
  expect(await geoRequests(phone)).toEqual([]);
});

test("without a stored place it takes the platform's guess, and stores nothing", async ({ phone }) => {
  await phone.control(({ host }) => host.setPlace(null));
  await phone.start();
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
  expect(await selectedLocations(phone)).toEqual(['New York']);
  expect(await geoRequests(phone)).toEqual(['/geo/place_from_request']);
  // The cached feed, a list, names the place too; a stored location is a record.
  expect(await phone.storedTexts()).not.toMatch(/^\{.*"New York"/m);
});

test('without a guess either it opens on online events, and back leads to the feed', async ({ phone }) => {
  // Both sources have to be gone before the start: the stored place, and the request that would
  // guess one.
  await phone.control(simulator => {
    simulator.host.setPlace(null);
    simulator.fail('GET /geo/place_from_request', { status: 500 });
  });
  await phone.start();
  await seeResults(phone);
  expect(await lastSearch(phone)).toMatchObject({ online_events_only: true });

  await phone.goBack();
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
});

test("a link opens its place's results without storing the place, and the tab leads to the feed", async ({
  phone,
}) => {
  await phone.start({
    path: '/home?isSearchResults=true&locationSlug=united-kingdom--london&filtersQuery=music',
  });
  await seeResults(phone);
  // The slug and the filter of the link arrive in the search as ids, not as the words in the path.
  expect(await lastSearch(phone)).toMatchObject({ places: [LONDON], tags: ['QuorviaCategory/103'] });
  expect(await selectedLocations(phone)).toEqual(['London']);
  expect(await phone.storedTexts()).not.toContain('London');

  await phone.tapTab('Discover');
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
});

test("the way back from a link whose place isn't found yet leads to the place before it", async ({
  phone,
}) => {
  // The path is handed over as an argument instead of being taken from the enclosing function.
  const open = (slug: string) =>
    phone.control(
      (simulator, path) => simulator.open(path),
      `/home?isSearchResults=true&locationSlug=${slug}`,
    );
  await phone.start();
  await open('united-kingdom--london');
  await seeResults(phone);
  await phone.goBack();
  await phone.see('in London');

  // The lookup stays unanswered, so the user goes back while the second link still has no place.
  await phone.control(simulator => simulator.fail('GET /geo/place_from_location_slug', 'hang'));
  await open('il--chicago');
  // Waiting for this title shows that the second link has opened. Without it, "in London" could
  // still match the feed from before.
  await phone.see('All events');
  await phone.goBack();
  await phone.see('in London');
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
});

test('a link with an unknown slug falls back to the stored place', async ({ phone }) => {
  await phone.start({ path: '/home?isSearchResults=true&locationSlug=atlantis' });
  await seeResults(phone);
  expect(await lastSearch(phone)).toMatchObject({ places: [NEW_YORK] });
});

const seeResults = (phone: Phone) => expect(phone.button('Add to favorites').first()).toBeVisible();

/**
 * There is one entry for each call, so a comparison with a single name also shows that the place
 * was reported just once.
 */
const selectedLocations = (phone: Phone) =>
  phone.control(({ host }) =>
    host
      .callsOf('StatsigClientBridge', 'setUserProperties')
      .map(([properties]) => (properties as { selectedLocation: string }).selectedLocation),
  );

/**
 * The prefix takes in every lookup below it, which makes an empty list mean that no place was
 * looked up at all.
 */
const geoRequests = (phone: Phone) =>
  phone.control(({ backend }) => backend.requestsTo('GET /geo').map(({ path }) => path));
