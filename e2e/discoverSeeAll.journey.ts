/*
 * Plays three ways through the Discover feed on a simulated phone: a section's full list, the list
 * of all vibes, and the report of an ad. Each test starts the app, scrolls the feed until its
 * entry point is in view, acts through accessible names and then checks the screen. The ad test
 * also reads the calls that the simulated host recorded, so it can tell a sent report from one
 * that was merely filled in. Experiments are set before the start.
 */
import type { Locator } from '@playwright/test';
import { expect, type Phone, test } from './phone';

const FRIENDS = 'Popular with your friends';

test('"View all" lists more of the friends\' events than the feed, and back returns to it', async ({
  phone,
}) => {
  await phone.start({ user: 'maya' });
  const viewAll = phone.button(`View all events in ${FRIENDS}`);
  await scrollTo(phone, viewAll);
  await viewAll.click();
  const section = phone.screen.getByTestId('event-section-screen');
  await expect(section.getByTestId('section-title')).toHaveText(FRIENDS);
  await expect(section.getByText(/going/).first()).toBeVisible();

  const seen = new Set<string>();
  // The wheel turns whatever is under the pointer, so the pointer has to be over the section
  // first.
  await section.hover();
  // Each poll reads the headings, then scrolls 400 pixels. The set keeps titles whose rows have
  // left the list since, and counts a title once however often it is read.
  const countWhileScrolling = async () => {
    for (const title of await section.getByRole('heading').allInnerTexts()) seen.add(title);
    await phone.page.mouse.wheel(0, 400);
    return seen.size;
  };
  // The section's title and the five events that the feed shows.
  await expect.poll(countWhileScrolling, { intervals: [50] }).toBeGreaterThan(6);

  await section.getByRole('button', { name: 'Go back' }).click();
  await expect(viewAll).toBeVisible();
});

test('all vibes lead to one list, and the list to an event', async ({ phone }) => {
  await phone.control(simulator =>
    simulator.setExperiment('vibe-list-experiment-v3-endpoint-v2', { enabled: true }),
  );
  await phone.start({ user: 'maya' });
  await scrollTo(phone, phone.button('Check all vibes'));
  await phone.press('Check all vibes');
  await phone.see('All Vibes');
  // The index starts at zero, so this is the third section on the screen. Its label holds the
  // section's name, which the opened list must show as its heading.
  const viewAll = phone.screen.getByRole('button', { name: /^View all events in / }).nth(2);
  const title = (await viewAll.getAttribute('aria-label'))?.replace('View all events in ', '');
  await viewAll.click();
  await expect(phone.screen.getByRole('heading').first()).toHaveText(`${title}`);
  await phone.see(/^\d+ events$/);

  await phone.screen
    .getByText(/^(From \$|Free)/)
    .filter({ visible: true })
    .first()
    .click();
  await phone.see('/event?id=');
  await phone.goBack();
  await phone.press('Go back');
  await phone.see('All Vibes');
});

test('an ad is reported once the e-mail address is valid, and its card is gone', async ({ phone }) => {
  await phone.start({ user: 'maya', flags: { enable_feed_ads: true } });
  const ad = phone.screen.getByRole('group').filter({ hasText: 'PROMOTED' }).first();
  await scrollTo(phone, ad);
  const title = await ad.getByRole('heading').innerText();
  const openReport = async () => {
    await ad.getByRole('button', { name: 'More options for promoted content' }).click();
    await phone.screen.getByRole('menuitem', { name: 'Report ad' }).click();
    await phone.see('Ad guidelines');
    await phone.press('Start report');
  };

  // The first round closes the form without sending, and the second has to begin at the guidelines
  // again.
  await openReport();
  await phone.press('Close report ad screen');
  await expect(phone.screen.getByText('Ad guidelines')).toBeHidden();

  await openReport();
  await expect(phone.button('Submit report')).toBeDisabled();
  await phone.screen.getByRole('button', { name: /^Includes events that promote false/ }).click();
  await phone.see('Includes events that promote false or misleading information');
  await phone.page.keyboard.press('Escape');
  await phone.screen.getByRole('radio', { name: 'Harmful content' }).click();
  const email = phone.screen.getByPlaceholder('Email');
  await email.fill('maya@example');
  await phone.press('Submit report');
  await expect(email).toHaveAttribute('aria-invalid', 'true');
  // The field is marked invalid before this reads the log, so the press has been handled by then
  // and an empty log means that it was refused.
  expect(await reports(phone)).toEqual([]);

  await email.fill('maya@example.org');
  await expect(email).not.toHaveAttribute('aria-invalid', 'true');
  await phone.press('Submit report');
  await expect(phone.screen.getByTestId('search-overlay')).toBeVisible();
  // The title was read before the report, because afterwards there is no card left to read it
  // from.
  await expect(phone.screen.getByRole('heading', { name: title })).toHaveCount(0);
  expect(await reports(phone)).toMatchObject([
    { metadata: { feedback_context: { email: 'maya@example.org', comment: '', reason: 'harmful' } } },
  ]);
});

async function scrollTo(phone: Phone, target: Locator) {
  // Without loaded events there is nothing to scroll.
  await expect(phone.button('Add to favorites').first()).toBeVisible();
  await phone.screen.hover();
  // Looking comes before scrolling, so a target already in view isn't pushed out of it.
  const isThereOrScroll = async () => {
    if (await target.isVisible()) return true;
    await phone.page.mouse.wheel(0, 300);
    return false;
  };
  await expect.poll(isThereOrScroll, { intervals: [50] }).toBe(true);
}

/**
 * Each call is a list of arguments. Flattening joins them into one list of records, from which
 * other ad actions are dropped.
 */
const reports = (phone: Phone) =>
  phone.control(({ host }) =>
    host
      .callsOf('AdsEngagementClientBridge', 'addRecord')
      .flat()
      .filter(record => (record as { action: string }).action === 'report-ad'),
  );
