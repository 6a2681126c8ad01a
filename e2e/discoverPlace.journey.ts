/*
 * Follows the ways to choose a place: the device's position, a typed name, a recent place, a
 * suggested neighbourhood and an area on a map. Most tests set permissions, experiments or
 * failures in the simulator, choose a place on screen and then read the place out of the last
 * search request. A search carries either place ids or a point with a radius, and the tests tell
 * the choices apart by that. The helpers at the end open the list, submit a search and perform
 * drags.
 */
import type { Locator } from '@playwright/test';
import { lastSearch } from './lastSearch';
import { expect, type Phone, test } from './phone';

const RESULTS = '/home?isSearchResults=true';
const NEW_YORK = '85977539';
const CHICAGO = '85940195';
const INVITATION = 'Add your location to find unique things to do near you.';

test('the current place is refused at first, then shared and searched around', async ({ phone }) => {
  // Sets how the permission question will be answered; the later setPermission changes the
  // permission itself, as if it had been granted in the settings.
  await phone.control(simulator => simulator.answerPermission('location', 'blocked'));
  await phone.start();
  await openPlaceList(phone);
  await phone.press('Share location');
  const alert = phone.page.getByRole('alertdialog', { name: 'Permission Required' });
  await alert.getByRole('button', { name: 'Cancel' }).click();
  // Cancelling the alert must leave the former place as it was.
  await expect(phone.screen.getByTestId('selected-location')).toHaveText('New York');

  await phone.control(simulator => simulator.setPermission('location', 'granted'));
  await phone.press('Share location');
  await expect.poll(() => reportedChoices(phone)).toEqual(['sharelocationwithQV - New York']);
  await submitSearch(phone);
  // A shared position is sent as a point with a radius, not as a place id.
  await expect
    .poll(() => lastSearch(phone))
    .toMatchObject({ point_radius: { latitude: 40.7209, longitude: -73.9612, radius: '80km' } });
});

test('typed places become recent ones, which can be chosen and removed after a restart', async ({
  phone,
}) => {
  await phone.start();
  // London is chosen last and so must head the recent list after the restart.
  for (const [typed, name] of [
    ['chic', 'Chicago, IL'],
    ['lond', 'London'],
  ] as const) {
    await openPlaceList(phone);
    await placeField(phone).fill(typed);
    // The filter on the name waits for the right suggestion; the first button alone could still
    // belong to an earlier state of the list.
    await phone.screen.getByTestId('autocomplete-location-button-0').filter({ hasText: name }).click();
    await expect(overlay(phone)).toContainText(`in ${name}`);
  }
  // A restart before the places are stored would lose them.
  await expect.poll(() => phone.storedTexts()).toContain('London');

  await phone.restart();
  await openPlaceList(phone);
  const recents = phone.screen.getByTestId(/^recent-location-button/);
  await expect(recents).toHaveText(['London', 'Chicago, IL']);
  await phone.press('Remove London');
  await expect(recents).toHaveText(['Chicago, IL']);
  // Clicking needs exactly one match, which holds because the removal has left a single entry.
  await recents.click();
  await submitSearch(phone);
  await expect.poll(() => lastSearch(phone)).toMatchObject({ places: [CHICAGO] });
});

test('the location screen offers neighbourhoods, and stays open when a place fails', async ({ phone }) => {
  await enable(phone, 'react-native-separate-location-experiment');
  await phone.start({ path: RESULTS });
  await chip(phone).click();
  await expect(phone.tabBar).toBeHidden();
  const neighborhoods = phone.screen.getByTestId(/^suggested-neighborhood-button/);
  await expect(neighborhoods).toHaveCount(4);
  // Read from the screen, so the test does not depend on which neighbourhoods are offered.
  const name = await neighborhoods.first().innerText();
  await neighborhoods.first().click();
  await expect(chip(phone)).toHaveText(name);
  // The neighbourhood's id is not known here, so the check is that the search has left New York.
  await expect.poll(async () => (await lastSearch(phone))?.places).not.toEqual([NEW_YORK]);

  // Typed suggestions still appear, but turning the chosen one into a place now fails.
  await phone.control(simulator => simulator.fail('GET /geo/place_from_google_place_id', { status: 500 }));
  await chip(phone).click();
  await phone.screen.getByTestId('location-scroll-view').getByText(name).first().click();
  await placeField(phone).fill('l');
  await phone.screen.getByTestId('autocomplete-location-button-0').click();
  await phone.see("We couldn't find that place.");
  await phone.press('Close');
  await expect(chip(phone)).toHaveText(name);
  // One entry means that the failed choice was not reported as a change of location.
  expect(await reportedChoices(phone)).toEqual([`neighborhood - ${name}`]);
});

