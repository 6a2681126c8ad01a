/*
 * Runs the whole tickets feature against a simulated host and backend, with one or more roots
 * mounted side by side as the app's tabs and links do. The tests change an order on the backend,
 * move focus, cut the network or delay a response, and then check which events are listed and
 * which codes are drawn. They assert on the final screen, not on the caches in between. Time moves
 * only where a test passes it, so each action is followed by a wait.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { locales } from 'attendee-common';
import {
  leaveApp,
  pass,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
  TestRoot,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildBarcode, buildOrder, eventTimes, people } from 'simulator/services';
import { TicketsRoot } from './TicketsRoot';
import { chooseOfflineAccess, holdResponse } from './testing';

const { noor } = people;
const LIST = 'GET /users/me/orders';
/** After this long the query cache forgets a list that no screen shows. */
const FORGOTTEN = 400_000;

// The tests provoke failed requests, whose logging would drown the test output.
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();

/**
 * Adds an order titled "Event" and its id, which is the text that listed() and the card presses
 * look for. Repeating an id with a later changed time stands for a new version of the same order.
 */
function put(id: string, code: string, changed = '2026-05-01T10:00:00Z') {
  // Day 2 lies ahead, so the order counts as upcoming. The last test uses day -2 for one that
  // belongs under the past events.
  const times = eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 });
  const event = { ...times, name: { text: `Event ${id}` } };
  backend.orders.add(
    noor.id,
    buildOrder({ id, changed, event, attendees: [{ barcodes: [buildBarcode(code)] }] }),
  );
}

/** The roots of the tabs Discover and Tickets, and of a link. */
function Roots({ home = false, tab = false, link }: { home?: boolean; tab?: boolean; link?: string }) {
  return (
    <>
      {home && <TestRoot identifier="home">{null}</TestRoot>}
      {tab && <TicketsRoot identifier="tab" />}
      {link && <TicketsRoot identifier="link" initialRoute={`/TicketDetails?order_id=${link}`} />}
    </>
  );
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(1000);
}

/**
 * Searches by prop because a barcode is drawn and not written as text. Each code is reported once,
 * however many elements carry it, so this can't tell how many screens show it.
 */
const codes = () => ['old', 'new'].filter(barcode => screen.UNSAFE_queryAllByProps({ barcode }).length > 0);
const listed = () =>
  ['Event 1', 'Event 2'].filter(title => screen.queryByRole('button', { name: new RegExp(title) }));

/** The screens keep their queries for the app's run. */
afterEach(signOut);

it('shows an online event on the clock of the place where the user has landed', async () => {
  const times = eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 });
  backend.orders.add(noor.id, buildOrder({ id: '1', event: { ...times, online_event: true } }));
  await signIn(noor);
  // Only the phone's zone is mocked; the event itself stays in UTC. Noon there is 9:00pm in Tokyo,
  // nine hours ahead.
  const clock = jest.spyOn(locales, 'timeZone').mockReturnValue('UTC');
  render(<Roots tab link="1" />);
  await pass(1000);
  expect(screen.getAllByText('12:00pm')).toHaveLength(3);
  leaveApp();
  // The zone changes while the app is in the background, so the return is what has to make the
  // mounted screens read it again.
  clock.mockReturnValue('Asia/Tokyo');
  await returnToApp();
  expect(screen.queryByText('12:00pm')).toBeNull();
  expect(screen.getAllByText('9:00pm')).toHaveLength(3);
  clock.mockRestore();
});

it('opens a ticket from its card once more where it is open further down', async () => {
  put('1', 'old');
  await signIn(noor);
  render(<Roots tab />);
  await pass(1000);
  await press(/Event 1/);
  // Asks for the list while the ticket is open, which leaves a ticket screen further down when the
  // card is pressed again.
  act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'tab', route: 'MyTickets' }));
  await pass(1000);
  await press(/Event 1/);
  await press('Go back');
  expect(codes()).toEqual(['old']);
});

