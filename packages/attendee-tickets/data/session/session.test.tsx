/*
 * Checks what is kept for a user during a session and when it goes: orders gathered from lists,
 * the environment, the choice of the offline flow, and saved tickets. Host answers are overridden
 * to come late, fail or arrive out of order, and the milliseconds given to pass decide which of
 * them has arrived at each expectation. Storage is read back directly where an effect has to
 * outlast the screen.
 */
import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { pause, storage } from 'attendee-common';
import { pass, setConnected, signIn, signOut } from 'attendee-common/testing';
import { Text } from 'react-native';
import { host } from 'simulator/host';
import { buildOrder, people } from 'simulator/services';
import { TicketsModule } from '../../TicketsModule';
import { chooseOfflineAccess, TicketsScreen } from '../../testing';
import { setOrderToStore } from '../legacyOrders/orderCopies';
import { mapOrderResponseToClientData } from '../orders/mapOrderResponseToClientData';
import { useOfflineTicketAccessV2 } from './OfflineTicketAccessFeatureFlagProvider';
import { OrdersProvider, useOrdersContext } from './OrdersProvider';
import { useTicketsConfig } from './TicketsConfigProvider';

const { maya, jonas } = people;

it.each([
  [useOrdersContext, 'useOrdersContext must be used within an OrdersProvider'],
  [useTicketsConfig, 'useTicketsConfig must be used within a TicketsConfigProvider'],
  [
    useOfflineTicketAccessV2,
    'useOfflineTicketAccessV2 must be used within OfflineTicketAccessFeatureFlagProvider',
  ],
])('tells who forgot the provider (%p)', (useAccessor, message) => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(useAccessor as () => unknown)).toThrow(message);
  consoleError.mockRestore();
});

describe('the orders of the lists', () => {
  const order = (id: string, name = 'Maya') => mapOrderResponseToClientData(buildOrder({ id, name }));

  it('accumulate, and take newer records', async () => {
    await signIn(maya);
    const { result } = renderHook(useOrdersContext, { wrapper: OrdersProvider });
    // Taken once and used for all three calls: each update starts from the orders held at that
    // moment, so the function from the first render loses nothing.
    const { updateOrders } = result.current;
    act(() => updateOrders([order('1'), order('2')]));
    // Order 2 comes again under another name and replaces the held one, while order 1, which this
    // list lacks, stays.
    act(() => updateOrders([order('2', 'Ada'), order('3')]));
    act(() => updateOrders([]));
    expect(['1', '2', '3'].map(id => result.current.getOrderById(id)?.name)).toEqual(['Maya', 'Ada', 'Maya']);
    expect(result.current.updateOrders).toBe(updateOrders);
  });
});

describe('the environment', () => {
  const Environment = () => <Text>{useTicketsConfig().environment}</Text>;
  const open = () => {
    render(<Environment />, { wrapper: TicketsScreen });
    return pass();
  };

  it('is known before anything is shown', async () => {
    host.override(
      'EnvironmentBridge',
      'environmentName',
      () => new Promise(resolve => setTimeout(resolve, 500, 'stag')),
    );
    await open();
    expect(screen.queryByText(/./)).toBeNull();
    await pass(500);
    expect(screen.getByText('stag')).toBeOnTheScreen();
  });

  it('counts as the real one while the host takes long to name it', async () => {
    const consoleError = jest.spyOn(console, 'error').mockImplementation();
    const late = () => new Promise(resolve => setTimeout(resolve, 10_000, 'stag'));
    host.override('EnvironmentBridge', 'environmentName', late);
    await open();
    // After 3000 ms the wait has been given up and the fallback is prod. The host's answer at
    // 10,000 ms (3000 + 7000) still arrives through onLate and replaces it.
    await pass(3000);
    expect(screen.getByText('prod')).toBeOnTheScreen();
    await pass(7000);
    expect(screen.getByText('stag')).toBeOnTheScreen();
    consoleError.mockRestore();
  });

  // An unknown name and a failed call must end alike, because the provider shows nothing while it
  // has no environment.
  it.each([
    ['has another name', async () => 'staging'],
    ['cannot be read', () => Promise.reject(new Error('no module'))],
  ])('is the real one when it %s', async (_case, answer) => {
    const consoleError = jest.spyOn(console, 'error').mockImplementation();
    host.override('EnvironmentBridge', 'environmentName', answer);
    await open();
    expect(screen.getByText('prod')).toBeOnTheScreen();
    consoleError.mockRestore();
  });
});

