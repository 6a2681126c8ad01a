/*
 * Plays the refund flow from the ticket through attendees, reason and review to the sent request
 * and its later states. `openTicket` starts the app on the same order for nearly all of it; tests
 * of the shorter path for a single ticket first remove an attendee from the simulated backend.
 * What has really been sent is read from that backend with `submissions`, so a request too many
 * shows even when the screen looks right. Changes to the backend come before the start or are
 * followed by a restart where the app has to load them.
 */
import { expect, NERVOUS_TAPS, type Phone, test } from './phone';

/** Two tickets at 8,500 yen, for an event far enough ahead for the organizer's policy. */
const ORDER = '7100000010';
const TICKET = `/tickets/TicketDetails?order_id=${ORDER}`;
const SUBMIT = 'POST /refund-mobile/api/refundrequest/requests';
/**
 * Both are needed for the new flow: with the first one alone, the ticket leads to the legacy form,
 * as a test below shows.
 */
const FLAGS = { enable_refund_requests: true, enable_multi_refund_requests: true };

// Registers the journey once for each value. The title names the value because Playwright refuses
// two tests with the same title in a file.
for (const hasOfflineCache of [false, true]) {
  test(`one of two tickets is refunded, offline cache ${hasOfflineCache ? 'on' : 'off'}`, async ({
    phone,
  }) => {
    await openTicket(phone, { ...FLAGS, enable_offline_ticket_access_v2: hasOfflineCache });
    await phone.press('Request refund');
    await expect(phone.button('Continue')).toBeDisabled();
    await expect(phone.tabBar).toBeHidden();
    await phone.screen.getByRole('checkbox', { name: /Ben Achterberg/ }).click();
    await phone.press('Continue');

    await phone.screen.getByRole('radio', { name: 'Other reason not listed' }).click();
    const details = phone.screen.getByLabel('Additional details (optional)');
    await details.fill('Ben has to work.');
    await phone.control(simulator => simulator.showKeyboard(true));
    // Polled, since the layout may still be moving. If Continue ends at 500, the field has to end
    // above 442. A missing element gives `NaN`, which makes the comparison false and the poll go
    // on.
    await expect
      .poll(async () => (await bottomOf(details)) < (await bottomOf(phone.button('Continue'))) - 58)
      .toBe(true);
    await phone.control(simulator => simulator.showKeyboard(false));
    await phone.press('Continue');

    // One of the two tickets is chosen, so the total is 8,500 and not 17,000.
    await expect(phone.screen.getByLabel('Refund total, ¥8,500')).toBeVisible();
    await phone.see('Card ending in 4242');
    await phone.press('Continue');
    await expect(phone.button('Refund requested')).toBeInViewport();
    await expect(phone.button('Request refund')).toHaveCount(0);
    // An array must match in length as well, so this also proves that a single request was sent.
    // Fields not named here are ignored.
    expect(await submissions(phone)).toMatchObject([
      {
        reason: 'other_reason_not_listed',
        message: 'Ben has to work.',
        items: [{ attendeeId: `${ORDER}2` }],
      },
    ]);

    // The reload drops what the app held in memory, so the reason and the message have to be
    // loaded again.
    await phone.restart({ path: TICKET });
    await phone.press('Refund requested');
    await phone.see('Other reason not listed');
    await phone.see('Ben has to work.');
  });
}

test('a single ticket starts at the reason, and a refusal can be retried', async ({ phone }) => {
  // Done before the start, so the app never loads the second attendee. `void` keeps the removed
  // attendee from being returned to the test, and the order's number is an argument because the
  // callback runs in the page.
  await phone.control(({ backend }, id) => void backend.orders.find(id)?.attendees?.pop(), ORDER);
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.screen.getByRole('radio', { name: 'Duplicate order' }).click();
  await phone.press('Continue');
  await expect(phone.screen.getByLabel('Refund total, ¥8,500')).toBeVisible();

  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 400 }), SUBMIT);
  await phone.press('Continue');
  await expect(phone.screen.getByRole('alert')).toContainText("Your refund hasn't been requested");
  // Set before Retry is pressed, so the second click of the double click comes while the first
  // request is still open.
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, 'hang'), SUBMIT);
  await phone.button('Retry').dblclick();
  await expect(phone.screen.getByRole('progressbar')).toBeVisible();
  await phone.control(simulator => simulator.mend());

  await expect(phone.button('Refund requested')).toBeInViewport();
  // The refused request counts too: one entry is the refusal, the other the retry, and the double
  // click has added none.
  expect(await submissions(phone)).toMatchObject([{ message: 'No message' }, { message: 'No message' }]);
});