it('leads back to a ticket whose change was paid for, also from a ticket that a link has opened above the review', async () => {
  put('1', 'old');
  put('2', 'new');
  await signIn(noor);
  render(<Roots link="1" />);
  const openLink = (route: string) =>
    act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'link', route }));
  await pass(1000);
  // Parameters in a path arrive as texts, so canTransfer is the text "true" here.
  openLink('TicketChanges?id=1&canTransfer=true');
  await pass(1000);
  await press('Continue');
  // Each step of the flow takes one choice and one press of "Continue"; the press after the loop
  // leaves the last step.
  for (const name of [/General admission/, /Front of stage/]) {
    fireEvent.press(screen.getByRole('radio', { name }));
    await press('Continue');
  }
  await press('Continue');
  openLink('TicketDetails?order_id=2');
  await pass(1000);
  // The change reaches the backend while the review lies under ticket 2. Going back must then pass
  // over the review, which would otherwise offer a change that is already done. If no attendee
  // were found, the assignment would hit a throwaway object.
  Object.assign(backend.orders.find('1')?.attendees?.[0] ?? {}, { ticket_class_id: '89000001' });
  await press('Go back');
  expect(screen.queryByText('Review changes')).toBeNull();
});

// Both values must give the same results, so the tests below run once with the flag on and once
// with it off.
describe.each([true, false])('with offline access: %s', offlineAccess => {
  beforeEach(async () => {
    chooseOfflineAccess(offlineAccess);
    put('1', 'old');
    await signIn(noor);
  });

  it('lists a ticket that was opened in another root, without a network', async () => {
    const { rerender } = render(<Roots tab />);
    await pass(1000);
    // Added after the tab has loaded its list, so the tab can learn of the second order only
    // through the link's root.
    put('2', 'new');
    rerender(<Roots tab link="2" />);
    await pass(1000);
    await setConnected(false);
    expect(listed()).toEqual(['Event 1', 'Event 2']);
  });

  it('shows the new code that another screen of the order was given, without a network', async () => {
    render(<Roots link="1" />);
    await pass(1000);
    // The later changed time, 2 May against the default 1 May, marks this version as the newer
    // one.
    put('1', 'new', '2026-05-02T10:00:00Z');
    await press('Order details');
    await setConnected(false);
    await press('Go back');
    expect(codes()).toEqual(['new']);
  });

  it('shows the new code that the list was given, when an older response for the ticket comes last', async () => {
    const { rerender } = render(<Roots tab />);
    await pass(1000);
    // The order of steps makes the race: the hold comes before the link's root asks, the new code
    // after that, and the release only once the list has reloaded. Released earlier, the old
    // response would no longer be the last to arrive.
    const release = holdResponse();
    rerender(<Roots tab link="1" />);
    await pass(1000);
    put('1', 'new', '2026-05-02T10:00:00Z');
    sendFocus('tab', false);
    sendFocus('tab', true);
    await pass(1000);
    release();
    await pass(1000);
    expect(codes()).toEqual(['new']);
  });

  it('never lists a withdrawn ticket again that had been opened, when the list is loaded anew and hangs', async () => {
    const { unmount } = render(<Roots link="1" />);
    sendFocus('link', true);
    await pass(1000);
    await press('Go back');
    expect(listed()).toEqual(['Event 1']);
    backend.orders.withdraw(noor.id, '1');
    // Losing and regaining focus makes the list load again, now without the withdrawn order.
    sendFocus('link', false);
    sendFocus('link', true);
    await pass(1000);
    unmount();
    // With the cached list forgotten, the next root has only what the phone has saved, as the
    // request itself will hang.
    await pass(FORGOTTEN);

    backend.faults.set(LIST, 'hang');
    render(<Roots tab />);
    sendFocus('tab', true);
    await pass(1000);
    expect(listed()).toEqual([]);
    // A second look after a minute catches saved orders that appear only once the wait has grown
    // long.
    await pass(60_000);
    expect(listed()).toEqual([]);
  });

  it('draws nothing behind another tab, and has all tickets after two seconds there, without a network, when it comes to the front', async () => {
    const times = eventTimes({ zone: 'UTC', day: -2, at: '12:00', hours: 2 });
    backend.orders.add(noor.id, buildOrder({ id: '2', event: { ...times, name: { text: 'Event 2' } } }));
    const { rerender } = render(<Roots home />);
    // Focus stays with the other tab, so the tickets root mounts and loads without being in front.
    sendFocus('home', true);
    rerender(<Roots home tab />);
    await pass(2000);
    expect(backend.requests.filter(({ path }) => path.endsWith('/friends'))).toEqual([]);
    expect(host.callsOf('DevTrackerBridge', 'stopTrace')).toEqual([]);

    await setConnected(false);
    sendFocus('tab', true);
    // No network is left, so both lists must come from what was loaded during the two seconds
    // behind the other tab.
    await pass();
    expect(listed()).toEqual(['Event 1']);
    fireEvent.press(screen.getByRole('tab', { name: 'Past events' }));
    await pass();
    expect(listed()).toEqual(['Event 2']);
  });
});
