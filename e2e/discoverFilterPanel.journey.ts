/*
 * Sets filters in the panel and follows them into three places: the pills above the results, the
 * count on the Filters button and the search request. Choices made in the panel take effect with
 * "Apply filters"; closing it drops them, which the journeys prove by counting the first pages
 * requested. Some start from a link that already carries filters, to see them carried over into
 * the panel.
 */
import { firstPages, pills } from './filterPills';
import { expect, type Phone, test } from './phone';

const RESULTS = '/home?isSearchResults=true&locationSlug=ny--new-york';
const PRICE_FILTER = 'react-native-price-filter-experiment-v4';

test('a range, a subcategory and a price change the results, the pills and the count; Reset undoes them', async ({
  phone,
}) => {
  // The experiment must be on before the start for the price choices used below.
  await phone.control(({ host }, key) => {
    host.state.experiments[key] = { enabled: true };
  }, PRICE_FILTER);
  await phone.start();
  await phone.press('Filters');
  await expect(phone.tabBar).toBeHidden();
  await expect(phone.button('Reset')).toBeDisabled();

  await phone.press('Choose a date');
  // Next month has no past days, and any month has a 28th, so the journey works on whatever day it
  // runs.
  await phone.press('Next month');
  // The space in front keeps "21st" from matching.
  await phone.screen.getByRole('button', { name: / 1st, / }).click();
  await expect(phone.button('Save date range')).toBeDisabled();
  await phone.screen.getByRole('button', { name: / 28th, / }).click();
  await phone.press('Save date range');
  await expect(phone.screen.getByRole('radio', { name: RANGE })).toBeChecked();

  await choice(phone, 'checkbox', 'Music').click();
  await phone.screen
    .getByTestId(/^checkbox-subcategory-/)
    .first()
    .click();
  // One subcategory of Music leaves its category partly chosen, which is neither checked nor
  // unchecked.
  await expect(choice(phone, 'checkbox', 'Music')).toHaveAttribute('aria-checked', 'mixed');
  await choice(phone, 'radio', '$50 and under').click();
  await phone.press('Apply filters');

  await expect(pills(phone).first()).toHaveText(RANGE);
  await expect(pills(phone).nth(2)).toHaveText('Under $50');
  await expect(phone.tabBar).toBeVisible();
  // The limit travels in cents: $50 becomes 5000. The only tag is the subcategory, without its
  // category.
  expect((await firstPages(phone)).at(-1)).toMatchObject({
    date_range: { from: expect.stringMatching(/-01$/), to: expect.stringMatching(/-28$/) },
    tags: [expect.stringMatching(/^QuorviaSubCategory\/3/)],
    price_range: { maximum_price: 5000 },
  });

  await phone.press('Filters, 3 applied');
  await expect(choice(phone, 'radio', '$50 and under')).toBeChecked();
  await phone.button('Reset').last().click();
  await phone.press('Apply filters');
  await expect(pills(phone)).toHaveText(['Date', 'Categories', 'Neighborhood', 'Price', 'Online', 'Sort']);
  await expect(phone.button('Filters')).toBeVisible();
});

test('a pill opens the panel at its section, and Close leaves all as it was', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&filtersQuery=free` });
  await phone.press('Free');
  const freeOnly = choice(phone, 'switch', 'Show only free events');
  await expect(phone.screen.getByRole('heading', { name: 'Ticket price' })).toBeInViewport();
  await expect(freeOnly).toBeInViewport();
  // Shows that the panel has really moved to the price section, not that everything happened to
  // fit.
  await expect(choice(phone, 'radio', 'Today')).not.toBeInViewport();
  await expect(freeOnly).toBeChecked();
  await expect
    .poll(() =>
      phone.control(({ host }) => host.callsOf('StatsigClientBridge', 'manuallyExposeToExperiment')),
    )
    .toContainEqual([PRICE_FILTER]);

  // Switches the filter off but does not apply it. The pill stays, and a single first page means
  // that no new search was made.
  await freeOnly.click();
  await phone.press('Close');
  await expect(pills(phone).first()).toHaveText('Free');
  expect(await firstPages(phone)).toHaveLength(1);
});

test("back leaves the calendar for the panel; the calendar's Close shuts the whole modal", async ({
  phone,
}) => {
  await phone.start({ path: `${RESULTS}&filtersQuery=music` });
  await phone.press('Date');
  await choice(phone, 'radio', 'Tomorrow').click();
  await phone.press('Choose a date');
  await phone.see('Start date');
  // Steps back from the calendar only, so "Tomorrow" is still chosen in the panel.
  await phone.goBack();
  await expect(choice(phone, 'radio', 'Tomorrow')).toBeChecked();

  await phone.press('Choose a date');
  await phone.press('Close the date picker');
  // The whole modal is gone, and "Tomorrow" with it: the pill reads "Date" again and nothing was
  // searched.
  await expect(pills(phone)).toHaveText(['Music', 'Date', 'Neighborhood', 'Price', 'Online', 'Sort']);
  await expect(phone.button('Date')).toBeVisible();
  expect(await firstPages(phone)).toHaveLength(1);
});

test('a subcategory is searched without its category, and named, although the results have neither', async ({
  phone,
}) => {
  await phone.start({ path: `${RESULTS}&query=yoga&subcategories=7005` });
  await phone.press('Yoga');
  await phone.screen.getByTestId('categories-filters-view').getByRole('button', { name: 'Show all' }).click();
  // Checking Music opens the way to Country but adds no tag of its own; the request below holds
  // just the two subcategories. They share one pill and count as 2.
  await choice(phone, 'checkbox', 'Music').click();
  await choice(phone, 'checkbox', 'Country').click();
  await phone.press('Apply filters');

  await expect(pills(phone).first()).toHaveText('Yoga, Country');
  await expect(phone.button('Filters, 2 applied')).toBeVisible();
  expect((await firstPages(phone)).at(-1)).toMatchObject({
    tags: ['QuorviaSubCategory/7005', 'QuorviaSubCategory/3004'],
  });
});

test('a neighborhood without results can be given up again', async ({ phone }) => {
  await phone.start({ path: `${RESULTS}&query=no such event` });
  await phone.press('Filters');
  await choice(phone, 'checkbox', 'Park Slope').click();
  await phone.press('Apply filters');
  await phone.see('*Tumbleweeds*');

  await phone.press('Filters, 1 applied');
  // The results are empty and cannot supply the neighborhood, yet it must still be listed, or the
  // user could not uncheck it.
  await expect(choice(phone, 'checkbox', 'Park Slope')).toBeChecked();
  await phone.button('Reset').last().click();
  await phone.press('Apply filters');
  await expect(phone.button('Filters')).toBeVisible();
});

/**
 * Leaves the month open, as it depends on the day of the run. The radio in the panel and the pill
 * must both match it.
 */
const RANGE = /^\w+ 1 - \w+ 28$/;

/**
 * An exact name keeps "Music" from also matching longer names that contain it.
 */
const choice = (phone: Phone, role: 'checkbox' | 'radio' | 'switch', name: string) =>
  phone.screen.getByRole(role, { name, exact: true });
