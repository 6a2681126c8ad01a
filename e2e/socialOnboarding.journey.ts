/*
 * Takes users through finding friends: phone number, verification code, contacts permission, sync
 * and suggestions. The tests enter by different paths under "/friends" and set permissions,
 * contacts, locale or font size in the simulator beforehand, since the app reads them on its way.
 * Results are checked on the screen, in the states reported to the host, and in the backend. Most
 * flows end by checking that the feature's root is gone.
 */
import { expect, type Phone, test } from './phone';

/**
 * Each call comes as a list of its arguments; flattening them gives the states in the order they
 * were reported.
 */
const reportedStates = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('SocialOnboardingModule', 'setOnboardingState').flat());

const field = (phone: Phone, name: string) => phone.screen.getByRole('textbox', { name });

/**
 * Polls, because the root may leave a moment after the press that closes it. A single look could
 * come too early.
 */
const expectClosed = (phone: Phone) =>
  expect.poll(() => phone.control(({ roots }) => roots.map(({ root }) => root))).not.toContain('SocialGraph');

/**
 * Shows the keyboard, waits until the button lies wholly above it, and hides the keyboard again so
 * that the caller goes on as before.
 */
async function expectAboveKeyboard(phone: Phone, button: string) {
  await phone.control(simulator => simulator.showKeyboard(true));
  const gap = async () => {
    const box = await phone.button(button).boundingBox();
    const keyboard = await phone.page.locator('.keyboard').boundingBox();
    // The distance from the button's lower edge to the top of the keyboard. With the keyboard at
    // 500 and a button at 440 that is 48 high, the gap is 12. A missing box gives -1, which keeps
    // the poll waiting.
    return box && keyboard ? keyboard.y - box.y - box.height : -1;
  };
  await expect.poll(gap).toBeGreaterThanOrEqual(0);
  await phone.control(simulator => simulator.showKeyboard(false));
}

test('a new user goes from the phone number to following friends', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'jonas', clock: true });
  await phone.see('Can we get your number?');
  await expect(phone.button('Back')).toHaveCount(0);
  await phone.press('Continue');
  await phone.see('This field is required');

  await phone.press('🇺🇸');
  await phone.see('Afghanistan (+93)');
  await phone.screen.getByPlaceholder('Search...').fill('cana');
  await phone.press('🇨🇦 Canada (+1)');
  await expect(field(phone, 'Phone number')).toBeFocused();
  // Typed key by key, since the field formats while one types: ten digits become "(416) 555-0199".
  await field(phone, 'Phone number').pressSequentially('4165550199');
  await expect(field(phone, 'Phone number')).toHaveValue('(416) 555-0199');
  await expectAboveKeyboard(phone, 'Continue');
  await phone.press('Continue');

  // The wrong code comes first, to show that the same field takes another try without a new
  // number.
  await field(phone, 'Verification code').fill('654321');
  await phone.press('Verify');
  await phone.see('This code is wrong.');
  await field(phone, 'Verification code').fill('123456');
  await phone.press('Verify');

  await phone.see('Find and follow friends');
  await phone.press('Find friends');
  await phone.see('Syncing contacts');
  await phone.passTimeUntil(phone.screen.getByText('We found 4 of your friends'));
  // A locator is looked up anew at each use, so this one counts 1 after the first request and 4
  // after "Follow all".
  const requestSent = phone.screen.getByRole('button', { name: /^Request sent, / });
  await phone.screen
    .getByRole('button', { name: /^Follow, / })
    .first()
    .click();
  await expect(requestSent).toHaveCount(1);
  await phone.press('Follow all');
  await expect(requestSent).toHaveCount(4);
  await expect(phone.button('Follow all')).toHaveCount(0);
  // The buttons may change before the requests have arrived, so the backend is polled until it
  // holds all four as well.
  await expect
    .poll(() => phone.control(({ backend }) => backend.relationships.outgoing('300200').length))
    .toBe(4);

  await phone.press('Close');
  await expectClosed(phone);
  // The exact list also shows that neither the wrong code nor the single follow was reported as a
  // state.
  expect(await reportedStates(phone)).toEqual(['PhoneVerified', 'SuggestionsLoaded']);
});

test('the number stays in sight above the keyboard of a small phone', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'jonas' });
  await field(phone, 'Phone number').fill('4165550199');
  await phone.control(simulator => simulator.showKeyboard(true));
  // A ratio of 1 asks for the whole element: a button cut off by one edge would fail.
  await expect(phone.button('Continue')).toBeInViewport({ ratio: 1 });
  await expect(field(phone, 'Phone number')).toBeInViewport({ ratio: 1 });
});

