/*
 * Walks through the screens behind the Account tab: interests, picture, name, password and
 * followed organizers. Where a change shows before the backend has answered, the tests make a
 * request hang or fail and check that the screen takes back the right state. The tests that save a
 * password also read the host's token, since a new password replaces it. Maya stands for a user
 * with a password, Jonas for one without.
 */
import type { Locator } from '@playwright/test';
import { ACCOUNT_PASSWORD, organizers, people } from '../simulator/services';
import { expect, type Phone, test } from './phone';

const { boilerHouse, openStudio } = organizers;

const openAccount = (phone: Phone, user: 'maya' | 'jonas') => phone.start({ tab: 'Account', user });
const tokenOfHost = (phone: Phone) => phone.control(({ host }) => host.state.user?.token);

test('interests are saved at once, a refused one turns back, and the prompt follows', async ({ phone }) => {
  await openAccount(phone, 'jonas');
  await phone.press('Add interests');
  await phone.press('Music');
  await phone.press('Folk');
  await expect(phone.button('Folk')).toHaveAttribute('aria-selected', 'true');

  await phone.control(simulator =>
    simulator.fail('POST /destination/users/me/tags/save', { statusCode: 400 }),
  );
  await phone.press('Indie');
  await expect(phone.button('Indie')).toHaveAttribute('aria-selected', 'false');
  await expect(phone.button('Folk')).toHaveAttribute('aria-selected', 'true');

  await phone.press('Go back');
  await phone.see('Preferences');
  await expect(phone.button('Add interests')).toBeHidden();
  await phone.press('Navigate to Interests');
  await phone.press('Music');
  // A second press on Folk takes the interest away again; with none left, the prompt has to come
  // back.
  await phone.press('Folk');
  await phone.press('Go back');
  await expect(phone.button('Add interests')).toBeVisible();
});

test('a new picture shows before it is uploaded, a failure brings the old one back', async ({ phone }) => {
  await openAccount(phone, 'maya');
  await phone.press('Account settings');
  const picture = phone.screen.getByRole('img', { name: 'Profile picture' });

  // With this request hanging, the picture has to come from the phone itself, hence a blob:
  // address; after mend() the saved one has a data: address.
  await phone.control(simulator => simulator.fail('POST /media', 'hang'));
  await choosePicture(phone, 'sg_friend_avatar_placeholder_1.png');
  await expect(picture).toHaveAttribute('src', /^blob:/);
  await expect(phone.button('Update picture')).toBeDisabled();
  await phone.control(simulator => simulator.mend());
  await expect(picture).toHaveAttribute('src', /^data:/);
  const saved = await picture.getAttribute('src');

  await phone.control(simulator => simulator.fail('POST /media/upload', { status: 500 }));
  await choosePicture(phone, 'sg_friend_avatar_placeholder_2.png');
  await expect(picture).toHaveAttribute('src', saved as string);

  await phone.press('Update picture');
  await phone.press('Delete');
  await expect(picture).toHaveCount(0);
  await phone.see('M L');
});

test('a name is saved when the user leaves at once', async ({ phone }) => {
  await openAccount(phone, 'maya');
  await phone.press('Account settings');
  await phone.screen.getByLabel('First name').fill('Mia');
  // Leaves without a pause after typing, so a save that waits for the end of the typing must still
  // go out.
  await phone.goBack();
  await phone.see('Your changes were saved');
  await phone.see('Mia Lindqvist');
});

test('a password is changed, and the host goes on with the new token', async ({ phone }) => {
  await openAccount(phone, 'maya');
  await phone.press('Account settings');
  await phone.press('Navigate to Change password');
  await phone.press('Update password');
  await expect(phone.screen.getByText('This field is required')).toHaveCount(3);

  await fill(phone, {
    'Current password': 'wrong',
    'New password': 'short',
    'Confirm new password': 'other',
  });
  // Both new entries have five characters, so the message shows twice. The next pair is long
  // enough with 14 and 13 characters but differs, which leaves the complaint about matching.
  await expect(phone.screen.getByRole('alert').getByText('8 characters minimum')).toHaveCount(2);
  await fill(phone, { 'New password': 'harbour-lights', 'Confirm new password': 'harbour-light' });
  await phone.see('Passwords must match');
  await fill(phone, { 'Confirm new password': 'harbour-lights' });
  // The current password is still the wrong one from the first fill, so the change is refused and
  // the host's token must stay as it was.
  await phone.press('Update password');
  await phone.see('Something went wrong - please try again');
  expect(await tokenOfHost(phone)).toBe(people.maya.token);

  await fill(phone, { 'Current password': ACCOUNT_PASSWORD });
  await phone.press('Update password');
  await phone.see('Password saved');
  await expect(phone.screen.getByLabel('Current password')).toHaveValue('');
  // After the change the token is the old one with .1 at its end; finding it in the host shows
  // that it was handed over.
  expect(await tokenOfHost(phone)).toBe(`${people.maya.token}.1`);
});

