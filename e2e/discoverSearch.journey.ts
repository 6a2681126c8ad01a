/*
 * Covers the search overlay, from typing and its suggestions to recent searches and the choice of
 * a place. Tests type into the event field, pick something, and then check either the last search
 * request or the paths that the host was asked to open. Events and organizers lead to the host,
 * while texts and categories start a search in the app. One table of ways to choose a place yields
 * a test for each, all with the same expected outcome apart from how the area is sent.
 */
import { lastSearch } from './lastSearch';
import { expect, type Phone, test } from './phone';

const RESULTS = '/home?isSearchResults=true&locationSlug=ny--new-york';
const LONDON = { place_id: '101750367', name: 'London', location_type: 'google_place_selection' };

test('a pause in typing brings four kinds of suggestions, and each leads to its own place', async ({
  phone,
}) => {
  // Switches on event, category and organizer suggestions; plain search texts are the fourth kind.
  await phone.control(simulator => {
    for (const kind of ['improve-event', 'category', 'organizer']) {
      simulator.setExperiment(`react-native-${kind}-autocomplete-experiment`, { enabled: true });
    }
  });
  await phone.start();
  await phone.press('Search');
  await expect(eventField(phone)).toBeFocused();
  await eventField(phone).pressSequentially('fo');
  await overlay(phone)
    .getByLabel(/^Folk Songs Open Mic in .*Venue: /)
    .first()
    .click();
  await expect.poll(() => hostPaths(phone)).toEqual([expect.stringMatching(/^\/event\?id=\d+&aff=/)]);

  await phone.goBack();
  await phone.press('Founders Hour, Organizer');
  // The host's calls add up over the test, so the organizer is the second path, at index 1.
  await expect.poll(async () => (await hostPaths(phone))[1]).toMatch(/^\/organizer\?id=\d+$/);

  await phone.goBack();
  // Coming back from the host must keep the typed text, and with it the suggestions for the next
  // press.
  await expect(eventField(phone)).toHaveValue('fo');
  await phone.press('folk songs open mic');
  await expect.poll(() => lastSearch(phone)).toMatchObject({ q: 'folk songs open mic', tags: [] });

  await overlay(phone).getByText('folk songs open mic').click();
  await expect(eventField(phone)).toHaveValue('folk songs open mic');
  await eventField(phone).fill('fo');
  await phone.press('Folk, Category • Music');
  await expect(overlay(phone)).toContainText('All events');
  await expect(phone.button('Filters, 1 applied')).toBeVisible();
  // A category replaces the typed text: q is empty and the choice travels as a tag, which also
  // counts as one applied filter.
  await expect.poll(() => lastSearch(phone)).toMatchObject({ q: '', tags: ['QuorviaSubCategory/3007'] });
});

test('a submitted search shows results, is offered again above the trending ones, and can be removed', async ({
  phone,
}) => {
  await phone.start();
  await overlay(phone).getByText('Find things to do').click();
  // The spaces around the word are there to be trimmed: the request must carry salsa alone.
  await eventField(phone).fill('  salsa ');
  await eventField(phone).press('Enter');
  await phone.see('Noche de Salsa');
  expect(await lastSearch(phone)).toMatchObject({ q: 'salsa' });

  await phone.press('Back');
  await expect(overlay(phone)).toContainText('Find things to do');
  // The search must be stored before the restart, or it could not be offered again.
  await expect.poll(() => phone.storedTexts()).toContain('salsa');
  await phone.restart();
  await phone.press('Search');
  const list = phone.screen.getByTestId('search-suggestions');
  // The text of the whole list is joined without gaps: the heading Recent, its one entry, the
  // heading Trending and its five entries.
  await expect(list).toHaveText('RecentsalsaTrendingjazzcomedywine tastingyogastartup');

  await phone.tapFast('Remove salsa from recent searches', { interval: 150 });
  // With its last entry the Recent heading must go too, so the text now begins with Trending.
  await expect(list).toHaveText(/^Trending/);
  await phone.press('comedy');
  await phone.see('Stand-up Comedy Hour');
});

test('a place chosen over the feed is announced', async ({ phone }) => {
  await rememberLondon(phone);
  await phone.start();
  await phone.press('Search');
  await overlay(phone).getByText('New York').click();
  await phone.screen.getByTestId('recent-location-button-0').click();
  await expect(phone.screen.getByRole('alert')).toHaveText('Location changed to London');
  // Two adjoining texts read as one here, hence no space between do and in.
  await expect(overlay(phone)).toHaveText('Find things to doin London');
});

/**
 * Each entry ends with London chosen, starting from an open list of places.
 */
const CHOICES: Record<string, (phone: Phone) => Promise<void>> = {
  'a recent place': phone => phone.screen.getByTestId('recent-location-button-0').click(),
  'a typed place': async phone => {
    await phone.screen.getByPlaceholder('Search for a city...').fill('Lond');
    await phone.screen.getByTestId('autocomplete-location-button-0').click();
  },
  'the current place': async phone => {
    // The device is moved to London first, as sharing the location reads its position.
    await phone.control(({ device }) => {
      device.settings.position = { latitude: 51.5, longitude: -0.12 };
    });
    await phone.press('Share location');
  },
};

// Registers one test per entry, with the entry's name in its title.
for (const [name, choose] of Object.entries(CHOICES)) {
  test(`the typed text is searched for at ${name}`, async ({ phone }) => {
    await rememberLondon(phone);
    await phone.start({ path: RESULTS });
    await overlay(phone).getByText('All events').click();
    await eventField(phone).fill('folk');
    // Turns to the place with folk typed but not submitted. Choosing the place must then search
    // for that text without a further press.
    await overlay(phone).getByText('New York', { exact: true }).first().click();
    await choose(phone);
    await expect(overlay(phone)).toHaveText(/^folkin London/);
    // A shared position is sent as a point with a radius, the other two as London's place id.
    const area =
      name === 'the current place' ? { point_radius: { radius: '80km' } } : { places: [LONDON.place_id] };
    await expect.poll(() => lastSearch(phone)).toMatchObject({ q: 'folk', ...area });
    // Over the results the change is not announced, unlike over the feed. Checked after the search
    // has gone out, when an announcement would have had its chance.
    await expect(phone.screen.getByRole('alert')).toHaveCount(0);
  });
}

const overlay = (phone: Phone) => phone.screen.getByTestId('search-overlay');

const eventField = (phone: Phone) => phone.screen.getByPlaceholder('Search events...');

/**
 * Has to run before the app starts. It stores a list with London as its one entry, so London is
 * the recent place at index 0.
 */
const rememberLondon = (phone: Phone) =>
  phone.control(
    (simulator, place) => simulator.store({ RECENT_LOCATION_TERMS: JSON.stringify([place]) }),
    LONDON,
  );

/**
 * Keeps the first argument of each call, the path, in the order of the calls.
 */
const hostPaths = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));
