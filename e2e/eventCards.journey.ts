import type { Locator } from '@playwright/test';
import { expect, type Phone, test } from './phone';

const LATE_JAZZ = '981000000102';

const openCards = (phone: Phone) => phone.control(simulator => simulator.openRoot('EventCards'));
const cardOf = (phone: Phone, title: string) =>
  phone.screen.getByRole('group', { name: new RegExp(`^${title}`) });
const pressIn = (card: Locator, name: string) => card.getByRole('button', { name, exact: true }).click();

test('a heart saves the event for every root, and leads to all that are saved', async ({ phone }) => {
  await phone.start({ probes: true, user: 'maya' });
  await openCards(phone);
  await openCards(phone);
  await pressIn(cardOf(phone, 'Late Night Jazz'), 'Add to favorites');
  await expect(phone.screen.getByRole('alert', { name: 'Added to saved events' })).toBeVisible();

  await phone.press('View All');
  await expect(phone.tabBar.getByRole('tab', { name: 'Saved' })).toHaveAttribute('aria-selected', 'true');
  await phone.tapTab('Discover');
  await phone.goBack();
  const sameEvent = cardOf(phone, 'Late Night Jazz');
  await pressIn(sameEvent, 'Remove from favorites');
  await expect(phone.screen.getByRole('alert', { name: 'Removed from saved events' })).toBeVisible();
  expect(await phone.control(({ host }) => host.state.bookmarks)).toEqual([]);
});

test('a guest signs in with the event, and finds it saved', async ({ phone }) => {
  await phone.start({ probes: true });
  await openCards(phone);
  await pressIn(cardOf(phone, 'Poetry at Noon'), 'Add to favorites');
  await phone.press('Jonas Okafor');
  await expect(
    cardOf(phone, 'Poetry at Noon').getByRole('button', { name: 'Remove from favorites' }),
  ).toBeVisible();
});

test('cards of every look open their event', async ({ phone }) => {
  await phone.start({ probes: true, user: 'maya' });
  await openCards(phone);
  await expect(cardOf(phone, 'Harbour Lights').getByRole('button', { name: 'Play video' })).toBeVisible();
  await expect(cardOf(phone, 'First Bowl')).toContainText('2 friends going');
  await expect(cardOf(phone, 'Riverside Dawn Run')).toContainText('+ 7 more');
  await expect(cardOf(phone, 'Late Night Jazz')).toContainText('SOLD OUT');

  await phone.screen.getByRole('heading', { name: 'Late Night Jazz' }).click();
  await phone.see(`/event?id=${LATE_JAZZ}`);
  await phone.press('Close');
  await pressIn(cardOf(phone, 'Poetry at Noon'), 'Event cover image');
  await phone.see('/event?id=');
  await phone.press('Close');
  const priceOfAd = cardOf(phone, 'Silent Classics').getByText('From $10.00');
  await priceOfAd.click({ position: { x: 10, y: 17 } });
  await phone.see('/event?id=');
});

test('an ad explains itself, can be reported, and is gone once it is hidden', async ({ phone }) => {
  await phone.start({ probes: true });
  await openCards(phone);
  const ad = cardOf(phone, 'Silent Classics');
  await pressIn(ad, 'PROMOTED');
  await phone.see('Business owners and event organizers paid for these ads');
  await phone.page.keyboard.press('Escape');

  await pressIn(ad, 'More options for promoted content');
  await phone.screen.getByRole('menuitem', { name: 'Report ad' }).click();
  await phone.see('"engagementRetrivalContext"');
  const report = JSON.parse(await phone.screen.getByText('"engagementRetrivalContext"').innerText());
  expect(report).toMatchObject({
    metadata: { rank: 1, page: 0 },
    engagementInterface: 'homepage',
    engagementSubInterface: 'react',
    engagementRetrivalContext: { is_online: false },
  });

  await phone.goBack();
  await pressIn(ad, 'More options for promoted content');
  await phone.screen.getByRole('menuitem', { name: 'Hide this ad' }).click();
  await expect(ad).toHaveCount(0);
  expect(await reportsOf(phone, 'hide-ad')).toEqual([report.metadata.event_id]);
});

test('an event counts as seen once, with a quarter of its card in sight', async ({ phone }) => {
  await phone.start({ probes: true, clock: true });
  await openCards(phone);
  await phone.control(simulator => simulator.tapTab('Tickets'));
  await phone.passTime(2100);
  expect(await reportsOf(phone, 'impression')).toEqual([]);

  await phone.tapTab('Discover');
  const card = cardOf(phone, 'Late Night Jazz');
  await showFromBelow(card, 0.23);
  await phone.passTime(2100);
  expect(await reportsOf(phone, 'impression')).not.toContain(LATE_JAZZ);

  await showFromBelow(card, 0.27);
  await phone.passTime(2100);
  await expect.poll(() => reportsOf(phone, 'impression')).toContain(LATE_JAZZ);
  await showFromBelow(card, 1);
  await phone.passTime(2100);
  const seen = await reportsOf(phone, 'impression');
  expect(seen).toHaveLength(new Set(seen).size);
});

test('an event is shared with its link, and only what was shared counts as that', async ({ phone }) => {
  await phone.start({ probes: true });
  await openCards(phone);
  const share = async (answer: string) => {
    await pressIn(cardOf(phone, 'Harbour Lights'), 'Share button');
    const sheet = phone.page.getByRole('alertdialog', { name: 'Share' });
    await expect(sheet).toContainText(
      phone.platform === 'ios' ? 'aff=nbkcyaoxc' : '"shareSource": "home-feed"',
    );
    await sheet.getByRole('button', { name: answer }).click();
  };
  const successes = () =>
    phone.control(
      ({ host }) =>
        host.callsOf('StatsigClientBridge', 'logEvent').filter(([, , action]) => action === 'Success').length,
    );

  if (phone.platform === 'android') {
    await share('Done');
    expect(await successes()).toBe(0);
    return;
  }
  await share('Cancel');
  await share('Share');
  await expect.poll(successes).toBe(1);
  await phone.control(({ device }) => {
    device.shareSheet.open = () => Promise.reject(new Error('The sheet did not open'));
  });
  await pressIn(cardOf(phone, 'Harbour Lights'), 'Share button');
  await phone.screen.getByRole('heading', { name: 'Harbour Lights' }).click();
  await phone.see('/event?id=');
  expect(await successes()).toBe(1);
});

/** The events that the ads service was told of, for one kind of engagement. */
const reportsOf = (phone: Phone, action: string) =>
  phone.control(
    ({ host }, action) =>
      host
        .callsOf('AdsEngagementClientBridge', 'addRecord')
        .map(([record]) => record as { action: string; metadata: { event_id: string } })
        .filter(record => record.action === action)
        .map(({ metadata }) => metadata.event_id),
    action,
  );

/** Scrolls the list so far that this share of the card has come in at its lower edge. */
const showFromBelow = (card: Locator, share: number) =>
  card.evaluate((element, share) => {
    let list = element.parentElement as HTMLElement;
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement as HTMLElement;
    const { top, height } = element.getBoundingClientRect();
    list.scrollTop += top + share * height - list.getBoundingClientRect().bottom;
  }, share);
