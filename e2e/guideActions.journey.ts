/*
 * Follows a guide's readers through saving, sharing, failing loads and an author's profile, on a
 * simulated phone with its own host and backend. Most of the results are read from the screen,
 * others from what the simulator has recorded, such as requests, bookmarks and analytics. Failures
 * are set with fail and lifted with mend. Functions given to phone.control use nothing from the
 * code around them: what they need, such as API, is passed in as an argument.
 */
import { expect, type Phone, test } from './phone';

const API = 'GET /guides/mobile-bff/api';
const NIGHTS = { root: 'Guides', props: { guideId: '5001' } };
const FIRST_EVENT = { id: '981000000101', name: 'Harbour Lights Festival' };

/**
 * Copies that are mounted but not visible are left out, so that a click finds a single element.
 */
const byId = (phone: Phone, testId: string) => phone.screen.getByTestId(testId).filter({ visible: true });
const heart = (phone: Phone) => byId(phone, 'jubrel_save');
const tracked = (phone: Phone, event: string) =>
  phone.control(({ backend }, name) => backend.analytics.named(name), event);

test('a guest saves a guide: it is saved after the sign-in', async ({ phone }) => {
  await phone.start(NIGHTS);
  await heart(phone).click();
  await phone.press('Jonas Okafor');

  await expect(heart(phone)).toHaveAttribute('aria-selected', 'true');
  expect(
    await phone.control(({ backend, host }) => backend.guides.followedBy(host.state.user?.id ?? '')),
  ).toEqual(['5001']);
});

test('a failing save brings the heart back, with a toast', async ({ phone }) => {
  // A request that hangs gives no answer yet, which leaves time to see that the heart and the
  // toast don't wait for one.
  await phone.control((simulator, api) => simulator.fail(`${api}/follow`, 'hang'), API);
  await phone.start({ ...NIGHTS, user: 'maya' });
  await heart(phone).click();
  await phone.see('Added to saved jubrels');
  await expect(heart(phone)).toHaveAttribute('aria-selected', 'true');

  // Taking the network away first leaves no moment in which the phone is online with the failure
  // already lifted.
  await phone.control(simulator => {
    simulator.setOnline(false);
    simulator.mend();
  });
  await phone.see('Error saving jubrel');
  await expect(heart(phone)).toHaveAttribute('aria-selected', 'false');
});

test('an event is liked; the guide and an event are shared', async ({ phone }) => {
  // No first-launch nudge: Playwright would scroll after the moving buttons and turn the page.
  await phone.control(simulator => simulator.store({ userHasLaunchedGuides: 'true' }));
  await phone.start({ ...NIGHTS, user: 'maya', clock: true });
  await byId(phone, 'event_save_0').click();
  await phone.see('Added to saved events');
  await expect(byId(phone, 'event_save_0')).toHaveAttribute('aria-selected', 'true');
  expect(await phone.control(({ host }) => host.state.bookmarks)).toContain(FIRST_EVENT.id);

  // A locator is looked up anew at each use, so this one serves for the guide's share sheet and
  // later for the event's.
  const sheet = phone.page.getByRole('alertdialog', { name: 'Share' });
  await byId(phone, 'jubrel_share').click();
  await expect(sheet).toContainText('https://app.quorvia.example/g/5001');
  await sheet.getByRole('button', { name: 'Cancel' }).click();

  await byId(phone, 'jubrel_toggle_view').click();
  await byId(phone, 'event_share_0').click();
  await expect(sheet).toContainText(`https://www.qa.quorvia.example/e/${FIRST_EVENT.id}`);
  await sheet.getByRole('button', { name: 'Share' }).click();

  // Analytics events leave in batches.
  await phone.passTime(10_000);
  // toMatchObject compares the length of an array too, so exactly one Share may have been tracked,
  // the one of the event.
  await expect
    .poll(() => tracked(phone, 'Share'))
    .toMatchObject([{ category: 'guides', eventName: FIRST_EVENT.name, pageArea: 'Immersive' }]);
  // The guide's sheet was cancelled, which counts as an attempt but not as a share.
  expect(await tracked(phone, 'ShareGuideAttempt')).toHaveLength(1);
  expect(await tracked(phone, 'ShareGuide')).toEqual([]);
});

test("a toast leaves an event's buttons in reach", async ({ phone }) => {
  await phone.control(simulator => simulator.store({ userHasLaunchedGuides: 'true' }));
  await phone.start({ ...NIGHTS, user: 'maya' });
  await byId(phone, 'jubrel_toggle_view').click();
  await byId(phone, 'event_save_0').click();
  await phone.see('Added to saved events');
  // Playwright clicks only where the button itself would receive the pointer, so a toast lying
  // over it would hold the click up.
  await byId(phone, 'event_see_more_info_0').click();
  await expect(phone.screen.getByRole('region', { name: 'Native screen' })).toContainText(FIRST_EVENT.id);
});

