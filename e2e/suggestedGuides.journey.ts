/*
 * Checks the guides suggested in the Discover feed: for a guest and a signed-in user, for a place
 * without guides, and for a guides service that does not answer. The last two cases change the
 * simulator before the app starts, so that the first request already meets the change. The tests
 * then scroll until a heading below the feed's first section shows, and judge the carousel from
 * there. Requests recorded by the simulated backend tell whether the app has asked the service.
 */
import { expect, type Phone, test } from './phone';

const API = 'GET /guides/mobile-bff/api';
const carousel = (phone: Phone) => phone.screen.getByTestId('jubrels_suggested');
const cards = (phone: Phone) => carousel(phone).getByTestId('pressable-guide-item');
const requestCount = (phone: Phone, endpoint: string) =>
  phone.control(({ backend }, to) => backend.requestsTo(to).length, endpoint);

/** The section follows the feed's first one. */
async function scrollPastFirstSection(phone: Phone, next: string) {
  await phone.screen.getByTestId('feed-section-list').hover();
  // Each attempt scrolls another 300 pixels. As isVisible answers at once without waiting, the
  // whole block is repeated until the heading shows.
  await expect(async () => {
    await phone.page.mouse.wheel(0, 300);
    expect(await phone.screen.getByText(next, { exact: true }).isVisible()).toBe(true);
  }).toPass({ intervals: [100] });
}

for (const user of [undefined, 'maya'] as const) {
  test(`Discover suggests guides to ${user ?? 'a guest'}, and a card opens its guide`, async ({ phone }) => {
    await phone.start({ user });
    await scrollPastFirstSection(phone, 'Jubrels in New York');
    await phone.page.mouse.wheel(0, 300);
    await expect(cards(phone)).toHaveCount(3);
    await expect(cards(phone).first()).toContainText('New Events');
    await expect(cards(phone).first()).toContainText('NORA CASTELLAN');
    await expect(cards(phone).nth(1)).not.toContainText('New Events');
    // Three cards need at least three requests for details. They have to be made before the
    // service hangs, or the first guide would have nothing to open from.
    await expect.poll(() => requestCount(phone, `${API}/guide`)).toBeGreaterThanOrEqual(3);

    // The guide opens from the details that the carousel has stored.
    await phone.control((simulator, api) => simulator.fail(`${api}/guide`, 'hang'), API);
    await cards(phone).first().click();
    await expect(phone.screen.getByTestId('event_name_0').filter({ visible: true })).toHaveText(
      /Harbour Lights Festival/i,
    );
    await phone.goBack();
    await expect(cards(phone).first()).toBeVisible();
  });
}

test('a place without guides has no section', async ({ phone }) => {
  await phone.control(({ backend }) => {
    // Guides without a city stay, because undefined differs from 'New York'.
    backend.guides.state.guides = backend.guides.state.guides.filter(({ city }) => city?.name !== 'New York');
  });
  await phone.start();
  await scrollPastFirstSection(phone, 'Popular in New York');
  await expect(phone.screen.getByText('Jubrels in New York')).toHaveCount(0);
  // The one request shows that the section is missing because of the answer, not because the app
  // never asked.
  expect(await requestCount(phone, `${API}/guides`)).toBe(1);
});

test('a hanging guides service costs only its section', async ({ phone }) => {
  await phone.control((simulator, api) => simulator.fail(api, 'hang'), API);
  await phone.start({ clock: true });
  await phone.passTimeUntil(phone.screen.getByTestId('feed-section-list'));
  await scrollPastFirstSection(phone, 'Popular in New York');
  await expect(phone.screen.getByText('Jubrels in New York')).toHaveCount(0);
});
