/*
 * Checks which tickets appear when the host app does not say who the user is, or says so late.
 * Every test starts with order 1 saved for one user and a profile request that never settles, so
 * the user's identity has to be presumed from the cache. The tests then vary the network, the
 * cache's contents and the host's answers, and `open` reports what the list and the ticket show.
 */
import 'simulator/host';
import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import { useAuth } from 'attendee-common';
import { pass, setConnected, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { chooseOfflineAccess, TicketsScreen } from '../../testing';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { mapOrderResponseToClientData } from '../orders/mapOrderResponseToClientData';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

// The account is looked up as the app loads, so the host has to be silent before that. It stays so until the last tests.
jest.mock('simulator/host', () => {
  // `requireActual` gets the real simulator; a plain import of this path would lead back to the
  // mock. The override is set before the module is handed out, so whoever imports it first already
  // meets the silent host.
  const simulator = jest.requireActual<typeof import('simulator/host')>('simulator/host');
  simulator.host.override('AuthenticationBridge', 'isAuthenticated', () => new Promise(() => {}));
  return simulator;
});

const { noor, jonas } = people;
const never = () => new Promise(() => {});
const order = (id: string) =>
  buildOrder({ id, event: eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 }) });

jest.spyOn(console, 'log').mockImplementation();

beforeEach(async () => {
  host.state.user = noor;
  host.override('UserProfileBridge', 'getUser', never);
  chooseOfflineAccess(true);
  // Stores the switch's last known value as on, next to the order saved below, so both are on the
  // phone before anything renders.
  await createAsyncStorage('attendee').setItem('@ff/offline_ticket_access_v2/lastKnown', '1');
  await new AsyncTicketStorage().saveOrder(noor.id, mapOrderResponseToClientData(order('1')));
});

async function open() {
  const { result, unmount } = renderHook(
    () => ({ list: useOrders({ isPulling: false }), details: useOrderDetails({ order: '1' }) }),
    { wrapper: TicketsScreen },
  );
  for (let second = 0; second < 4; second++) await pass(1000);
  const { list, details } = result.current;
  unmount();
  return { listed: list.orders.map(({ id }) => id), opened: details.orderDetail?.id };
}

it('waits for a host that is slow to tell whether anybody is signed in', async () => {
  // `setTimeout` hands its third argument to `resolve`, so the answer is true after 3000 ms. At
  // 2000 ms the hook is still loading; at 4000 ms the user is logged in.
  const late = () => new Promise(resolve => setTimeout(resolve, 3000, true));
  host.override('AuthenticationBridge', 'isAuthenticated', late);
  const { result, unmount } = renderHook(useAuth, { wrapper: TicketsScreen });
  await pass(2000);
  expect(result.current.loading).toBe(true);
  await pass(2000);
  expect(result.current).toMatchObject({ loading: false, loggedIn: true });
  unmount();
});

it.each([
  ['hangs', never],
  ['fails', () => Promise.reject(new Error('no profile'))],
])('opens the offline cache without a network while the profile request %s', async (_how, getUser) => {
  host.override('UserProfileBridge', 'getUser', getUser);
  await setConnected(false);
  expect(await open()).toEqual({ listed: ['1'], opened: '1' });
});

// With orders of two users saved and no profile from the host, the cache does not tell whose phone
// this is. Neither order may appear, not even the one of the user who is signed in.
it('shows nothing of a cache that holds two users', async () => {
  await new AsyncTicketStorage().saveOrder(jonas.id, mapOrderResponseToClientData(order('2')));
  await setConnected(false);
  expect(await open()).toEqual({ listed: [], opened: undefined });
});

it('fetches the list and prunes the cache, but adds nothing under a user who is only presumed', async () => {
  await setConnected(true);
  backend.orders.add(noor.id, order('2'));
  expect((await open()).listed).toEqual(['2']);
  // Order 1 is gone because the platform's list lacks it. Order 2 was listed but not saved, since
  // nobody has confirmed the user's id.
  expect(await new AsyncTicketStorage().getAllOrders(noor.id)).toEqual([]);
});

it('hides the cache from somebody who signs in later', async () => {
  await signOut();
  // Saved after the sign-out, so clearing storage at sign-out cannot be what hides the order.
  await new AsyncTicketStorage().saveOrder(noor.id, mapOrderResponseToClientData(order('1')));
  await signIn(jonas);
  await setConnected(false);
  expect(await open()).toEqual({ listed: [], opened: undefined });
});

it('opens the offline cache while the host is waiting for a token', async () => {
  // Here the host does name the user again, and the token alone never arrives. Reading saved
  // tickets must not wait for it.
  host.restore('UserProfileBridge', 'getUser');
  await signOut();
  await signIn(noor);
  await new AsyncTicketStorage().saveOrder(noor.id, mapOrderResponseToClientData(order('1')));
  host.override('AuthenticationBridge', 'getAuthenticationToken', never);
  await setConnected(false);
  expect(await open()).toEqual({ listed: ['1'], opened: '1' });
});
