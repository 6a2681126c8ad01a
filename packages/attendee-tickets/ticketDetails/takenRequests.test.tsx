/*
 * Walks through the tickets app from the list into an order, asks for a cancellation or a refund,
 * and checks what list and ticket show while the platform's data says something else or cannot be
 * had. The simulated backend holds one order, which a request does not change where `post` is
 * overridden. Faults and overrides are set after the ticket has opened, since the first load has
 * to succeed.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { storage } from 'attendee-common';
import { leaveApp, pass, returnToApp, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildCosts, buildOrder, eventTimes, people, refundsUntil } from 'simulator/services';
import { TicketsRoot } from '../TicketsRoot';
import { chooseOfflineAccess } from '../testing';

const { noor, jonas } = people;
const CARD = /A party for Noor/;
const [LIST, ORDER] = ['GET /users/me/orders', 'GET /orders'];
const LONGEST_LOAD = 20_000;

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(signOut);

/**
 * The price decides which way out the ticket offers: the tests press `Cancel order` at 0 and
 * `Request refund` at 2500.
 */
async function openTicketFromList(price: number) {
  await signIn(noor);
  const event = {
    ...eventTimes({ zone: 'UTC', day: 9, at: '12:00', hours: 2 }),
    name: { text: 'A party for Noor' },
    refund_policy: refundsUntil('1'),
  };
  backend.orders.add(noor.id, buildOrder({ id: '5', event, costs: buildCosts(price) }));
  render(<TicketsRoot identifier="tickets" initialRoute="/MyTickets" />);
  await pass(500);
  await press(CARD);
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}

/**
 * Stops short of submitting, so that a test can first decide how the platform will answer.
 */
async function fillInRefundForm() {
  await press('Request refund');
  fireEvent.press(screen.getByText('Select one'));
  await pass(1000);
  fireEvent.press(within(screen.getByLabelText('Reason')).getByText('COVID-19'));
  fireEvent.changeText(screen.getByLabelText('Message'), 'I am ill.');
}

/** Asks for a refund, which the platform answers once the returned function is called. */
async function submitRefundForm(response = {}) {
  await openTicketFromList(2500);
  await fillInRefundForm();
  let confirm = () => {};
  host.override(
    'HTTPClientBridge',
    'post',
    () => new Promise(resolve => (confirm = () => resolve(response))),
  );
  await press('Submit refund request');
  // Wrapped, so that `confirm` is read when the test calls it and not when the form is submitted;
  // the variable holds an empty function until `post` runs.
  return () => confirm();
}

/** The platform takes what it is asked for, but goes on giving the order as it was. */
const takeRequests = () => host.override('HTTPClientBridge', 'post', async () => ({}));

/**
 * Gives null for a missing button, where `press` would throw.
 */
const button = (name: string | RegExp) => screen.queryByRole('button', { name });

async function savedTexts() {
  const entries = await storage.multiGet(await storage.getAllKeys());
  return entries.map(([, text]) => text).join();
}

describe.each([true, false])('with offline access: %s', offlineAccess => {
  beforeEach(() => chooseOfflineAccess(offlineAccess));

  // In the first row nothing fails: the order arrives, but without the request. The other two rows
  // make both list and order unavailable.
  describe.each([
    ['lags behind', () => {}],
    ['cannot be fetched', () => [LIST, ORDER].map(endpoint => backend.faults.set(endpoint, 'network'))],
    ['does not come', () => [LIST, ORDER].map(endpoint => backend.faults.set(endpoint, 'hang'))],
  ])('when the order then %s', (_state, setFaults) => {
    it('lists and opens a cancelled order as cancelled', async () => {
      await openTicketFromList(0);
      await press('Cancel order');
      takeRequests();
      setFaults();
      await press('Confirm cancellation');
      await press('Go back');
      await pass(LONGEST_LOAD);
      // The card still has to be there: the matcher fails on null as well.
      expect(button(CARD)).not.toHaveAccessibleName(/1 ticket/);
      await press(CARD);
      expect(screen.getByText('Cancellation complete ')).toBeOnTheScreen();
      expect(button('Cancel order')).toBeNull();
      // Storage is expected to go on holding `"cancelled":false` while the screen says cancelled.
      expect(await savedTexts()).toContain('"cancelled":false');
    });

    it('offers no second refund', async () => {
      await openTicketFromList(2500);
      await fillInRefundForm();
      takeRequests();
      setFaults();
      await press('Submit refund request');
      await pass(LONGEST_LOAD);
      expect(screen.getByText('Refund requested')).toBeOnTheScreen();
      expect(button('Request refund')).toBeNull();
      expect(await savedTexts()).not.toContain('"pending"');
    });
  });
});

// Counterpart of the tests above: a request that the platform did not take must leave the order as
// it was, whether it was refused or never got through.
it.each([{ statusCode: 400 }, 'network'] as const)(
  'goes on listing and opening an order whose cancellation has failed (%j)',
  async fault => {
    await openTicketFromList(0);
    await press('Cancel order');
    backend.faults.set('POST /orders', fault);
    await press('Confirm cancellation');
    await press('Go back');
    expect(button(CARD)).toHaveAccessibleName(/1 ticket/);
    await press(CARD);
    expect(button('Cancel order')).toBeOnTheScreen();
  },
);

// The refusal arrives as a resolved response with a `status_code`, not as a rejected promise.
it.each([
  ['was sent', {}, false],
  ['was refused', { status_code: 400 }, true],
])(
  'offers no second refund to a user who has left the form until the request %s',
  async (_, response, isOffered) => {
    const confirm = await submitRefundForm(response);
    await press('Cancel');
    // The request is still unanswered here, so the button has to be gone before anything is
    // confirmed.
    expect(button('Request refund')).toBeNull();
    await act(async () => confirm());
    await pass(500);
    expect(button('Request refund') !== null).toBe(isOffered);
    // Button and notice exclude each other. After a refusal the button is back and the text is
    // null, so both comparisons give true; after a success both give false.
    expect(screen.queryByText('Refund requested') === null).toBe(isOffered);
  },
);

it('shows that a refund was declined, also where the ticket had the request before the form was confirmed', async () => {
  const confirm = await submitRefundForm();
  // Replaces order 5 with a copy that carries the given request, then leaves the app and returns
  // so that the change is picked up.
  const refresh = async (status: string) => {
    const order = backend.orders.find('5');
    backend.orders.add(noor.id, buildOrder({ ...order, refund_requests: [{ status }] }));
    leaveApp();
    await returnToApp(11_000);
    await pass(500);
  };
  await press('Cancel');
  await refresh('pending');
  screen.getByText('Refund requested');
  // The answer comes after the ticket has already shown the request. What the app remembers of it
  // must not hide the later `denied`.
  await act(async () => confirm());
  await refresh('denied');
  screen.getByText('Refund declined');
});

it('lists no order for the next user that the former one has asked to refund', async () => {
  const confirm = await submitRefundForm();
  await signIn(jonas);
  await act(async () => confirm());
  await pass(500);
  // Proves that the list is on screen, so that the missing card means something.
  expect(screen.getByText('Upcoming')).toBeOnTheScreen();
  expect(button(CARD)).toBeNull();
});
