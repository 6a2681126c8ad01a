/*
 * Follows an organizer's collections from the profile to the events and back, and also enters a
 * collection directly, as the host app does. The two ways in differ in what lies below:
 * openProfile follows a link to the profile, while openCollection makes the collection the root
 * with the profile's own initial route. That is why going back ends on the Collections tab in one
 * test and at the tab bar in another.
 */
import { organizers } from '../simulator/services';
import { expect, type Phone, test } from './phone';

const { harbour, newcomer } = organizers;
const COLLECTIONS = 'GET /organizers/:id/collections';

const openProfile = (phone: Phone, { id }: { id: string }) =>
  phone.control((simulator, path) => simulator.open(path), `/organizer?id=${id}`);
/**
 * The organizer is the same whatever collection is asked for, so an unknown id still belongs to an
 * existing profile.
 */
const openCollection = (phone: Phone, collectionId: string) =>
  phone.control(({ host }, props) => host.navigation.openRoot('OrganizerProfile', props), {
    organizer: { id: harbour.id },
    initialRoute: `organizerCollectionDetails?collectionId=${collectionId}`,
  });
const collectionsTab = (phone: Phone) => phone.screen.getByRole('tab', { name: 'Collections' });
const heading = (phone: Phone, name: string) => phone.screen.getByRole('heading', { name, exact: true });

test('collections are listed page by page, also after a failure', async ({ phone }) => {
  await phone.start({ user: 'maya', clock: true });
  await openProfile(phone, harbour);
  await collectionsTab(phone).click();
  await expect(phone.button('Show more')).toBeEnabled();
  const collections = phone.screen.getByRole('button', { name: /upcoming event/ });
  // One page holds five collections. The ten at the end are two pages, so the failed attempt may
  // neither skip a page nor add one twice.
  await expect(collections).toHaveCount(5);

  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 500 }), COLLECTIONS);
  await phone.press('Show more');
  await phone.see('Something happened while loading more collections. Please try again later.');
  await phone.control(simulator => simulator.mend());
  await phone.press('Show more');
  await expect(collections).toHaveCount(10);
});

test('an organizer without collections has no tab for them', async ({ phone }) => {
  await phone.start();
  await openProfile(phone, newcomer);
  await phone.see('Upcoming events');
  // A list of texts checks number and order as well, so a third tab would fail here.
  await expect(phone.screen.getByRole('tab')).toHaveText(['Events', 'About']);
});

test('a collection leads to its events, its past events, and back', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  await openProfile(phone, harbour);
  await collectionsTab(phone).click();
  await phone.screen.getByRole('button', { name: /Last Season/ }).click();
  await expect(heading(phone, 'Last Season')).toBeVisible();
  for (const text of [
    `By ${harbour.name}`,
    'Thank you for coming.',
    'There are no events in Last Season yet',
  ])
    await phone.see(text);

  // One locator serves for both the arrival on the past events and the return from them.
  const pastEvents = phone.screen.getByTestId('past-events');
  await phone.press('View all');
  await expect(pastEvents.getByRole('heading', { name: 'Past events' })).toBeVisible();
  await phone.press('Go back');
  await expect(pastEvents).toBeHidden();
  await phone.press('Go back');
  // Going back has to restore the tab that was left, not the profile's first one.
  await expect(collectionsTab(phone)).toHaveAttribute('aria-selected', 'true');
});

test('an event is opened and saved from a collection that the host opened', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  // The id is the organizer's with two zeros appended, so an organizer 12 would give "1200".
  await openCollection(phone, `${harbour.id}00`);
  await expect(heading(phone, 'Events in this collection')).toBeVisible();
  // Counted beforehand, because the user may already have saved events. Only the difference of one
  // matters.
  const savedBefore = await phone.control(({ host }) => host.state.bookmarks.length);
  await phone.button('Add to favorites').first().click();
  await expect(phone.button('Remove from favorites').first()).toBeVisible();
  expect(await phone.control(({ host }) => host.state.bookmarks.length)).toBe(savedBefore + 1);

  await phone.screen.getByText('Noche de Salsa in Greenpoint').first().click();
  // The event's address carries a code for where it was opened, and that code differs between the
  // platforms.
  await phone.see(phone.platform === 'ios' ? 'aff=qvesescollectionpage' : 'aff=qveseacollection');
  await phone.press('Close');

  // With the keyboard, because the list moves until the rows that have come into view are measured.
  await phone.button('View all').press('Enter');
  await expect(phone.screen.getByTestId('past-events')).toBeVisible();
  // The first step back leads from the past events to the collection, the second out of it to the
  // tab bar, without passing the profile.
  await phone.goBack();
  await expect(heading(phone, 'All Our Events')).toBeVisible();
  await phone.goBack();
  await expect(phone.tabBar).toBeVisible();
});

test('an unknown collection ends in an error, and from there on the profile', async ({ phone }) => {
  await phone.start();
  await openCollection(phone, '1');
  await phone.see('Something went wrong');
  // Trying again leads to the profile's events here, rather than to the same collection once more.
  await phone.press('Try Again');
  await expect(heading(phone, 'Upcoming events')).toBeVisible();
});