test('nobody can send a request without having seen that it is final', async ({ phone }) => {
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.press('Select all');
  await phone.press('Continue');
  await phone.screen.getByRole('radio', { name: 'Duplicate order' }).click();
  await phone.press('Continue');
  await phone.see('Refund summary');

  for (const [width, height, fontScale] of [
    [390, 780, 1],
    [320, 568, 1],
    [320, 568, 2],
  ] as const) {
    await phone.page.setViewportSize({ width, height });
    await phone.control((simulator, scale) => simulator.setFontScale(scale), fontScale);
    // Only the button is scrolled to. The notice gets no scrolling of its own, so it passes only
    // if it fits on the screen together with the button.
    await phone.button('Continue').scrollIntoViewIfNeeded();
    await expect(phone.button('Continue')).toBeInViewport({ ratio: 1 });
    await expect(phone.screen.getByText(/cannot be canceled/)).toBeInViewport({ ratio: 1 });
  }
});

test('at large type on a small phone, the beginning of the details stays above the keyboard', async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.press('Select all');
  await phone.press('Continue');
  await phone.screen.getByRole('radio', { name: 'Other reason not listed' }).click();
  await phone.control(simulator => simulator.showKeyboard(true));

  const keyboard = await phone.page.locator('.keyboard').boundingBox();
  // With a keyboard that begins at 352, the button has to end at exactly 344.
  await expect.poll(() => bottomOf(phone.button('Continue'))).toBe((keyboard?.y ?? 0) - 8);
  const isFirstLineInSight = () =>
    phone.screen.getByLabel('Additional details (optional)').evaluate(field => {
      // `elementFromPoint` returns the topmost element, or null outside the viewport. So the field
      // counts as in sight only if nothing covers it 1 and 48 pixels below its upper edge.
      const { left, top } = field.getBoundingClientRect();
      return [1, 48].every(y => document.elementFromPoint(left + 20, top + y) === field);
    });
  await expect.poll(isFirstLineInSight).toBe(true);
});

test("fast taps on the reason don't answer the review, too", async ({ phone }) => {
  await phone.control(({ backend }, id) => void backend.orders.find(id)?.attendees?.pop(), ORDER);
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.screen.getByRole('radio', { name: 'Duplicate order' }).click();
  for (const taps of NERVOUS_TAPS) {
    // The first tap opens the review and the others land on the same point of it. Going back
    // afterwards readies the reason for the next pattern.
    await phone.tapFast('Continue', taps);
    await phone.see('Refund summary');
    await phone.press('Go back');
  }
  expect(await submissions(phone)).toEqual([]);
});

test('a screen that was opened by mistake can be left at once', async ({ phone }) => {
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.press('Select all');
  // Measured on this screen and used on the next, whose back button is expected in the same place.
  const back = await phone.button('Go back').boundingBox();
  await phone.press('Continue');
  const isReasonShown = () => phone.screen.getByText('Choose reason for refund').isVisible();
  // Polled every 20 ms, to click while the new screen has only just appeared.
  await expect.poll(isReasonShown, { intervals: [20] }).toBe(true);
  // Not with a locator, which would wait.
  await phone.page.mouse.click((back?.x ?? 0) + 10, (back?.y ?? 0) + 10);
  await expect.poll(isReasonShown).toBe(false);
  // Continue is disabled without a selection, so this press also shows that the selection was
  // kept.
  await phone.press('Continue');
});

