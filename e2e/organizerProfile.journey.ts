/*
 * Plays journeys through an organizer's profile on the simulated phone: reaching it from a ticket
 * or by its path, following, signing in, past events, links that leave the app, and sharing. Tests
 * arrange the host and the network through `phone.control` and judge the result by what the screen
 * shows. Where a page has to load slowly or fail, `simulator.fail` comes before the profile opens,
 * and `simulator.mend` lets it recover when the test goes that far.
 */
import { organizers } from '../simulator/services';
import { expect, type Phone, test } from './phone';

const { harbour, boilerHouse, lowEnd, longTable } = organizers;

/**
 * The path goes in as an argument because the callback runs in the page, where this function's
 * variables don't exist. The app must have been started before.
 */
const openProfile = (phone: Phone, { id }: { id: string }) =>
  phone.control((simulator, path) => simulator.open(path), `/organizer?id=${id}`);
/**
 * Without `exact`, Playwright would accept any name that merely contains the given one.
 */
const tab = (phone: Phone, name: string) => phone.screen.getByRole('tab', { name, exact: true });
const scrollTo = (phone: Phone, offset: number) =>
  phone.screen.getByTestId('organizer-profile').evaluate((page, top) => {
    // The browser clamps the offset, so 1000 on a shorter page means its end.
    page.scrollTop = top;
  }, offset);
const toast = (phone: Phone, text: string) => phone.screen.getByRole('alert').filter({ hasText: text });

test('the organizer of a ticket shows itself, and its name stays when the page is scrolled', async ({
  phone,
}) => {
  // A request without an answer keeps the skeleton on screen, so the check for it can't come too
  // late.
  await phone.control(simulator => simulator.fail('GET /destination/organizers/:id', 'hang'));
  await phone.start({ user: 'maya', path: '/tickets/TicketDetails?order_id=7100000001' });
  await phone.press(harbour.name);
  await expect(phone.screen.getByTestId('organizer-profile-skeleton')).toBeVisible();
  // Nothing is pressed or opened again after this: the waiting page has to fill itself.
  await phone.control(simulator => simulator.mend());

  await expect(phone.screen.getByRole('heading', { name: harbour.name })).toBeVisible();
  await expect(phone.screen.getByTestId('verification-badge')).toBeVisible();
  for (const text of ['12.5K', '148', '6 years', 'Upcoming events']) await phone.see(text);
  await expect(phone.button('Share organizer profile')).toBeVisible();

  await scrollTo(phone, 1000);
  await expect(phone.button('Share organizer profile')).toHaveCount(0);
  // Playwright also calls an element visible when it is scrolled out of sight, so what has to stay
  // is checked against the viewport.
  await expect(phone.screen.getByText(harbour.name).first()).toBeInViewport();
  await expect(phone.button('Follow').first()).toBeInViewport();
  await expect(tab(phone, 'About')).toBeInViewport();

  await scrollTo(phone, 0);
  await phone.press('Go back');
  await expect(phone.button(harbour.name)).toBeVisible();
});

test('the tabs stay in their place when one with little content is chosen', async ({ phone }) => {
  await phone.start();
  await openProfile(phone, harbour);
  const top = async () => (await tab(phone, 'About').boundingBox())?.y;
  for (const offset of [200, 1000]) {
    await tab(phone, 'Events').click();
    // Waits for the content of Events, because a scroll offset is cut to the height that the page
    // has at that moment.
    await phone.see('Explore past events');
    await scrollTo(phone, offset);
    const before = await top();
    await tab(phone, 'About').click();
    await phone.see('Get in touch');
    // Measured once the content of About is there, and compared exactly: even a shift by one pixel
    // fails.
    expect(await top()).toBe(before);
  }
  await expect(phone.screen.getByRole('heading', { name: `About ${harbour.name}` })).toBeInViewport();
});

test('following is confirmed, taken back when it is refused, and ends', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  await openProfile(phone, harbour);
  await phone.press('Follow');
  await expect(toast(phone, `You're following ${harbour.name}`)).toBeVisible();

  // Replaced only now, so that following has gone through normally and just its removal is
  // refused.
  await phone.control(({ host }) =>
    host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', () => Promise.reject(new Error('No'))),
  );
  await phone.press('Following');
  await expect(toast(phone, 'Something happened. Try again later')).toBeVisible();
  await expect(phone.button('Following')).toBeEnabled();
  // The button alone could be mistaken, so the host's own list is asked too.
  expect(await phone.control(({ host }) => host.state.followedOrganizers)).toContain(harbour.id);
});

test('a guest signs in with the organizer, and follows it then', async ({ phone }) => {
  await phone.start();
  await openProfile(phone, harbour);
  await phone.press('Follow');
  // Nobody was given to `start`, so following first asks for an account. `Follow` isn't pressed a
  // second time: the sign-in has to complete it.
  await phone.press('Jonas Okafor');
  await expect(phone.button('Following')).toBeEnabled();
  await phone.press('Following');
  await expect(toast(phone, 'You stopped following this organizer')).toBeVisible();
});

