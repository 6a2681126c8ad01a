/*
 * Runs the order screen against a simulated backend and host, from the route's order id to the
 * text on the screen. Orders are stored under the account that beforeEach signs in, and have to be
 * there before the screen opens. The cases cover which tickets are listed, another try after a
 * server error, and a guest's way through the sign-in.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildOrder, people } from 'simulator/services';
import { chooseOfflineAccess, TicketsScreen } from '../testing';
import { OrderDetails } from './OrderDetails';

/**
 * Handed to pass after a failing load, so that the error screen is up before its button is looked
 * for.
 */
const RETRIES = 8000;

async function open(order_id: string) {
  render(<OrderDetails route={{ key: '1', name: 'OrderDetails', params: { order_id } }} />, {
    wrapper: TicketsScreen,
  });
  await pass();
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  chooseOfflineAccess(true);
  await signIn(people.maya);
});

it('counts the tickets that are known not to be refunded, cancelled or not', async () => {
  // Months count from zero, so 2 is March. Noon in local time keeps the day at the 9th when it is
  // formatted in the same zone.
  const created = new Date(2026, 2, 9, 12).toISOString();
  const attendees = [
    {},
    { refunded: true },
    { refunded: undefined },
    { ticket_class_id: '81000102', cancelled: true },
  ];
  // Of the four tickets the refunded one and the one with an unknown state drop out. The cancelled
  // one stays and moves up from fourth place to "ticket 2".
  backend.orders.add(people.maya.id, buildOrder({ id: '71', created, attendees }));
  await open('71');
  expect(screen.getAllByText(/ · ticket /).map(line => line.props.children)).toEqual([
    '€42.12 · ticket 1',
    '€69.12 · ticket 2',
  ]);
  expect(screen.getByText('Mar 9, 2026')).toBeOnTheScreen();
});

it('loads the order again on demand after a failure', async () => {
  backend.orders.add(people.maya.id, buildOrder({ id: '72' }));
  backend.faults.set('GET /orders/:id', { status: 500 });
  await open('72');
  await pass(RETRIES);
  // The fault has to go before the press, or the new try would fail as well.
  backend.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass();
  expect(screen.getByText('72')).toBeOnTheScreen();

  const reported = host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => action);
  // The feature comes from ErrorScreen, the screen name and the outcome from OrderPage. This
  // matcher treats an undefined property like an absent one, so the last two lines hold in both
  // cases.
  expect(reported).toContainEqual({
    feature: 'MyTickets',
    label: 'errorScreenRetryClicked',
    attributes: {
      feature: 'Tickets',
      screen: 'OrderDetails',
      orderId: '72',
      flow: 'v2',
      isConnected: true,
      storageResult: undefined,
      networkResult: undefined,
    },
  });
});

it('leads a guest to the sign-in, and then shows the order', async () => {
  backend.orders.add(people.maya.id, buildOrder({ id: '73' }));
  await signOut();
  await open('73');
  // For a guest the same button opens the sign-in instead of loading the order again.
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass();
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([['/signin']]);
  // Signing in is enough to bring up the order: the button is not pressed a second time.
  await signIn(people.maya);
  expect(screen.getByText('73')).toBeOnTheScreen();
});
