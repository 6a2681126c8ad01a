/*
 * Breaks the simulated services in several ways, then checks what the app shows meanwhile and that
 * it recovers once they are mended. The tests share one user, with a saved event and a ticket
 * order. Two helpers at the end change the simulator: one writes the bookmark, the other makes
 * requests fail. Both have to run before the start or restart whose screens are checked.
 */
import { type Fault, people } from '../simulator/services';
import { expect, type Phone, test } from './phone';

const SAVED = { id: '982000000001', name: 'Rooftop Jazz Session in Williamsburg' };
const ORDER = '7100000001';
const TICKET = { path: `/tickets/TicketDetails?order_id=${ORDER}`, event: 'Harbour Lights Festival' };

const FAILURES: Record<string, Fault> = {
  'without a network': 'network',
  'while every service fails': { status: 500 },
  'while every service answers with an error record': { statusCode: 500 },
};

for (const [when, fault] of Object.entries(FAILURES)) {
  test(`each tab says what is missing ${when}, and recovers`, async ({ phone }) => {
    await saveEvent(phone);
    // Being offline is a state of the whole phone, while the other faults are set per request
    // method.
    if (fault === 'network') await phone.control(simulator => simulator.setOnline(false));
    else await failEverything(phone, fault);
    await phone.start({ user: 'maya', clock: true });
    await phone.passTimeUntil(phone.button('Try again'));
    await phone.tapTab('Tickets');
    await phone.passTimeUntil(phone.button('Try again').first());
    await phone.tapTab('Saved');
    await phone.passTimeUntil(phone.button('Try Again'));
    // Account has no retry to wait for: its preferences show without any service.
    await phone.tapTab('Account');
    await phone.see('Preferences');

    // Both are undone whichever fault was set, so the same steps serve for each entry of the
    // table.
    await phone.control(simulator => {
      simulator.mend();
      simulator.setOnline(true);
    });
    await phone.tapTab('Saved');
    await phone.passTimeUntil(phone.screen.getByText(SAVED.name));
    await phone.tapTab('Account');
    await phone.passTimeUntil(phone.screen.getByText(people.maya.name));
    await phone.tapTab('Tickets');
    await phone.passTimeUntil(phone.screen.getByText(TICKET.event).first());
    await phone.tapTab('Discover');
    await phone.passTimeUntil(phone.button('Add to favorites').first());
  });
}

test('saved tickets open while every service hangs, and the rest comes with the responses', async ({
  phone,
}) => {
  await saveEvent(phone);
  await phone.start({ tab: 'Tickets', path: TICKET.path, user: 'maya', clock: true });
  await phone.see(/Ticket 1 of 3/);
  await phone.tapTab('Tickets');
  // The ticket was shown once while the services still answered. After the restart no response
  // comes, so it has to come from what the app kept.
  await failEverything(phone, 'hang');

  await phone.restart({ path: TICKET.path });
  await phone.passTimeUntil(phone.screen.getByText(/Ticket 1 of 3/).first());
  await phone.tapTab('Saved');
  // A request that hangs has not failed, so a placeholder is expected here and no retry button.
  await expect(phone.screen.getByTestId('event-card-skeleton').first()).toBeVisible();
  await phone.tapTab('Account');
  await phone.see('Preferences');
  await phone.tapTab('Discover');
  await expect(phone.screen.getByTestId('feed-loading-state')).toBeVisible();

  await phone.control(simulator => simulator.mend());
  await phone.passTimeUntil(phone.button('Add to favorites').first());
  await phone.tapTab('Saved');
  await phone.passTimeUntil(phone.screen.getByText(SAVED.name));
  await phone.tapTab('Account');
  await phone.passTimeUntil(phone.screen.getByText(people.maya.name));
});

for (const path of ['/organizer?id=1', '/profile/following', '/tickets']) {
  test(`at large type on a small phone, the failure of ${path} shows whole`, async ({ phone }) => {
    await phone.page.setViewportSize({ width: 320, height: 568 });
    await phone.control(simulator => simulator.setFontScale(2));
    await failEverything(phone, { status: 500 });
    await phone.start({ tab: 'Tickets', user: 'maya', path, clock: true });
    const retry = phone.screen.getByRole('button', { name: /^try again$/i }).first();
    await phone.passTimeUntil(retry);
    await expect(retry).toBeInViewport({ ratio: 1 });
    const picture = phone.screen.getByRole('img', { name: /went wrong/i }).first();
    // Without a box the height is undefined, which fails the matcher too, so a hidden picture
    // cannot pass.
    expect((await picture.boundingBox())?.height).toBeGreaterThanOrEqual(80);
  });
}

/**
 * Replaces the whole account record: bookmarks and followed organizers that the user had before
 * are gone.
 */
const saveEvent = (phone: Phone) =>
  phone.control(
    ({ host }, [user, event]) => {
      host.state.accounts[user] = { bookmarks: [event], followedOrganizers: [] };
    },
    [people.maya.id, SAVED.id] as const,
  );

/**
 * Sets the fault once per method, as in "GET /" and "POST /", counting on the bare slash to cover
 * whatever path the app asks for.
 */
const failEverything = (phone: Phone, fault: Fault) =>
  phone.control((simulator, given) => {
    for (const method of ['GET', 'POST', 'PUT', 'DELETE']) simulator.fail(`${method} /`, given);
  }, fault);