test('the end of a form can be scrolled above the keyboard of a small phone', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await openAccount(phone, 'maya');
  await phone.press('Account settings');
  await expectAboveKeyboard(phone, phone.button('Close account'));
  await phone.press('Navigate to Change password');
  await expectAboveKeyboard(phone, phone.button('Update password'));
});

test('a user without a password adds one through a link', async ({ phone }) => {
  await openAccount(phone, 'jonas');
  await phone.press('Account settings');
  await phone.press('Navigate to Set password');
  await phone.see(/We sent a link to jonas@example.com/);
  await phone.press('Resend link');
  // Opening the screen has already sent one email and the press on Resend link sends another,
  // which makes 2.
  const emails = () =>
    phone.control(({ backend }) => backend.requestsTo('POST /v3/users/password_reset_email').length);
  await expect.poll(emails).toBe(2);
  await phone.press('Open email app');
  await expect(phone.page.getByText(phone.platform === 'ios' ? 'message://' : 'mailto:')).toBeVisible();
  await phone.goBack();

  // Takes the place of a tap on the link in the email: the token is the first key among the
  // backend's password links.
  await phone.control(simulator => {
    const [token] = Object.keys(simulator.backend.accounts.state.passwordLinks);
    simulator.open(`/profile/setPasswordForm?internalToken=${token}`);
  });
  await fill(phone, { 'New password': 'long-enough', 'Confirm new password': 'long-enough' });
  await phone.press('Set password');
  await phone.see('Password saved');
  expect(await tokenOfHost(phone)).toBe(`${people.jonas.token}.1`);
});

test('a link that starts the app at the form for a password leaves the account in reach', async ({
  phone,
}) => {
  await phone.start({ user: 'jonas', path: '/profile/setPasswordForm?internalToken=1' });
  await phone.press('Go back');
  await phone.tapTab('Account');
  await phone.see('Sign out');
});

test('an organizer is unfollowed, and the other roots hear of it', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  await phone.control(
    ({ host }, ids) => host.setFollowedOrganizers(ids as string[]),
    [boilerHouse.id, openStudio.id],
  );
  // This page is opened before the unfollowing happens under another tab, so its button has to
  // turn from Following to Follow without the test opening it again.
  await phone.control((simulator, id) => simulator.open(`/organizer?id=${id}`), boilerHouse.id);
  await expect(phone.button('Following').first()).toBeVisible();

  await phone.control(simulator => simulator.tapTab('Account'));
  await phone.press('Navigate to Organizers you follow');
  await phone.press(`More options for ${boilerHouse.name}`);
  await phone.press('Unfollow organizer');
  await phone.see('Unfollowed organizer');
  await expect(phone.screen.getByText(boilerHouse.name)).toHaveCount(0);
  await phone.see(openStudio.name);

  await phone.control(simulator => simulator.tapTab('Discover'));
  await expect(phone.button('Follow').first()).toBeVisible();
});

/**
 * Focuses the last text field, raises the keyboard and scrolls until the given element's lower
 * edge is above it. The keyboard is hidden again at the end, as the caller may go on with presses
 * on the same screen.
 */
async function expectAboveKeyboard(phone: Phone, last: Locator) {
  await phone.screen.getByRole('textbox').last().focus();
  await phone.control(simulator => simulator.showKeyboard(true));
  // The wheel acts where the mouse is, so the pointer has to rest on the scroll view first.
  await phone.screen
    .getByTestId('scroll-view')
    .last()
    .hover({ position: { x: 10, y: 10 } });
  const gap = async () => {
    await phone.page.mouse.wheel(0, 500);
    const end = await last.boundingBox();
    const keyboard = await phone.page.locator('.keyboard').boundingBox();
    // With the keyboard at 300 and a button at 240 that is 44 high, the gap is 16; a button at 270
    // gives -14 and leads to another turn of the wheel. If either has no box, -1 keeps the poll
    // going.
    return end && keyboard ? keyboard.y - end.y - end.height : -1;
  };
  await expect.poll(gap).toBeGreaterThanOrEqual(0);
  await phone.control(simulator => simulator.showKeyboard(false));
}

async function choosePicture(phone: Phone, name: string) {
  await phone.press('Update picture');
  // The wait begins before the press that opens the chooser and is awaited after it: begun later
  // it could miss the event, awaited here it would hold up the press.
  const chooser = phone.page.waitForEvent('filechooser');
  await phone.press('Choose from library');
  await (await chooser).setFiles(`packages/attendee-common/assets/${name}`);
}

/**
 * Labels have to match exactly, since 'New password' is also found within 'Confirm new password'.
 */
async function fill(phone: Phone, values: Record<string, string>) {
  for (const [label, text] of Object.entries(values))
    await phone.screen.getByLabel(label, { exact: true }).fill(text);
}