test('at large type on a small phone, the code stays in sight above the keyboard', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'jonas' });
  await field(phone, 'Phone number').fill('4165550199');
  await phone.press('Continue');
  await field(phone, 'Verification code').fill('123456');
  // The keyboard comes up only after the code is filled in, so the layout has to bring the field
  // back into sight by itself.
  await phone.control(simulator => simulator.showKeyboard(true));
  await expect(field(phone, 'Verification code')).toBeInViewport({ ratio: 1 });
});

test('what is wrong with a code can be read above the keyboard of a small phone', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(1.35));
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'jonas' });
  await field(phone, 'Phone number').fill('4165550199');
  await phone.press('Continue');
  // Five digits are one too few, which brings up the message about at least 6.
  await field(phone, 'Verification code').fill('12345');
  await phone.control(simulator => simulator.showKeyboard(true));
  await phone.press('Verify');
  await expect(phone.screen.getByText(/at least 6 digits/)).toBeInViewport({ ratio: 1 });
  // Typing goes on after the five digits, where fill would replace them. The sixth makes the code
  // long enough, and the message has to go without another press of Verify.
  await field(phone, 'Verification code').pressSequentially('6');
  await expect(phone.screen.getByText(/at least 6 digits/)).toBeHidden();
  await expect(field(phone, 'Verification code')).toBeInViewport({ ratio: 1 });
});

test('at large type on a small phone, an error can be read above the keyboard', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'jonas' });
  await field(phone, 'Phone number').fill('4165550199');
  // The connection is cut only after the app has started and the number is in, so it is the
  // request behind Continue that fails.
  await phone.control(simulator => {
    simulator.setOnline(false);
    simulator.showKeyboard(true);
  });
  await phone.press('Continue');
  await expect(phone.screen.getByRole('alert')).toBeInViewport({ ratio: 1 });
});

test('at large type on a small phone, the friends that were found can be followed', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => {
    simulator.setFontScale(2);
    // Granted in advance, so that no permission question comes between "Find friends" and the
    // sync.
    simulator.setPermission('contacts', 'granted');
  });
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'maya', clock: true });
  await phone.press('Find friends');
  await phone.passTimeUntil(phone.screen.getByText('We found 5 of your friends'));
  const follow = phone.screen.getByRole('button', { name: /^Follow, / }).first();
  // A click needs the button to be reachable, so one that stayed covered by other content would
  // fail here.
  await follow.click();
  await expect(phone.screen.getByRole('button', { name: /^Request sent, / })).toHaveCount(1);
});

test('a refused permission leads to the settings page', async ({ phone }) => {
  // The answer has to be in place before "Find friends" makes the app ask.
  await phone.control(simulator => simulator.answerPermission('contacts', 'blocked'));
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'maya' });
  await phone.press('How it works');
  await phone.see('What stays private');
  await phone.press('Find friends');
  await phone.see("We can't access your contacts");

  await phone.press('Change permissions');
  await expect(phone.page.getByText('The app in the settings of the phone')).toBeVisible();
  // The way back undoes the way in: from the settings to the refusal, from there to the
  // explanation, then to the first screen, where Cancel closes the feature.
  await phone.goBack();
  await phone.press('Close');
  await phone.see('What stays private');
  await phone.goBack();
  await phone.press('Cancel');
  await expectClosed(phone);
  // Compared as sets, because the same state may be reported more than once. Any other state would
  // still fail the test.
  expect(new Set(await reportedStates(phone))).toEqual(new Set(['ContactsPermissionNotGranted']));
});

test('a guest signs in from the introduction and comes back to it', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', path: '/friends/introduction' });
  await phone.see('How to connect');
  await phone.press('Sign in and find friends');
  await phone.press('Jonas Okafor');
  // Signing in goes straight on to the number, as this user has not verified one yet.
  await phone.see('Can we get your number?');
  await phone.press('Skip');
  await phone.press('No thanks');

  // Having skipped the number once does not settle it: the next attempt asks again.
  await phone.press('Find friends');
  await phone.see('Can we get your number?');
  // Cancel leads back to the introduction, where this flow began, and only the introduction's own
  // back button closes the feature.
  await phone.press('Cancel');
  await phone.see('How to connect');
  await phone.screen.getByTestId('feature_introduction_back_button').click();
  await expectClosed(phone);
});

test('"See if friends are going" on a ticket leads to the introduction', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', user: 'jonas' });
  await phone.button('See if friends are going').first().click();
  await phone.press('How it works');
  await phone.see('How to connect');
  // The introduction takes the full screen. After one step back the ticket and its button have to
  // be there again.
  await expect(phone.tabBar).toBeHidden();
  await phone.goBack();
  await expect(phone.button('See if friends are going').first()).toBeVisible();
});

