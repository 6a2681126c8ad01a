/*
 * Runs the onboarding from its first question to the feed, for guests, new users and returning
 * ones. The flags passed at the start and the choice of opening decide which steps appear, and
 * each test answers or skips them in the order shown. Results are checked twice where it matters:
 * on the screen, and in the state of the simulated host, device or backend. The helpers at the end
 * prepare a first run, open the onboarding for a returning user and recognize the finished feed.
 */
import { expect, type Phone, test } from './phone';

const SUGGESTIONS_FLAG = 'enable_organizer_suggestions_onboarding';
const LOCATION = 'Where are we making plans?';
const NOTIFICATIONS = 'Want to hear about cool stuff?';
const INTERESTS = 'What are you interested in?';

test('a guest sets the current location, and Discover shows what is on there', async ({ phone }) => {
  // The first run is prepared before the start, so that the app finds this state when it launches.
  await beFirstRun(phone);
  await phone.start();
  await phone.see(LOCATION);
  await expect(phone.tabBar).toBeHidden();
  await phone.press('Current location');
  await phone.see(NOTIFICATIONS);
  await phone.press('Allow notifications');

  await expectFeed(phone, 'Chicago');
  // Compares the whole list of calls, so telling the host a second time would fail as much as not
  // telling it.
  expect(await toldToHost(phone)).toEqual([['85940195', 'Chicago']]);
  expect(await phone.control(({ device }) => device.settings.permissions.notifications)).toBe('granted');
  // The restart doesn't prepare a first run again, so the feed has to come up directly, with the
  // place kept.
  await phone.restart();
  await expectFeed(phone, 'Chicago');
});

test('a user picks a city, three interests and two organizers', async ({ phone }) => {
  await beFirstRun(phone);
  await phone.start({ user: 'noor', flags: { [SUGGESTIONS_FLAG]: true } });
  await phone.press('Somewhere else');
  await phone.screen.getByPlaceholder('Try Los Angeles, California...').fill('los a');
  await phone.press('Los Angeles, CA, USA');
  await phone.see('Nice, Los Angeles is great.');
  // Los Angeles is given up by going back, and Miami has to replace it in the later steps and in
  // the feed.
  await phone.goBack();
  await phone.press('Somewhere else');
  await phone.press('Miami, Florida');
  await phone.see('Nice, Miami is great.');
  await phone.press('Continue');
  await phone.press('Allow notifications');

  await phone.see(INTERESTS);
  for (const interest of ['Music', 'Food & Drink', 'Performing & Visual Arts']) await phone.press(interest);
  await phone.press('Continue');
  await phone.see('Popular in Miami');
  // The comma keeps "Following, ..." from matching, so an organizer drops out of this locator once
  // followed. With six offered, five are left after one click.
  const follow = phone.screen.getByRole('button', { name: /^Follow, / });
  const offered = await follow.count();
  await follow.first().click();
  // Waiting for the lower count makes sure that the next click on the first match meets another
  // organizer, not the one just followed.
  await expect(follow).toHaveCount(offered - 1);
  await follow.first().click();
  await expect(phone.screen.getByRole('button', { name: /^Following, / })).toHaveCount(2);
  await phone.press('Continue');

  await expectFeed(phone, 'Miami');
  expect(await phone.control(({ host }) => host.state.followedOrganizers.length)).toBe(2);
  expect(await phone.control(({ backend }) => backend.interests.tagsOf('300300'))).toEqual([
    '103',
    '105',
    '110',
  ]);
});

test('a user who skips every step is reminded of the location and of notifications', async ({ phone }) => {
  await beFirstRun(phone);
  await phone.start({ user: 'noor', clock: true });
  await phone.see(LOCATION);
  await phone.press('Skip');
  await phone.see(NOTIFICATIONS);
  await phone.press('Skip');
  await expect(phone.tabBar).toBeVisible();
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
  // Moves the clock on by two seconds, to show that no reminder follows in the same session. The
  // location reminder is expected only after the restart.
  await phone.passTime(2000);
  await expect(phone.screen.getByRole('dialog')).toHaveCount(0);

  await phone.restart();
  const reminder = phone.screen.getByRole('dialog', { name: 'Set your location' });
  await reminder.getByRole('button', { name: 'Not now' }).click();
  await expect(reminder).toBeHidden();
  // Saving an event is what brings up the reminder about notifications.
  await phone.button('Add to favorites').first().click();
  await expect(phone.screen.getByRole('dialog', { name: 'Turn on notifications' })).toBeVisible();
});

test('a returning user starts with the interests', async ({ phone }) => {
  await phone.start({ user: 'noor', flags: { [SUGGESTIONS_FLAG]: true } });
  await openForReturningUser(phone);
  await phone.see(INTERESTS);
  // The onboarding was opened as the root, so there is no screen to go back to.
  await expect(phone.button('Back to previous screen')).toHaveCount(0);
  // Without the catalogue, "Skip" ends the onboarding.
  await expect(phone.button('Music')).toBeVisible();
  await phone.press('Skip');
  await phone.see("We think you'll love these organizers");
  await phone.press('Skip');
  await expect(phone.tabBar).toBeVisible();
});

