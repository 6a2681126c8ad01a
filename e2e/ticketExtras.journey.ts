/*
 * Checks what a ticket's page hands to the host and to other apps: the wallet, the calendar, map
 * apps and the following of organizers. Each test begins on the open ticket page, which the hook
 * before it has started for a signed-in user. The simulated host records the calls it gets, and
 * the tests compare these with the order in the simulated backend or look at the state the host is
 * left in.
 */
import { expect, type Phone, test } from './phone';

/** Three tickets for the Harbour Lights Festival at Pier Nine. */
const ORDER = '7100000001';

test.beforeEach(({ phone }) =>
  phone.start({ user: 'maya', path: `/tickets/TicketDetails?order_id=${ORDER}` }),
);

test('a ticket goes to the wallet, its event to the calendar', async ({ phone }) => {
  await phone.press(phone.platform === 'ios' ? 'Add to Apple Wallet' : 'Add to Google Wallet');
  // The whitespace in the pattern may be any run, including a line break between the word and the
  // number.
  await phone.screen.getByRole('button', { name: /^Ticket\s+3/ }).click();
  await dismiss(phone);
  // Several tickets can go one after the other.
  await phone.press('close');
  await follow(phone, 'Add to calendar');
  await dismiss(phone);

  const { event, wallet, calendar } = await phone.control(
    ({ host, backend }, order) => ({
      event: backend.orders.find(order)?.event,
      wallet: host.callsOf('AddToWalletBridge', 'addToWallet'),
      calendar: host.callsOf('CalendarBridge', 'schedule'),
    }),
    ORDER,
  );
  // One call with four arguments is expected: the event's id, the code 71000000013001, the order
  // and the ticket's id 71000000013. A second call would fail the comparison.
  expect(wallet).toEqual([[event?.id, `${ORDER}3001`, ORDER, `${ORDER}3`]]);
  expect(calendar).toEqual([
    [
      {
        id: event?.id,
        name: 'Harbour Lights Festival',
        summary: event?.summary,
        url: event?.url,
        venue: 'Am Kai 9, Hamburg, HH',
        start: event?.start.utc,
        end: event?.end.utc,
      },
    ],
  ]);
});

test('the venue opens in the map app that the user chooses', async ({ phone }) => {
  await phone.control(simulator => simulator.installApp('comgooglemaps', 'google.navigation', 'bolt'));
  await follow(phone, 'View map');
  const sheet = phone.screen.getByRole('dialog', { name: 'Open in Maps' });
  // Given a list, toHaveText compares number and order of the buttons as well, so Apple Maps must
  // be missing where the platform is not iOS.
  await expect(sheet.getByRole('button')).toHaveText([
    'Google Maps',
    'Bolt',
    ...(phone.platform === 'ios' ? ['Apple Maps'] : []),
    'Cancel',
  ]);
  await sheet.getByRole('button', { name: 'Open in Bolt' }).click();
  await expect(phone.page.getByRole('region', { name: 'Another app' })).toContainText(
    'bolt://setPickup?drop_lat=53.5436&drop_lng=9.9688',
  );
  await phone.goBack();
  await expect(sheet).toBeHidden();

  const link = phone.screen.getByRole('link', { name: 'View map' });
  // Opened and closed by keyboard this time, because the focus has to return to the link that
  // opened the sheet.
  await link.press('Enter');
  await expect(sheet).toBeVisible();
  await phone.page.keyboard.press('Escape');
  await expect(link).toBeFocused();
});

test('the organizer is followed, and stays so when the host refuses the way back', async ({ phone }) => {
  await phone.press('Follow');
  await expect(phone.button('Following')).toBeEnabled();
  // The id is kept as text; the product is '4129707'.
  expect(await phone.control(({ host }) => host.state.followedOrganizers)).toContain(String(4101 * 1007));

  // The override answers with a promise that stays open and puts its reject function on window.
  // That lets the test see the disabled button first and refuse the request afterwards, by calling
  // refuse in the page.
  await phone.control(({ host }) =>
    host.override(
      'FollowOrganizersBridge',
      'removeFollowedOrganizer',
      () => new Promise((_, refuse) => Object.assign(window, { refuse })),
    ),
  );
  await phone.press('Following');
  await expect(phone.button('Follow')).toBeDisabled();
  await phone.page.evaluate('refuse(new Error("Not now"))');
  await expect(phone.button('Following')).toBeEnabled();
});

const follow = (phone: Phone, name: string) => phone.screen.getByRole('link', { name }).click();

/** The host shows what it was given. */
const dismiss = ({ page }: Phone) =>
  page.getByRole('alertdialog').getByRole('button', { name: 'Done' }).click();