test('the registration entry ends with the verification', async ({ phone }) => {
  // The locale has to be set before the start. It makes the country list German, so the search
  // below is for "Deutschland".
  await phone.control(simulator => simulator.setLocales('de-DE'));
  await phone.start({ tab: 'Tickets', path: '/friends/registration', user: 'noor' });
  await phone.press('🇺🇸');
  // Capitals on purpose: the search has to ignore case.
  await phone.screen.getByTestId('search_input_field').fill('DEUTSCH');
  await phone.press('🇩🇪 Deutschland (+49)');
  // The leading 0 is for calls within the country. It is dropped when the country code is put in
  // front, so 0151 23456789 is stored as +4915123456789.
  await phone.screen.getByTestId('phone_number_input').fill('0151 23456789');
  await phone.screen.getByTestId('continue_button').click();
  await phone.screen.getByTestId('verification_code_input').fill('123456');
  await phone.screen.getByTestId('verify_button').click();
  await expectClosed(phone);
  expect(await phone.control(({ backend }) => backend.socialGraph.state.phones['300300'])).toEqual({
    phoneNumber: '+4915123456789',
    verificationState: 'VERIFIED',
  });
});

test('the suggestions entry syncs, and going back from it closes the feature', async ({ phone }) => {
  await phone.control(simulator => {
    simulator.setPermission('contacts', 'granted');
    // An empty address book leaves nothing to upload, yet suggestions still follow and the state
    // is reported as loaded.
    simulator.host.state.contacts = [];
  });
  await phone.start({ tab: 'Tickets', path: '/friends/loadSuggestions', user: 'maya' });
  await phone.press('Find friends');
  await phone.see('No contacts to sync.');
  // Any single digit will do, as the number of friends is not what this test is about.
  await phone.see(/We found \d of your friends/);
  await phone.goBack();
  await expectClosed(phone);
  expect(await reportedStates(phone)).toEqual(['SuggestionsLoaded']);
});

test('limited access is explained, and the sync starts once it is widened', async ({ phone }) => {
  await phone.control(simulator => simulator.answerPermission('contacts', 'limited'));
  await phone.start({
    tab: 'Tickets',
    path: '/friends/onboarding?askPermissionsDirectly=true',
    user: 'maya',
    flags: { social_graph_limited_contact_access: true },
  });
  await phone.press('Find friends');
  await phone.see("We don't have more suggestions because your contacts are limited");
  // The access is widened while the app runs, so the next "Find friends" has to notice it without
  // a restart.
  await phone.control(simulator => simulator.setPermission('contacts', 'granted'));
  await phone.press('Close');
  await phone.press('Find friends');
  await phone.see('We found 5 of your friends');
});

test('a long sync goes on after the user has left, and Discover tells of it', async ({ phone }) => {
  await phone.control(simulator => {
    simulator.setPermission('contacts', 'granted');
    // So many polls keep the sync from finishing until the test lowers the number further down.
    simulator.backend.socialGraph.state.pollsUntilFinished = 1000;
  });
  await phone.start({ tab: 'Tickets', path: '/friends/onboarding', user: 'maya', clock: true });
  await phone.press('Find friends');
  await phone.see('Syncing contacts');
  // Cancel is not offered at first. It comes with the message about a long sync, which the clock
  // is moved forward to reach.
  await expect(phone.button('Cancel')).toHaveCount(0);
  await phone.passTimeUntil(phone.screen.getByText('Looks like you have a lot of friends to find'));
  await phone.press('Cancel');
  await phone.tapTab('Discover');
  await phone.see("We'll let you know when it's time to add friends.");

  await phone.control(({ backend }) => {
    // With 0 polls left to wait for, the sync that went on in the background can finish.
    backend.socialGraph.state.pollsUntilFinished = 0;
  });
  // Leaving Discover and coming back lets it show the new state of the sync.
  await phone.tapTab('Tickets');
  await phone.tapTab('Discover');
  await phone.see('Contacts are uploaded!');
  await phone.screen.getByText("Let's go").click();
  await phone.see('We found 5 of your friends');
  await phone.passTime(10_000);
  await phone.press('Close');
  await expectClosed(phone);
  await phone.see("Somebody's popular");
  // Once the suggestions have been seen, the announcement must not come up again. The text awaited
  // before shows that Discover has been drawn anew.
  await expect(phone.screen.getByText('Contacts are uploaded!')).toHaveCount(0);
});