test('past events open and close; back on the profile leaves it', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  await openProfile(phone, harbour);
  // A click would jump to the end of the page, where the events above are rendered then and move the button.
  await phone.button('View all').press('Enter');
  const pastEvents = phone.screen.getByTestId('past-events');
  await expect(pastEvents.getByRole('heading', { name: 'Past events' })).toBeVisible();
  // The first step back closes only the past events. The second one leaves the profile, which the
  // returning tab bar shows.
  await phone.press('Go back');
  await expect(pastEvents).toBeHidden();
  await phone.press('Go back');
  await expect(phone.tabBar).toBeVisible();
});

test('a profile that fails to load is tried again', async ({ phone }) => {
  await phone.control(simulator => simulator.fail('GET /destination/organizers/:id', { statusCode: 500 }));
  await phone.start({ user: 'maya' });
  await openProfile(phone, harbour);
  // This first retry still meets the failure, so the error has to show again and offer another
  // try.
  await phone.press('Try Again');
  await phone.see('Something went wrong');
  await phone.control(simulator => simulator.mend());
  await phone.press('Try Again');
  await expect(phone.screen.getByRole('heading', { name: harbour.name })).toBeVisible();
});

test('the organizer tells of itself, and can be reached', async ({ phone }) => {
  // Sought on the whole page, since `phone.screen` covers only the app's active container.
  const outside = phone.page.getByRole('region', { name: 'Another app' });
  await phone.start({ user: 'maya' });
  await openProfile(phone, harbour);
  await tab(phone, 'About').click();
  await phone.see('eleven volunteers');

  for (const [name, address] of [
    ['our house rules', 'https://harbour-nights.example/house-rules'],
    ['hello@harbour-nights.example', 'mailto:hello@harbour-nights.example'],
  ] as const) {
    await phone.screen.getByRole('link', { name }).click();
    await expect(outside).toContainText(address);
    // Brings the profile back, where the next round looks for its link.
    await phone.goBack();
  }
  await phone.press('X');
  await expect(outside).toContainText('https://twitter.com/harbournights');
  await phone.goBack();

  await phone.press('Contact the organizer');
  await phone.see(`/contact_organizer?id=${harbour.id}`);
});

test('what the organizer writes does no harm', async ({ phone }) => {
  const alert = phone.page.getByRole('alertdialog', { name: 'Failed to open URL' });
  await phone.start({ user: 'maya' });
  // Taken before the profile opens, to compare with the title after the organizer's text has been
  // shown and clicked.
  const title = await phone.page.title();
  await openProfile(phone, lowEnd);
  await tab(phone, 'About').click();
  await phone.screen.getByText('Bass you can feel in your knees.').click();
  await phone.screen.getByText('Dress code').click();
  await phone.press('Website');
  // The alert proves that the press has been handled, so the check below for no other app doesn't
  // run too early.
  await alert.getByRole('button').click();
  await expect(phone.page).toHaveTitle(title);
  await expect(phone.page.getByRole('region', { name: 'Another app' })).toHaveCount(0);

  await openProfile(phone, longTable);
  await tab(phone, 'About').click();
  await phone.press('Website');
  // The earlier alert was dismissed, so this one belongs to the second organizer's link.
  await expect(alert).toBeVisible();
});

test('the profile is shared, also while it loads', async ({ phone }) => {
  // Never mended in this test: the profile's name stays unknown, which is why the title shared
  // below is empty.
  await phone.control(simulator => simulator.fail('GET /destination/organizers/:id', 'hang'));
  await phone.start({ user: 'maya', clock: true });
  await openProfile(phone, boilerHouse);
  const sheet = phone.page.getByRole('alertdialog', { name: 'Share' });
  await phone.press('Share organizer profile');
  // The platform ends the link, so on `ios` the last parameter reads `qvdsshios`.
  await expect(sheet).toContainText(`/o/${boilerHouse.id}?aff=qvdssh${phone.platform}`);

  if (phone.platform === 'android') {
    await sheet.getByRole('button', { name: 'Done' }).click();
    // Each call is listed with its arguments, so the nested arrays mean exactly one call with one
    // argument.
    expect(await phone.control(({ host }) => host.callsOf('OrganizerShareBridge', 'shareOrganizer'))).toEqual(
      [[expect.objectContaining({ id: boilerHouse.id, title: '', shareSource: 'org-profile' })]],
    );
    return;
  }
  await sheet.getByRole('button', { name: 'Cancel' }).click();
  // Needs `clock: true` from the start. The 1500 ms pass in six steps of 250.
  await phone.passTime(1500);
  await phone.press('Share organizer profile');
  await sheet.getByRole('button', { name: 'Share' }).click();
  await phone.passTime(1500);
  // The last attempt fails before a sheet opens, and the button must still become usable again.
  await phone.control(({ device }) => {
    device.shareSheet.open = () => Promise.reject(new Error('The sheet did not open'));
  });
  await phone.press('Share organizer profile');
  await expect(phone.button('Share organizer profile')).toBeEnabled();
});
