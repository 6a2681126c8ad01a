/*
 * Covers the screens reached from a ticket: the refund form, the order details and the ticket
 * information. Most steps begin in openTicket, which starts the phone on the Tickets tab and
 * follows a link to one order. Failures are switched on in the simulator just before the step they
 * should hit and taken back with mend, so the same step can then be seen to succeed.
 */
import { expect, type Phone, test } from './phone';

const THREE_TICKETS = '7100000001';
/** Its event is far enough ahead for the organizer's policy. */
const REFUNDABLE = '7100000010';

test('a refund is asked for, and the user hears of a refusal', async ({ phone }) => {
  await openTicket(phone, REFUNDABLE);
  await phone.press('Request refund');
  await phone.press('Submit refund request');
  await phone.see('Please add a reason!');
  await phone.see('Please add a message!');
  await fillIn(phone);
  await expect(phone.screen.getByText(/^Please add/)).toHaveCount(0);

  // The form is complete by now, so the refusal comes from the backend and not from the checks in
  // the form.
  await phone.control(simulator => simulator.fail('POST /refund_requests', { statusCode: 400 }));
  await phone.press('Submit refund request');
  await expect(phone.screen.getByText('There was an error sending your refund request.')).toBeInViewport();

  await phone.control(simulator => simulator.mend());
  await phone.press('Request refund');
  // The form is filled in from the beginning, as the second attempt opens it anew.
  await fillIn(phone);
  await phone.press('Submit refund request');
  await expect(phone.screen.getByText('Refund requested')).toBeInViewport();
  await expect(phone.screen.getByText(/^There was an error/)).toHaveCount(0);
  // Exactly one request may be stored, so the refused attempt must have left none. Other fields of
  // the request are free to vary.
  expect(
    await phone.control(({ backend }, order) => backend.orders.find(order)?.refund_requests, REFUNDABLE),
  ).toEqual([expect.objectContaining({ reason: 'covid_19', message: 'I am ill.' })]);

  // One ticket lies in the stack, however often the form was opened.
  await phone.press('Go back');
  await expect(phone.screen.getByRole('tab', { name: 'Upcoming events' })).toBeVisible();
});

test('the whole refund form is within reach above the keyboard, also at large type on a small phone', async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await openTicket(phone, REFUNDABLE);
  await phone.press('Request refund');
  await phone.screen.getByLabel('Message').focus();
  await phone.control(simulator => simulator.showKeyboard(true));
  const submit = phone.button('Submit refund request');
  const keyboard = phone.page.locator('.keyboard');
  // Each attempt scrolls first, with the pointer near the top and so away from the keyboard, and
  // then measures. A button at 250 with a height of 40 ends at 290 and passes if the keyboard
  // begins at 300. A box is null when its element isn't visible, which counts as not yet reached.
  const isAboveKeyboard = async () => {
    await phone.page.mouse.move(160, 100);
    await phone.page.mouse.wheel(0, 500);
    const [end, cover] = [await submit.boundingBox(), await keyboard.boundingBox()];
    return end !== null && cover !== null && end.y >= 0 && end.y + end.height <= cover.y;
  };
  await expect.poll(isAboveKeyboard).toBe(true);
});

// Each entry yields two tests, one for loading again and one for opening from the ticket. The fact
// is text from the order itself, so it proves more than the title does.
for (const { action, route, title, fact } of [
  { action: 'Order details', route: 'OrderDetails', title: 'Order details', fact: /· ticket 3$/ },
  {
    action: 'Ticket information',
    route: 'EditTicketInformation',
    title: 'Ticket Information',
    fact: 'Ticket 3/3',
  },
]) {
  test(`${action} can be loaded again after a failure`, async ({ phone }) => {
    await phone.control(simulator => {
      simulator.fail('GET /orders', { status: 404 });
      // Soon after the start the upcoming orders come, too.
      simulator.fail('GET /users/me/orders', { status: 500 });
    });
    // The link opens the screen directly, without a ticket that could already have brought the
    // order along.
    await phone.start({ user: 'maya', path: `/tickets/${route}?order_id=${THREE_TICKETS}`, clock: true });
    // Only after the order was asked for four times.
    await phone.passTimeUntil(phone.button('Try again'));

    await phone.control(simulator => simulator.mend());
    await phone.press('Try again');
    await expect(phone.screen.getByRole('heading', { name: title, exact: true })).toBeVisible();
    await phone.see(fact);
  });

  test(`${action} opens from the ticket, also where the platform refuses it`, async ({ phone }) => {
    await openTicket(phone, THREE_TICKETS);
    await expect(phone.screen.getByText(action)).toBeVisible();
    // The order fails only after the ticket is on the screen, so the data loaded with the ticket
    // has to be enough.
    await phone.control(simulator => simulator.fail('GET /orders', { status: 404 }));
    await phone.press(action);
    await phone.see(fact);
    await phone.press('Go back');
    await expect(phone.screen.getByText(action)).toBeVisible();
  });
}

async function openTicket(phone: Phone, order: string) {
  await phone.start({ tab: 'Tickets', user: 'maya', clock: true });
  await phone.control((simulator, id) => simulator.open(`/tickets/TicketDetails?order_id=${id}`), order);
}

/**
 * Finds the reason by its placeholder, so it expects a form in which none is chosen yet.
 */
async function fillIn(phone: Phone) {
  await phone.screen.getByText('Select one').click();
  await phone.screen.getByRole('radio', { name: 'COVID-19' }).click();
  await phone.screen.getByLabel('Message').fill('I am ill.');
}