// With no flags set, the steps are the phone number and the search for friends. Skipping the
// latter raises one more question, which "No thanks" answers before the tab bar appears.
test('a returning user without suggestions is asked before the social steps end', async ({ phone }) => {
  await phone.start({ user: 'noor' });
  await openForReturningUser(phone);
  await phone.see('Can we get your number?');
  await phone.press('Skip');
  await phone.press('Find your friends');
  await phone.press('Skip');
  await phone.press('No thanks');
  await expect(phone.tabBar).toBeVisible();
});

test('a new user finds friends where the onboarding ends with them', async ({ phone }) => {
  await beFirstRun(phone);
  await phone.start({ user: 'jonas', flags: { enable_social_graph_onboarding: true }, clock: true });
  await phone.press('Current location');
  await phone.press('Allow notifications');
  await phone.screen.getByRole('textbox', { name: 'Phone number' }).fill('2125550199');
  await phone.press('Continue');
  await phone.screen.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await phone.press('Verify');
  await phone.press('Find friends');
  // The search needs time on the controlled clock, so time is moved on until the result shows.
  await phone.passTimeUntil(phone.screen.getByText('We found 4 of your friends'));
  await phone.screen
    .getByRole('button', { name: /^Follow, / })
    .first()
    .click();
  await phone.press("Let's get to the fun stuff");
  await expectFeed(phone, 'Chicago');
});

test('contacts are uploaded only for a user who has agreed, not because the phone would allow it', async ({
  phone,
}) => {
  await beFirstRun(phone);
  // The phone's permission is granted in advance, which leaves the user's own consent as the one
  // thing lacking.
  await phone.control(simulator => simulator.setPermission('contacts', 'granted'));
  await phone.start({ user: 'maya', flags: { enable_social_graph_onboarding: true }, clock: true });
  await phone.press('Skip');
  await phone.see(NOTIFICATIONS);
  await phone.press('Skip');
  await phone.see('Find and follow friends');
  // Ten seconds give an unwanted upload time to show before the count is expected to be zero.
  await phone.passTime(10_000);
  const synchronizations = () =>
    phone.control(({ backend }) => Object.keys(backend.socialGraph.state.synchronizations).length);
  expect(await synchronizations()).toBe(0);
  await phone.press('Find friends');
  await phone.passTimeUntil(phone.screen.getByText('We found 5 of your friends'));
  expect(await synchronizations()).toBe(1);
});

test('Android 12 asks for no notifications', async ({ phone }) => {
  await beFirstRun(phone);
  // API level 32 is the last one before Android made notifications a runtime permission in 33. The
  // level means nothing to iOS, where the question still comes.
  await phone.control(simulator => simulator.setApiLevel(32));
  await phone.start();
  await phone.press('Current location');
  if (phone.platform === 'ios') await phone.press('Allow notifications');
  await expectFeed(phone, 'Chicago');
});

test('a place that is found after the search was closed changes nothing', async ({ phone }) => {
  await beFirstRun(phone);
  await phone.start({ clock: true });
  await phone.press('Somewhere else');
  await phone.screen.getByPlaceholder('Try Los Angeles, California...').fill('los a');
  await phone.passTime(500);
  // The lookup hangs while Escape closes the search. After the simulator is mended, a second
  // passes in which a late answer could arrive, and the location question must still be there.
  await phone.control(simulator => simulator.fail('GET /geo/place_from_google_place_id', 'hang'));
  await phone.press('Los Angeles, CA, USA');
  await phone.page.keyboard.press('Escape');
  await expect(phone.screen.getByRole('dialog')).toHaveCount(0);
  await phone.control(simulator => simulator.mend());
  await phone.passTime(1000);
  await phone.see(LOCATION);
});

/** A phone in Chicago on which the app has just been installed. */
const beFirstRun = (phone: Phone) =>
  phone.control(({ host, device }) => {
    // Without a place the app has to ask for one, and the position is what "Current location"
    // turns into Chicago.
    host.state.isFirstRun = true;
    host.state.place = null;
    device.settings.position = { latitude: 41.9, longitude: -87.6 };
  });

const openForReturningUser = (phone: Phone) =>
  phone.control(simulator => simulator.openRoot('OnBoarding', { hasSeenOnboardingBefore: true }));

const toldToHost = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('UserLocationModule', 'setSelectedLocation'));

/**
 * The tab bar is hidden during the onboarding, so its appearance marks the end. The place name
 * then shows that the feed belongs to the chosen city.
 */
async function expectFeed(phone: Phone, place: string) {
  await expect(phone.tabBar).toBeVisible();
  await phone.see(`in ${place}`);
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
}
