/*
 * Checks the simulated host's tabs and containers through what the script side can notice: the
 * events it receives, the container in front and the ones mounted. Before each test the navigation
 * starts anew and its first events are drained. A test then acts, looks at what changed at once,
 * and calls `settle` for what arrives in later turns.
 */
import { hostModules, type NavigationEvent } from 'attendee-common/host';
import { DeviceEventEmitter } from 'react-native';
import { host } from '.';

const { navigation } = host;
let events: NavigationEvent[];

beforeEach(() => {
  // The listener of the test before would otherwise record events a second time.
  DeviceEventEmitter.removeAllListeners('navigationEvent');
  DeviceEventEmitter.addListener('navigationEvent', event => events.push(event as NavigationEvent));
  events = [];
  navigation.start();
  // Discards the focus that `start` gives to `home-tab`, so that a test sees its own events only.
  settle();
});

/**
 * Runs the waiting timers, then empties the record and returns it in short form. The identifier
 * moves to the front and the other values keep their order: `{ type: 'focus', identifier:
 * 'home-tab', hasFocus: true }` becomes `['home-tab', 'focus', true]`.
 */
function settle() {
  jest.runAllTimers();
  const arrived = events;
  events = [];
  return arrived.map(({ identifier, ...event }) => [identifier, ...Object.values(event)]);
}

const shown = () => navigation.front?.identifier;

it('takes the focus from one container before it gives it to the next, in a later turn', () => {
  navigation.tapTab(1);
  // Selection has changed by now, but both focus events are still queued.
  expect(events).toEqual([]);
  expect(settle()).toEqual([
    ['home-tab', 'focus', false],
    ['tickets-tab', 'focus', true],
  ]);
});

it('repeats the focus for a listener that comes late', () => {
  hostModules.NativeNavigation.addListener('navigationEvent');
  expect(settle()).toEqual([['home-tab', 'focus', true]]);
});

it('mounts a tab behind the one in front, and tells it so', () => {
  navigation.mountTab('Tickets');
  // The container in front is the same as before, so no focus is sent until a listener asks.
  expect(settle()).toEqual([]);
  expect(shown()).toBe('home-tab');
  hostModules.NativeNavigation.addListener('navigationEvent');
  expect(settle()).toEqual([
    ['home-tab', 'focus', true],
    ['tickets-tab', 'focus', false],
  ]);
});

it('keeps a closed root mounted until it has heard that it lost the focus', () => {
  navigation.open('/organizer?id=7');
  settle();
  // The first container pushed above a tab gets number 1. Closing marks it at once, which takes it
  // out of `front`, and queues its removal behind the focus events.
  hostModules.NativeNavigation.close('container-1');
  const mounted = () => navigation.screens.tabs.flatMap(tab => tab.containers.map(one => one.identifier));
  expect(shown()).toBe('home-tab');
  expect(mounted()).toContain('container-1');
  expect(settle()).toEqual([
    ['container-1', 'focus', false],
    ['home-tab', 'focus', true],
  ]);
  expect(mounted()).toEqual(['home-tab']);
});

it('closes what stands above the root with the first tap on the shown tab, and tells the root of the next', () => {
  navigation.open('/event?id=12');
  settle();
  // This tap finds a container above the root and closes it without an `extraTabTap`.
  navigation.tapTab(0);
  expect(shown()).toBe('home-tab');
  settle();
  navigation.tapTab(0);
  expect(settle()).toEqual([['home-tab', 'extraTabTap', 0]]);
});

it('sends a path to a tab that is mounted already, and starts the tab with it otherwise', () => {
  // The tab has no container yet, so the route goes into its props and needs no event.
  navigation.open('/tickets/TicketDetails?order_id=4');
  expect(navigation.front?.content).toEqual({
    root: 'Tickets',
    props: { initialRoute: 'TicketDetails?order_id=4' },
  });
  // Without this the next route would wait instead of being sent.
  hostModules.NativeNavigation.navigationReady('tickets-tab');
  settle();
  navigation.open('/tickets/OrderDetails?order_id=5');
  expect(settle()).toEqual([['tickets-tab', 'setRoute', 'OrderDetails?order_id=5']]);
});

it('holds a path for a tab until its navigator is ready, and sends it once', () => {
  navigation.tapTab(1);
  settle();
  navigation.open('/tickets/OrderDetails?order_id=5');
  // Another tab's navigator does not release the route.
  hostModules.NativeNavigation.navigationReady('home-tab');
  expect(settle()).toEqual([]);

  hostModules.NativeNavigation.navigationReady('tickets-tab');
  expect(settle()).toEqual([['tickets-tab', 'setRoute', 'OrderDetails?order_id=5']]);
  // The waiting routes were dropped when sent, so a second report finds none.
  hostModules.NativeNavigation.navigationReady('tickets-tab');
  expect(settle()).toEqual([]);
});

it.each([
  [{ tab: 'Saved' }, ['saved-tab']],
  [{ path: '/tickets/OrderDetails?order_id=5' }, ['tickets-tab']],
  [{ tab: 'Account', path: '/organizer?id=7' }, ['profile-tab', 'container-1']],
])('mounts only what a start with %j shows', (start, identifiers) => {
  // Replaces the tabs from `beforeEach`, so `home-tab` is gone unless this start mounts it.
  navigation.start(start);
  expect(navigation.screens.tabs.flatMap(tab => tab.containers.map(one => one.identifier))).toEqual(
    identifiers,
  );
  // The identifiers run from the root upwards, so the last one is in front.
  expect(shown()).toBe(identifiers.at(-1));
});

it.each([
  ['/saved', 'SavedEvents', {}],
  ['/organizer?id=7', 'OrganizerProfile', { organizer: { id: '7' } }],
  ['/guides/guide?id=g1&initial_view=List', 'Guides', { guideId: 'g1', initialView: 'List' }],
  ['/friends/onboarding', 'SocialGraph', { initialRoute: 'onboarding' }],
  ['/profile/followers', 'SocialGraph', { initialRoute: 'friends?tab=followers' }],
  [
    '/profile/friends?skipToSuggestions=true',
    'SocialGraph',
    { initialRoute: 'onboarding?skipToSuggestions=true' },
  ],
  ['/profile/organizers_followed', 'Profile', { initialRoute: 'organizers_you_follow' }],
])('opens %s in the root %s', (path, root, props) => {
  // Some paths are translated on the way: `/profile/followers` ends in `SocialGraph` with the
  // route `friends?tab=followers`.
  hostModules.NativeNavigation.navigateTo(path);
  expect(navigation.front?.content).toEqual({ root, props });
});

it.each(['/event?id=12', '/profile/help_center', 'https://invite.example/a?b=c'])(
  'draws a screen of its own for %s',
  path => {
    // Such content keeps the whole path, query included, and the params beside it, in place of a
    // root with props.
    hostModules.NativeNavigation.navigateTo(path, { from: 'card' });
    expect(navigation.front?.content).toEqual({ path, params: { from: 'card' } });
  },
);