test('with its flag, a guide is shared by its canonical link', async ({ phone }) => {
  await phone.start({ ...NIGHTS, flags: { enable_jubrel: true } });
  await byId(phone, 'jubrel_share').click();
  await expect(phone.page.getByRole('alertdialog', { name: 'Share' })).toContainText(
    'https://www.quorvia.example/guides/5001',
  );
});

test('a broken guide shows the error, and a retry loads it anew', async ({ phone }) => {
  await phone.start({ root: 'Guides', props: { guideId: '5006' } });
  await phone.see('Something went wrong');

  // The new name is all that mends this guide, so the retry has to ask the backend again to show
  // it.
  await phone.control(({ backend }) => {
    backend.guides.find('5006').name = 'Mended';
  });
  await phone.press('Try Again');
  await phone.see(/mended/i);
  await expect(phone.button('Try Again')).toHaveCount(0);
});

test('client errors open the circuit breaker, which stops retries until it has recovered', async ({
  phone,
}) => {
  // Counts all guide requests since the start; attemptsAt takes the difference before and after
  // one retry.
  const attempts = () => phone.control(({ backend }, api) => backend.requestsTo(`${api}/guide`).length, API);
  async function attemptsAt(status: number) {
    const before = await attempts();
    await phone.control((simulator, { api, status }) => simulator.fail(api, { status }), {
      api: API,
      status,
    });
    await phone.press('Try Again');
    // The error of the former attempt may still be on the screen, so the count has to rise before
    // the text below says anything about this one.
    await expect.poll(attempts).toBeGreaterThan(before);
    await phone.see('Something went wrong');
    return (await attempts()) - before;
  }

  await phone.control((simulator, api) => simulator.fail(api, { status: 503 }), API);
  await phone.start({ ...NIGHTS, clock: true });
  await phone.see('Something went wrong');
  // One load makes three requests on a 503. This is the measure for the numbers below.
  expect(await attempts()).toBe(3);

  // A 429 is not repeated, so each press costs one request. After five of them even a 503, which
  // took three requests before, gets only one: the breaker is open.
  for (let errors = 0; errors < 5; errors++) expect(await attemptsAt(429)).toBe(1);
  expect(await attemptsAt(503)).toBe(1);

  await phone.passTime(30_000);
  // After 30 seconds a 503 is tried three times again, so the breaker has closed.
  expect(await attemptsAt(503)).toBe(3);
  await phone.control(simulator => simulator.mend());
  await phone.press('Try Again');
  await phone.see(FIRST_EVENT.name);
});

test("a guest reads an author's profile: a social link opens, a bad one shows an alert", async ({
  phone,
}) => {
  await phone.start(NIGHTS);
  await phone.press('by Nora Castellan');
  await phone.see('Brooklyn, NY');
  const links = byId(phone, 'profile_social_links').getByRole('link');

  await links.first().click();
  await expect(phone.page.getByText('https://instagram.example/noracastellan')).toBeVisible();
  await phone.goBack();

  // The last link has no scheme, which is why an alert appears instead of a page.
  await links.last().click();
  const alert = phone.page.getByRole('alertdialog', {
    name: 'Url is not valid, cannot open: noracastellan.example',
  });
  await alert.getByRole('button').click();

  await phone.press('back button');
  await phone.see(FIRST_EVENT.name);
});

test('a profile that failed is retried, and still leads back to its guide', async ({ phone }) => {
  // Only the profile's requests fail, so the guide before it loads as usual.
  await phone.control((simulator, api) => simulator.fail(`${api}/profile`, { status: 500 }), API);
  await phone.start(NIGHTS);
  await phone.press('by Nora Castellan');
  await phone.see('Something went wrong');

  await phone.control(simulator => simulator.mend());
  await phone.press('Try Again');
  await phone.see('Brooklyn, NY');
  await phone.press('back button');
  await phone.see(FIRST_EVENT.name);
});

// No guide lies beneath this profile, so going back has to end at the tabs.
test('a link opens a profile by itself, and its back button closes it', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', path: '/guide/profile/7002' });
  await phone.see('I cook, I walk, I take notes.');
  await expect(phone.tabBar).toBeHidden();
  await phone.press('back button');
  await expect(phone.tabBar).toBeVisible();
});