describe('the choice of the flow', () => {
  const store = createAsyncStorage('attendee');
  // Holds '1' for on and '0' for off, as the next start of the app would find it.
  const LAST_KNOWN = '@ff/offline_ticket_access_v2/lastKnown';
  const open = async () => {
    const { result } = renderHook(useOfflineTicketAccessV2, { wrapper: TicketsScreen });
    await pass();
    return result;
  };

  it('is the last one until the remote switch says otherwise', async () => {
    await store.setItem(LAST_KNOWN, '1');
    chooseOfflineAccess(false);
    // Offline, the saved '1' decides, although the remote switch is off. Connecting brings the
    // real answer, which also overwrites what is saved.
    await setConnected(false);
    const result = await open();
    expect(result.current).toEqual({ enabled: true, ready: true });
    await setConnected(true);
    expect(result.current).toEqual({ enabled: false, ready: true });
    expect(await store.getItem(LAST_KNOWN)).toBe('0');
  });

  it('stays when the switch cannot be asked', async () => {
    await store.setItem(LAST_KNOWN, '1');
    host.override('FeatureFlagBridge', 'getFeatureFlagWithAttributes', () =>
      Promise.reject(new Error('off')),
    );
    expect((await open()).current).toEqual({ enabled: true, ready: true });
  });

  it('follows an answer that comes late', async () => {
    host.override(
      'FeatureFlagBridge',
      'getFeatureFlagWithAttributes',
      () => new Promise(resolve => setTimeout(resolve, 10_000, true)),
    );
    const result = await open();
    // At 5000 ms the hook is ready with false although the question is still open. The answer
    // comes at 10,000 ms, within the next 6000, and must change both the hook and the saved value.
    await pass(5000);
    expect(result.current).toEqual({ enabled: false, ready: true });
    await pass(6000);
    expect(result.current).toEqual({ enabled: true, ready: true });
    expect(await store.getItem(LAST_KNOWN)).toBe('1');
  });

  it('drops an answer that a newer question has overtaken', async () => {
    const answers: ((on: boolean) => void)[] = [];
    host.override(
      'FeatureFlagBridge',
      'getFeatureFlagWithAttributes',
      () => new Promise(resolve => answers.push(resolve)),
    );
    const result = await open();
    await setConnected(null);
    await act(async () => {
      // The second question is answered first, with true, and the first one's false comes after
      // it. Had the change of connection asked nothing, answers[1] would be missing, only false
      // would arrive and the test would fail.
      answers[1]?.(true);
      answers[0]?.(false);
    });
    expect(result.current.enabled).toBe(true);
  });
});

describe('what is saved of a user', () => {
  // Two keys carry Maya's id, under different versions of the prefix. 'seen' belongs to no user
  // and has to survive each removal.
  const saved = [
    `offlineTickets:v1:${maya.id}:71`,
    `offlineTickets:v2:${maya.id}:orders_pagination:past`,
    'seen',
  ];

  beforeEach(async () => {
    new TicketsModule();
    // The sign-in below clears the caches of other users but spares the id that signs in, so these
    // keys outlive it.
    await storage.multiSet(saved.map(key => [key, 'true']));
    await signIn(maya);
    await setOrderToStore(buildOrder({ id: '71' }));
  });
  afterEach(signOut);

  it.each([
    ['signs out', signOut],
    ['is replaced', () => signIn(jonas)],
  ])('is removed when they %s while no tickets are open', async (_how, leave) => {
    await leave();
    expect(await storage.getAllKeys()).toEqual(['seen']);
  });

  it('stays while the host names them, whatever its events say', async () => {
    act(() => host.send('authenticationEvent', false));
    await pass();
    expect(await storage.getAllKeys()).toEqual([...saved, 'Tickets.Order.71']);
  });

  it('leaves alone what the next user has saved before the host answers', async () => {
    // The host's null for the sign-out takes 5000 ms, and Jonas signs in and saves before it
    // comes. His keys carry no user id, so a removal that ran late could not tell them from
    // Maya's.
    const late = () => pause(5000).then(() => null);
    host.override('UserProfileBridge', 'getUser', late);
    await signOut();
    await signIn(jonas);
    const ofJonas = ['Tickets.Order.72', 'order_upcoming_72'];
    for (const key of ofJonas) await storage.setForSession(key, 'true');
    await pass(4000);
    host.restore('UserProfileBridge', 'getUser');
    act(() => host.send('userProfileEvent', {}));
    // Together with the 4000 ms above this outlasts the late null, so any harm it did would show
    // in the keys.
    await pass(6000);
    expect(await storage.getAllKeys()).toEqual(['seen', ...ofJonas]);
  });
});

it('removes the cache of a user who signed out unseen once another user is known, and not before', async () => {
  new TicketsModule();
  await signOut();
  const [ofMaya, ofJonas] = [`offlineTickets:v1:${maya.id}:71`, `offlineTickets:v1:${jonas.id}:72`];
  await storage.multiSet([
    [ofMaya, 'ticket'],
    [ofJonas, 'ticket'],
  ]);
  // Signing out names no current user to compare the cached ids with, so both caches stay. Once
  // Jonas is known, Maya's id is the one that differs.
  await signOut();
  expect(await storage.getAllKeys()).toHaveLength(2);
  await signIn(jonas);
  expect(await storage.getAllKeys()).toEqual([ofJonas]);
});
