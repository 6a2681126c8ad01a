/*
 * Runs the whole tickets screen against a simulated host and backend, to check how the lookup of
 * refundable tickets behaves over time. Each test opens the same order of three tickets, then
 * changes prices, faults or flags before it presses on. The moment a fault is set matters: before
 * open() it hits the first lookup, afterwards only the later ones. Timers are advanced by hand, so
 * waits are exact.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass, setConnected, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildCosts, buildOrder, people, refundsUntil } from 'simulator/services';
import { TicketsRoot } from '../../TicketsRoot';
import { chooseOfflineAccess } from '../../testing';

const STATUS = 'GET /refund-mobile/api/refundrequest/orders';
const FLOW = 'Select items for refund';

const id = '5';
const attendees = () => backend.orders.find(id)?.attendees ?? [];

/**
 * Changes the backend only. The new price of €99.00 appears on the screen once the service has
 * been asked again.
 */
const raisePrices = () => {
  for (const attendee of attendees()) attendee.costs = buildCosts(9900, 'EUR');
};

beforeEach(async () => {
  chooseOfflineAccess(true);
  Object.assign(host.state.featureFlags, {
    enable_refund_requests: true,
    enable_multi_refund_requests: true,
  });
  await signIn(people.maya);
  const event = { refund_policy: refundsUntil('1') };
  backend.orders.add(people.maya.id, buildOrder({ id, attendees: [{}, {}, {}], event }));
});

/** The screens keep their orders for the app's run. */
afterEach(signOut);

async function open() {
  render(<TicketsRoot identifier="tickets" initialRoute={`/TicketDetails?order_id=${id}`} />);
  await pass(500);
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}

/** The order can't be fetched afterwards. */
async function requestRefundUnseen() {
  await open();
  await press('Request refund');
  fireEvent.press(screen.getByText('Select all'));
  await press('Continue');
  fireEvent.press(screen.getByText('Duplicate order'));
  await press('Continue');
  // Set before the last step, which sends the request, so the order that the app holds goes on
  // lacking it.
  backend.faults.set('GET /orders', 'network');
  await press('Continue');
}

it('offers the tickets and prices of now, however long the ticket has been open', async () => {
  await open();
  raisePrices();
  // With one of three tickets refunded, two prices of €99.00 remain. The response from opening the
  // ticket would have shown three at the old price.
  Object.assign(attendees()[0] ?? {}, { refunded: true });
  await press('Request refund');
  screen.getByText(FLOW);
  expect(screen.getAllByText('€99.00')).toHaveLength(2);
});

it('reads what can be refunded again with the order, and keeps it when the service fails', async () => {
  host.state.featureFlags.enable_order_changes = true;
  await open();
  await press('Change Ticket');
  raisePrices();
  // Coming back brings a changed order, which makes the section ask the service again. The new
  // prices must come from that lookup, since the one at the press fails.
  await press('Go back');
  backend.faults.set(STATUS, { status: 503 });
  await press('Request refund');
  screen.getByText(FLOW);
  expect(screen.getAllByText('€99.00')).toHaveLength(3);
});

it('goes on with what it knows where the service is slow', async () => {
  await open();
  backend.faults.set(STATUS, 'hang');
  await press('Request refund');
  // Half a second is within the time limit for a repeated lookup. After it, the former response is
  // used.
  expect(screen.queryByText(FLOW)).toBeNull();
  await pass(2000);
  screen.getByText(FLOW);
});

it('shows the refund policy, and opens our own form, without a response of the service', async () => {
  backend.faults.set(STATUS, 'hang');
  await open();
  expect(screen.queryByText('Refund policy')).toBeNull();
  // Nothing is known yet, so the section waits until the lookup has ended. The press then has no
  // former response to fall back on and waits for a full lookup too.
  await pass(15_000);
  await press('Request refund');
  await pass(15_000);
  screen.getByText('Submit refund request');
});

it('keeps the choice of the tickets when the host no longer tells its feature flags', async () => {
  await open();
  host.override('FeatureFlagBridge', 'getFeatureFlag', () => new Promise(() => {}));
  await press('Request refund');
  await pass(3000);
  // The second press matters as well: a flag that never answers must neither block the button nor
  // turn the user to our own form.
  await press('Go back');
  await press('Request refund');
  await pass(3000);
  screen.getByText(FLOW);
});

it('leads to the choice of the tickets although the service was out of reach at first', async () => {
  backend.faults.set(STATUS, 'network');
  await open();
  backend.faults.set(STATUS, 'hang');
  await press('Request refund');
  // Without a former response the short limit doesn't apply, so the button stays busy until the
  // service answers.
  expect(screen.getByLabelText('Request refund')).toBeBusy();
  backend.faults.clear();
  await pass(500);
  screen.getByText(FLOW);
});

it('opens nothing once the user has gone on without waiting', async () => {
  await open();
  backend.faults.set(STATUS, 'hang');
  await press('Request refund');
  // The screen is checked after the wait, so a late answer must not navigate away from where the
  // user is now.
  await press('Order details');
  backend.faults.clear();
  await pass(500);
  expect(screen.queryByText(FLOW)).toBeNull();
});

it('shows a request that the service has taken, and offers no second, while the order cannot be fetched', async () => {
  host.state.featureFlags.enable_order_changes = true;
  await requestRefundUnseen();
  screen.getByText('Refund policy');
  for (const name of ['Request refund', 'Change Ticket'])
    expect(screen.queryByRole('button', { name })).toBeNull();
  // The details of the request have to open without the service, from what the app itself
  // remembers.
  backend.faults.set(STATUS, 'hang');
  await press('Refund requested');
  screen.getByText('Duplicate order');
});

it('reads what can be refunded only once after a request that the order lacks', async () => {
  await requestRefundUnseen();
  // Counted after the request was sent, so that a lookup caused by the lost connection would stand
  // out.
  const { length } = backend.requestsTo(STATUS);
  await setConnected(false);
  expect(backend.requestsTo(STATUS)).toHaveLength(length);
});