test('a request that is accepted after the user has left the flow shows on the ticket', async ({ phone }) => {
  await phone.control(({ backend }, id) => void backend.orders.find(id)?.attendees?.pop(), ORDER);
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.screen.getByRole('radio', { name: 'Duplicate order' }).click();
  await phone.press('Continue');
  await phone.see('Refund summary');
  // Keeps the request open while the user goes back twice, from the review to the reason and on to
  // the ticket.
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, 'hang'), SUBMIT);
  await phone.press('Continue');
  await phone.press('Go back');
  await phone.see('Choose reason for refund');
  await phone.press('Go back');

  await phone.see('Refund policy');
  // The request is still unanswered here, yet the ticket must already offer no second one.
  await expect(phone.button('Request refund')).toHaveCount(0);
  await phone.control(simulator => simulator.mend());
  await expect(phone.button('Refund requested')).toBeInViewport();
});

test('the details show what the organizer has decided meanwhile', async ({ phone }) => {
  const pending = '7100000008';
  const path = `/tickets/TicketDetails?order_id=${pending}`;
  await phone.start({ tab: 'Tickets', user: 'maya', path });
  await phone.press('Refund requested');
  await phone.see('No longer able to attend');
  await phone.see('The date no longer suits me.');
  await phone.press('Go back');

  // Decided in the backend alone. The app learns of it when the restart loads the order again.
  await phone.control(({ backend }, id) => backend.refunds.decide(id, 'denied'), pending);
  await phone.restart({ path });
  await phone.press('Refund declined');
  await phone.see('Refund request number');
  await expect(phone.button('Refund declined')).toBeDisabled();

  await phone.control(({ backend }, id) => backend.refunds.decide(id, 'completed'), pending);
  await phone.restart({ path });
  // Fixes the form of the date but not its value. The anchors demand that the sentence is the
  // whole text.
  await phone.see(/^Your refund should appear on Card ending in 4242 by \w{3}, \w{3} \d+, \d{4}$/);
  await phone.press('Refund approved');
  await phone.see('Refund request number');
});

test('the smallest phone confirms a request that has just been sent', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(({ backend }, id) => void backend.orders.find(id)?.attendees?.pop(), ORDER);
  await openTicket(phone);
  await phone.press('Request refund');
  await phone.screen.getByRole('radio', { name: 'Duplicate order' }).click();
  await phone.press('Continue');
  // The first press leaves the reason, this one sends. It can follow directly because the `page`
  // fixture makes locators wait until a new screen takes presses.
  await phone.press('Continue');
  await expect(phone.screen.getByText('email you when the organizer responds')).toBeInViewport();
});

test('an order that is not eligible goes to the legacy form', async ({ phone }) => {
  await openTicket(phone, { enable_refund_requests: true });
  await phone.press('Request refund');
  await expect(phone.button('Submit refund request')).toBeVisible();
});

test('a bad link shows an error with a way out', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', user: 'maya', path: '/refunds/ReviewRefund?order=1' });
  await phone.see(/^Oops!/);
  // The app was started on this link, so no screen lies behind it, and going back has to lead to
  // the list of tickets.
  await phone.press('Go back');
  await expect(phone.screen.getByRole('tab', { name: 'Upcoming events' })).toBeVisible();
});

test('a link that names an inner screen starts at the first one', async ({ phone }) => {
  // The title in the link differs from the event's name expected below, so the screen has to take
  // the name from the order.
  const query = `order=${ORDER}&event_title=Jazz&event_image=&event_date=May&event_order=1&payment_name=M&payment_email=m&policy=p&display_summary=1`;
  await phone.start({ tab: 'Tickets', user: 'maya', path: `/refunds/ReviewRefund?${query}` });
  await phone.see('Unselect all (0)');
  await phone.see('Lantern Alley Food Walk');
  await expect(phone.button('Continue')).toBeDisabled();
});

/**
 * Used above its definition, which works because test bodies run after the whole module has been
 * evaluated. Flags that are passed replace the default ones and aren't merged with them.
 */
const openTicket = (phone: Phone, flags: Record<string, boolean> = FLAGS) =>
  phone.start({ tab: 'Tickets', user: 'maya', flags, path: TICKET });

const submissions = (phone: Phone) =>
  phone.control(({ backend }, endpoint) => backend.requestsTo(endpoint).map(({ data }) => data), SUBMIT);

async function bottomOf(element: Phone['screen']) {
  const box = await element.boundingBox();
  // `NaN` is neither smaller than nor equal to a number, so a missing element can't satisfy a
  // check by chance.
  return box ? box.y + box.height : Number.NaN;
}