test('the invitation to add a location stays closed after a restart', async ({ phone }) => {
  await enable(phone, 'react-native-separate-location-experiment');
  // Takes away both the device's position and the place derived from the request, so the app
  // starts without a location.
  await phone.control(simulator => {
    simulator.host.setPlace(null);
    simulator.fail('GET /geo/place_from_request', { status: 500 });
  });
  await phone.start();
  await phone.see(INVITATION);
  await phone.screen.getByTestId('xclose-button').click();
  await expect(phone.screen.getByText(INVITATION)).toBeHidden();
  // The closing has to reach storage before the restart, or the invitation would rightly return.
  await expect.poll(() => phone.storedTexts()).toContain('true');

  await phone.restart();
  // These two waits let the screen fill first. A check for something hidden passes at once on a
  // screen that is still empty.
  await expect(chip(phone)).toHaveText('Online Events');
  await expect(phone.button('Add to favorites').first()).toBeVisible();
  await expect(phone.screen.getByText(INVITATION)).toBeHidden();
});

test('an area on the map can be applied on iOS, and Android shows no map', async ({ phone }) => {
  await enable(phone, 'react-native-distance-experiment');
  await phone.start();
  await openPlaceList(phone);
  // The journey ends here on Android; the slider and map steps below run on the other platform.
  if (phone.platform === 'android') return expect(phone.screen.getByTestId('location-map')).toBeHidden();
  await phone.see('50 miles');
  await expect(phone.button('Apply')).toBeHidden();

  const slider = phone.screen.getByRole('slider', { name: 'Distance' });
  await expect(slider).toBeInViewport({ ratio: 1 });
  // Turned on its side, the phone is only 390 high, and the selected place must still be in view.
  // The upright size returns before the drags, whose distances are meant for it.
  await phone.page.setViewportSize({ width: 844, height: 390 });
  await expect(phone.screen.getByTestId('selected-location')).toBeInViewport();
  await phone.page.setViewportSize({ width: 390, height: 780 });
  // 400 to the left is more than the whole width of 390, so the slider must stop at its lowest
  // value.
  await drag(phone, slider, -400, 0);
  await expect(slider).toHaveAttribute('aria-valuenow', '1');
  await expect(phone.button('Apply')).toBeVisible();
  await expect(slider).toBeInViewport({ ratio: 1 });
  await dragWithKeyboard(phone, slider, -130, 0);
  await phone.see('12 miles');
  await dragWithKeyboard(phone, phone.screen.getByTestId('location-map'), 40, -60);

  await phone.press('Apply');
  await submitSearch(phone);
  // Waits for a search that has a point, as the last one may still be an earlier search. The
  // checks below then read it once.
  await expect.poll(async () => (await lastSearch(phone))?.point_radius).toBeDefined();
  const area = (await lastSearch(phone))?.point_radius;
  // 12 miles are about 19.3 km, sent as 19km. In the same way the 50 miles shown at first are
  // about 80 km.
  expect(area?.radius).toBe('19km');
  // The map went up and to the right, so its centre lies south-west of where it was.
  expect(area?.latitude).toBeLessThan(40.7);
  expect(area?.longitude).toBeLessThan(-73.96);
});

const overlay = (phone: Phone) => phone.screen.getByTestId('search-overlay');
const chip = (phone: Phone) => phone.screen.getByTestId('location-button');
const placeField = (phone: Phone) => phone.screen.getByPlaceholder('Search for a city...');

const enable = (phone: Phone, experiment: string) =>
  phone.control((simulator, key) => simulator.setExperiment(key, { enabled: true }), experiment);

/**
 * Expects the search overlay to be closed. The pattern covers the two places that can be selected
 * when a test opens the list: New York at the start, and Chicago on the second round of the typed
 * places.
 */
async function openPlaceList(phone: Phone) {
  await phone.press('Search');
  await overlay(phone)
    .getByText(/^(New York|Chicago, IL)$/)
    .click();
  await expect(placeField(phone)).toBeVisible();
}

/**
 * Opens the event field anew and submits a fixed word, so that the chosen place ends up in a
 * request.
 */
async function submitSearch(phone: Phone) {
  await phone.press('Search');
  await phone.screen.getByPlaceholder('Search events...').fill('music');
  await phone.page.keyboard.press('Enter');
}

/** The keyboard must not stay over the Apply button. */
async function dragWithKeyboard(phone: Phone, target: Locator, x: number, y: number) {
  // The keyboard is put up before the drag, and the drag itself has to dismiss it.
  await phone.control(simulator => simulator.showKeyboard(true));
  await drag(phone, target, x, y);
  await expect.poll(() => phone.control(simulator => simulator.keyboardShown)).toBe(false);
}

/** From the middle of the target. */
async function drag({ page }: Phone, target: Locator, right: number, down: number) {
  // Hovering scrolls the target into view and puts the pointer on its middle. It must come before
  // the box is measured, since scrolling would change the position.
  await target.hover();
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  await page.mouse.down();
  // Moves in five steps, so the app sees a drag and not a single jump. For a target 350 wide at x
  // 20, a shift of -130 ends at 20 + 175 - 130 = 65.
  await page.mouse.move(x + width / 2 + right, y + height / 2 + down, { steps: 5 });
  await page.mouse.up();
}

/**
 * Each recorded call is a list of arguments: the action's name first, its metadata second. Other
 * actions are left out, and the labels keep the order of the calls.
 */
const reportedChoices = (phone: Phone) =>
  phone.control(({ host }) =>
    host
      .callsOf('StatsigClientBridge', 'logActionEvent')
      .filter(([action]) => action === 'LocationAdjustment')
      .map(([, metadata]) => (metadata as { label: string }).label),
  );
