/*
 * Opens search results on a simulated phone with filters already in the address, and checks the
 * row of pills that shows those filters. Each test acts on pills, panels or the scroll position,
 * then compares the labels in the row with their expected order. Where a change must start the
 * results over, firstPages supplies the first-page request of each search, oldest first. The steps
 * within a test build on each other.
 */
import { firstPages, pills, row } from './filterPills';
import { expect, test } from './phone';

const DAY = 24 * 60 * 60 * 1000;
const RESULTS = '/home?isSearchResults=true&locationSlug=ny--new-york';

test('set filters come first, and clearing one starts the results over', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&filtersQuery=today--paid` });
  // A set filter replaces its own pill, so Today stands in for Date and paid for Price, both ahead
  // of the unset ones.
  await expect(pills(phone)).toHaveText(['Today', 'paid', 'Categories', 'Neighborhood', 'Online', 'Sort']);
  await expect(row(phone).getByRole('button', { name: /^Clear/ })).toHaveCount(2);

  await phone.tapFast('Clear Date filter', { interval: 150 });
  await expect(pills(phone)).toHaveText(['paid', 'Date', 'Categories', 'Neighborhood', 'Online', 'Sort']);
  // The fast tap must not also open an event, which would show up here as a call to the host.
  const opened = await phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo'));
  expect(opened).toEqual([]);
  const searches = await firstPages(phone);
  // Exactly two entries: one search from the link and one from the clearing. Without a chosen date
  // the request still carries current_future, and the price stays.
  expect(searches.map(({ dates, price }) => [dates, price])).toEqual([
    ['today', 'paid'],
    ['current_future', 'paid'],
  ]);
});

test('a sort by distance gets a filled pill too', async ({ phone }) => {
  await phone.control(({ host }) => {
    host.state.experiments['react-native-distance-sort-with-labels-v3'] = { enabled: true };
  });
  await phone.start({ path: `${RESULTS}&filtersQuery=today` });
  await phone.press('Sort');
  await phone.screen.getByRole('radio', { name: 'Distance' }).click();
  await phone.press('Apply filters');
  await expect(pills(phone)).toHaveText([
    'Today',
    'Sort: Distance',
    'Categories',
    'Neighborhood',
    'Price',
    'Online',
  ]);

  await phone.press('Clear Sort filter');
  await expect(pills(phone).last()).toHaveText('Sort');
  // Applying and clearing the sort each start again from a first page, hence three entries.
  await expect
    .poll(async () => (await firstPages(phone)).map(({ sort }) => sort))
    .toEqual(['default', 'distance', 'default']);
});

test('chosen days are no filter any more once they are over', async ({ phone }) => {
  // Gives the UTC day as YYYY-MM-DD. The range runs from yesterday to the day after tomorrow, so
  // it has begun but is not over.
  const day = (daysFromNow: number) => new Date(Date.now() + daysFromNow * DAY).toISOString().slice(0, 10);
  const path = `${RESULTS}&start_date=${day(-1)}&end_date=${day(2)}`;
  await phone.start({ path, clock: true });
  await expect(pills(phone).first()).toHaveText(/^\w+ \d+ - \w+ \d+$/);

  // The range ends on day 2 and the phone returns on day 4, which leaves room for any time zone.
  await phone.beAway(4 * DAY);
  await expect(pills(phone).first()).toHaveText('Date');
  await expect(phone.button('Filters')).toBeVisible();
});

test('back closes the filter panel that a pill has opened', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&filtersQuery=music` });
  await phone.press('Music');
  await expect(phone.screen.getByRole('checkbox', { name: 'Music' })).toBeChecked();
  // Going back must close the panel alone: the Music pill is still there, so the results were not
  // left.
  await phone.goBack();
  await expect(phone.button('Music')).toBeVisible();
});

test('the row hides on scrolling down and returns on scrolling up', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&filtersQuery=music` });
  await expect(phone.button('Music')).toBeVisible();
  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await phone.button('Add to favorites').first().hover();

  await phone.page.mouse.wheel(0, 900);
  await expect(row(phone)).toHaveCount(0);
  // Scrolling up 100 of the 900 pixels is enough; the list need not return to its top.
  await phone.page.mouse.wheel(0, -100);
  await expect(phone.button('Music')).toBeVisible();
  await expect(phone.screen.getByTestId('filters-row')).toHaveCSS('opacity', '1');
});

test('the row stays away at the end of the results', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&filtersQuery=today--free`, clock: true });
  await phone.button('Add to favorites').first().hover();

  await phone.page.mouse.wheel(0, 9000);
  await expect(row(phone)).toHaveCount(0);
  // The list's end settles a moment later, which must not count as scrolling up.
  await phone.passTime(1000);
  // Read once on purpose: toHaveCount would keep trying, and so pass even if the row had come back
  // for a moment.
  expect(await row(phone).count()).toBe(0);

  await phone.page.mouse.wheel(0, -20);
  await expect(phone.screen.getByTestId('filters-row')).toHaveCSS('opacity', '1');
});

test('a category without results offers to reset the filters', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&query=jazz&filtersQuery=auto-boat-and-air` });
  await phone.see('*Tumbleweeds*');
  await expect(row(phone)).toHaveCount(0);

  await phone.press('Reset filters');
  await phone.see('Rooftop Jazz Session');
  await expect(pills(phone)).toHaveText(['Date', 'Categories', 'Neighborhood', 'Price', 'Online', 'Sort']);
  // The reset drops the category but keeps the typed text.
  expect((await firstPages(phone)).at(-1)).toMatchObject({ q: 'jazz', tags: [] });
});
