/*
 * Runs the tickets app from its root against a simulated host and backend, and checks what the
 * user sees, hears and can press. A test puts orders into the backend, opens a route, and then
 * lets time go by with `pass`, without which delayed answers don't arrive. `open` mounts a new
 * app, while `followLink` steers the one already mounted; unmounting and opening again stands for
 * a new visit. Faults apply from the moment they are set, so their place between the steps
 * matters.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { shareSheet, viewCapture, WebView } from 'attendee-common';
import {
  leaveApp,
  pass,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { AccessibilityInfo, Platform } from 'react-native';
import { host } from 'simulator/host';
import {
  backend,
  buildBarcode,
  buildCosts,
  buildOrder,
  orderIds,
  people,
  refundsUntil,
} from 'simulator/services';
import { TicketsRoot } from '../TicketsRoot';
import { chooseOfflineAccess } from '../testing';
import { SharedTicketPicture } from './ticketSharing/SharedTicketPicture';

const { maya, jonas } = people;

/**
 * `query` follows `order_id=` directly, so it can carry more parameters after the id, as in
 * `5&needsAdditionalInfo=true`. It is empty for the list.
 */
async function open(query: string, route = 'TicketDetails') {
  render(<TicketsRoot identifier="tickets" initialRoute={`/${route}?order_id=${query}`} />);
  await pass(500);
}

/**
 * Mounts nothing: the host tells the running app to go there, so the screen that was open can stay
 * below. The identifier must be the one given to the root in `open`.
 */
async function followLink(query: string) {
  await act(async () =>
    host.send('navigationEvent', {
      type: 'setRoute',
      identifier: 'tickets',
      route: `/TicketDetails?order_id=${query}`,
    }),
  );
  await pass(500);
}

/**
 * Throws when there is no such button or more than one, so each press also checks that the button
 * is on offer.
 */
async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
}

/** The user goes to another tab and comes back. */
async function lookAgain() {
  // Each change gets its own wait, so that the screens notice the loss of focus before it returns.
  for (const hasFocus of [false, true]) {
    sendFocus('tickets', hasFocus);
    await pass(500);
  }
}

/**
 * Gives null instead of throwing, which also makes it fit as a filter: `offers.filter(button)`
 * keeps the names that are on the screen.
 */
const button = (name: string) => screen.queryByRole('button', { name });

const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
/**
 * Keeps order and repetitions, so comparing the whole list also shows that nothing was read out
 * twice.
 */
const announced = () => announce.mock.calls.map(([text]) => text);

// Clearing the mock keeps the announcements of one test out of the next. Offline access is on
// unless a test switches it off before it opens a screen.
beforeEach(async () => {
  announce.mockClear();
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  chooseOfflineAccess(true);
  await signIn(maya);
});

/** The screens keep their orders for the app's run. */
afterEach(signOut);

// The flag says yes after 5000 ms. With the 500 ms in `open`, 6500 ms have passed at the check, so
// the button must turn up by itself once the answer is there.
it('offers a change of tickets although the feature flag is slow to say so', async () => {
  const late = () => new Promise(resolve => setTimeout(resolve, 5000, true));
  host.override('FeatureFlagBridge', 'getFeatureFlag', late);
  backend.orders.add(maya.id, buildOrder({ id: 'late' }));
  await open('late');
  await pass(6000);
  expect(button('Change Ticket')).toBeOnTheScreen();
});

// One ticket of the order is left, so it reads "1 of 1". The search for the refunded holder
// includes hidden elements, since a carousel page out of view would escape it otherwise.
it('leaves out cancelled tickets, and says so when the whole order is cancelled', async () => {
  await open(orderIds.partlyRefunded);
  expect(screen.getByText(/Maya Lindqvist · Ticket 1 of 1/)).toBeOnTheScreen();
  expect(screen.queryByText(/Ben Achterberg/, { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByText('Cancellation complete ')).toBeNull();
  expect(button('Share')).toBeOnTheScreen();

  // One ticket cancelled and the other refunded leave nothing valid, and the order counts as
  // cancelled. It is not read out, because the user did nothing on this visit to bring it about.
  backend.orders.add(maya.id, buildOrder({ id: '5', attendees: [{ cancelled: true }, { refunded: true }] }));
  await followLink('5');
  expect(screen.getByText('Cancellation complete ')).toBeOnTheScreen();
  expect(announced()).toEqual([]);
  expect(screen.queryByLabelText('QR Code')).toBeNull();
  expect(button('Share')).toBeNull();
  expect(button('Ticket information')).toBeNull();
});

it.each([
  ['refunded', { refunded: true }, 'This order has been refunded'],
  ['cancelled', { cancelled: true }, 'Cancellation complete '],
])(
  'says that a paid order was %s, and offers nothing that needs a ticket',
  async (outcome, attendee, text) => {
    host.state.featureFlags.enable_order_changes = true;
    const event = { refund_policy: refundsUntil('1') };
    backend.orders.add(maya.id, buildOrder({ id: 'valid', event }));
    const attendees = [attendee, attendee];
    backend.orders.add(maya.id, buildOrder({ id: outcome, event, attendees, is_pending_order_form: true }));
    // The valid order comes first to show that all five offers can appear; without that, their
    // absence later would prove nothing.
    await open('valid');
    const offers = ['Share', 'Download ticket', 'Change Ticket', 'Ticket information', 'Request refund'];
    expect(offers.filter(button)).toEqual(offers);
    expect(button('Cancel order')).toBeNull();
    expect(screen.queryByText(text)).toBeNull();

    // Both the order and the link ask for answers here. The withdrawn order outweighs them, so
    // neither the alert nor the web page with the questions may show.
    await followLink(`${outcome}&needsAdditionalInfo=true`);
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(offers.filter(button)).toEqual([]);
    expect(screen.queryByText(/Please fill out required information/)).toBeNull();
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  },
);

describe('a refund request by the form', () => {
  // A refusal is an answer, so the app knows that the request failed. After a lost connection it
  // can't know, and the second text says so.
  const FAILED = 'There was an error sending your refund request.';
  const UNKNOWN = 'Something went wrong. Your refund request may have gone through.';

  // Goes straight to the form, with no ticket opened before it.
  async function submit(id: string) {
    await open(id, 'RequestRefund');
    await fillIn();
  }

  // Needs the form on the screen and ends by sending it. A fault or override for the request must
  // be in place before.
  async function fillIn() {
    fireEvent.press(screen.getByText('Select one'));
    await pass(1000);
    fireEvent.press(within(screen.getByLabelText('Reason')).getByText('COVID-19'));
    fireEvent.changeText(screen.getByLabelText('Message'), 'I am ill.');
    await press('Submit refund request');
  }

  it.each([
    ['refused', { statusCode: 400 }, FAILED],
    ['not answered', 'network', UNKNOWN],
  ] as const)(
    'that was %s shows on the ticket, unless the order turns out to have it',
    async (_, fault, text) => {
      backend.faults.set('POST /refund_requests', fault);
      backend.orders.add(maya.id, buildOrder({ id: '6' }));
      await submit('6');
      expect(screen.getByText(text)).toBeOnTheScreen();
      expect(announced()).toEqual([text]);
      // The fault is still set, so this request fails as well. But order 7 comes with a refund
      // request of its own, and its banner replaces the failure.
      backend.orders.add(maya.id, buildOrder({ id: '7', refund_requests: [{ status: 'pending' }] }));
      screen.unmount();
      await submit('7');
      expect(screen.getByText('Refund requested')).toBeOnTheScreen();
      expect(screen.queryByText(text)).toBeNull();
    },
  );

  // The second and third failures have the same text and must both be heard. Comparing texts alone
  // would swallow the third.
  it('reads out each failure once, also one that differs from the last, and the success', async () => {
    backend.orders.add(maya.id, buildOrder({ id: '6', event: { refund_policy: refundsUntil('1') } }));
    await open('6');
    for (const fault of [{ statusCode: 400 }, 'network', 'network'] as const) {
      backend.faults.set('POST /refund_requests', fault);
      await press('Request refund');
      await fillIn();
    }
    // From here the request goes through, and the last announcement is the success.
    backend.faults.clear();
    await press('Request refund');
    await fillIn();
    expect(announced()).toEqual([FAILED, UNKNOWN, UNKNOWN, 'Refund requested']);
  });

  // The override keeps the new request from the backend, whose order still shows the declined one.
  // "Refund requested" can therefore only come from what the app itself remembers.
  it('is read out once it has been sent, also after a declined one, but not on a later visit', async () => {
    backend.orders.add(maya.id, buildOrder({ id: '6', refund_requests: [{ status: 'denied' }] }));
    // The platform doesn't show it yet.
    host.override('HTTPClientBridge', 'post', async () => ({}));
    await submit('6');
    expect(announced()).toEqual(['Refund requested']);
    screen.unmount();
    // The mock isn't cleared between the visits, so a length of one means that the second visit
    // was silent though it shows the banner.
    await open('6');
    screen.getByText('Refund requested');
    expect(announced()).toHaveLength(1);
  });

  // The outcome of a request must come from the form in the app, not from parameters of the route.
  // The parameters are tried repeated and in bracket form. Finding the share button first shows
  // that the ticket has loaded, so that the missing texts mean something.
  it('is nothing that a link can claim', async () => {
    const claims = ['failed', 'unknown'].map(outcome => `message=${outcome}&refundRequest=${outcome}`);
    await open(`${orderIds.threeTickets}&${claims.join('&')}&refundRequest[outcome]=unknown`);
    expect(button('Share')).toBeOnTheScreen();
    for (const text of [FAILED, UNKNOWN]) expect(screen.queryByText(text)).toBeNull();
  });
});

// A refusal is certain and an unanswered request is not. In the third case the order itself
// settles the question. The costs of zero make the order free, which is what brings up the button
// to cancel.
it.each([
  ['is refused', { statusCode: 400 }, false, 'Order cancellation failed'],
  ['is not answered', 'network', false, 'Something went wrong. Your order may have been canceled.'],
  ['is not answered, though the order shows it', 'network', true, 'Cancellation complete '],
] as const)('says only what it knows of a cancellation that %s', async (_how, fault, isTaken, text) => {
  backend.orders.add(maya.id, buildOrder({ id: '5', costs: buildCosts(0) }));
  await open('5');
  await press('Cancel order');
  backend.faults.set('POST /orders', fault);
  // Puts the cancelled order into the backend before the request is lost. The refresh after the
  // attempt finds it, and only the final state is read out, not the doubt before it.
  if (isTaken) backend.orders.add(maya.id, buildOrder({ id: '5', attendees: [{ cancelled: true }] }));
  await press('Confirm cancellation');
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(announced()).toEqual([text]);
});

// The first attempt gets no answer and may have worked. The refusal of the second could then mean
// that the order is already cancelled, so the text stays at "may have been canceled" and is read
// out twice.
it("doesn't believe the refusal of a repeated cancellation while the order lags behind", async () => {
  backend.orders.add(maya.id, buildOrder({ id: 'again', costs: buildCosts(0) }));
  await open('again');
  for (const fault of ['network', { statusCode: 400 }] as const) {
    backend.faults.set('POST /orders', fault);
    await press('Cancel order');
    await press('Confirm cancellation');
  }
  const text = 'Something went wrong. Your order may have been canceled.';
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(announced()).toEqual([text, text]);
});

// What the user has cancelled must stay so even when a later answer still shows the order as
// valid.
it('keeps an order cancelled when older data arrives, also by the other flow', async () => {
  await open(orderIds.free);
  await press('Cancel order');
  // The platform's copies are slow to follow.
  const stale = buildOrder({ id: orderIds.free });
  await press('Confirm cancellation');
  expect(announced()).toEqual(['Cancellation complete ']);
  // The older order takes the place of the cancelled one in the backend. Offline access is
  // switched off while the network is away, so that its return finds the app on the other flow.
  backend.orders.add(maya.id, stale);
  await setConnected(false);
  chooseOfflineAccess(false);
  await setConnected(true);
  await pass(20_000);
  expect(screen.getByText('Cancellation complete ')).toBeOnTheScreen();
  expect(screen.queryByLabelText('QR Code')).toBeNull();
});

it('reads out when the network goes or comes back, only on the screen in view, and not when one opens', async () => {
  const gone = 'You’re offline. Showing saved ticket, some details may be out of date.';
  await open('', 'MyTickets');
  await followLink(orderIds.threeTickets);
  await setConnected(false);
  // The list below and the ticket above both show the banner, hence two matches with hidden
  // elements included, but only the screen in view may speak.
  expect(screen.getAllByText(/^You’re offline/, { includeHiddenElements: true })).toHaveLength(2);
  expect(announced()).toEqual([gone]);

  // Opened without a network, the ticket shows the banner but stays silent, as nothing has changed
  // since it opened. The list of announcements still has its one entry.
  screen.unmount();
  await open(orderIds.threeTickets);
  expect(screen.getByText(gone)).toBeOnTheScreen();
  expect(announced()).toEqual([gone]);

  await setConnected(true);
  await pass(500);
  expect(announced()).toEqual([gone, 'You’re back online. We’ve refreshed your tickets.']);
});

// Runs with both stores, since each has its own way of loading an order.
it.each([true, false])(
  'opens a ticket from the list while an earlier request for it hangs (offline access: %s)',
  async offlineAccess => {
    chooseOfflineAccess(offlineAccess);
    await open('', 'MyTickets');
    // Set once the list has loaded, so the order added next is unknown to it and the link has to
    // ask for that order alone, in vain.
    backend.faults.set('GET /orders', 'hang');
    const event = { name: { text: 'Just bought' } };
    backend.orders.add(maya.id, buildOrder({ id: '5', event, costs: buildCosts(0) }));
    await followLink('5');
    await pass(1000);
    expect(button('Share')).toBeNull();
    await press('Go back');
    // Coming back to the list makes it load the new order. The ticket must then open from that,
    // not wait for the request that still hangs.
    await lookAgain();
    await press(/Just bought/);
    expect(button('Share')).toBeOnTheScreen();
    expect(button('Cancel order')).toBeOnTheScreen();
  },
);

// The details are refused throughout, so both the gift and the claimed ticket can only come from
// the list.
it('shows a gifted ticket of the list, before and after it is claimed, although its details are refused', async () => {
  const gift = buildOrder({ id: '5', event: { name: { text: 'A gift' } } });
  backend.orders.add(maya.id, { ...gift, attendees: undefined });
  backend.faults.set('GET /orders', { status: 404 });
  await open('5');
  await pass(10_000);
  await press('Go back');
  await press(/A gift/);
  expect(button('Claim your ticket')).toBeOnTheScreen();
  // The same order, now with attendees, is how the claim shows. Looking at the app again makes it
  // ask for the list.
  backend.orders.add(maya.id, gift);
  await lookAgain();
  await pass(10_000);
  expect(button('Share')).toBeOnTheScreen();
});

// The first link says that answers are needed and carries a signature. Neither may carry over to
// the second order, which is valid and has to show its share button.
it('shows an order that a link opens over another without anything of that one', async () => {
  await open(`${orderIds.pendingForm}&needsAdditionalInfo=true&sig=secret`);
  expect(screen.getByText(/Please fill out required information/)).toBeOnTheScreen();
  await followLink(orderIds.threeTickets);
  expect(screen.getByText(/Ticket 1 of 3/)).toBeOnTheScreen();
  expect(screen.queryByText(/Please fill out required information/)).toBeNull();
  expect(button('Share')).toBeOnTheScreen();
});

// The questions are answered on a web page, which reports back by messages. The app must check
// both the content of a message and where it came from before it shows the code.
it('hands the code out when the page of the web site reports the answers, and no other page can', async () => {
  await open(`${orderIds.pendingForm}&needsAdditionalInfo=true`);
  const page = screen.UNSAFE_getByType(WebView).props;
  const event = backend.orders.find(orderIds.pendingForm)?.event;
  expect(page.headers).toEqual({ Authorization: `Bearer ${maya.token}` });
  expect(page.url).toBe(
    `https://www.qa.quorvia.example/checkout-external?eid=${event?.id}&order_id=${orderIds.pendingForm}&my_order_flow=1&initial_layout=vertical&is_app_rebrand_active=true`,
  );
  // Calls the handler as the web view would, with the text and the address of the sender.
  const post = async (text: string, from: string) => {
    await act(async () => page.onMessage(text, from));
    await pass(1000);
  };
  const done = '{"messageName":"orderComplete"}';
  // This host merely begins like that of the web site, so comparing the start of the address would
  // let it pass. The next two messages come from the right page but are of another kind or not
  // JSON.
  await post(done, 'https://www.qa.quorvia.example.evil.example/checkout-external');
  await post('{"messageName":"widgetRenderComplete"}', page.url);
  await post('not JSON', page.url);
  expect(button('Share')).toBeNull();

  // The backend still has the order as unanswered, so it is the message alone that brings out the
  // code.
  await post(done, page.url);
  expect(button('Share')).toBeOnTheScreen();
  expect(screen.queryByText(/Please fill out required information/)).toBeNull();
});

// The token takes 5000 ms. After 2500 ms the page is open without it; after 5500 ms the source
// must have the header, as a page first loaded without a token has to be loaded again with it.
it("opens the organizer's questions anew once the host has the user's token", async () => {
  host.override(
    'AuthenticationBridge',
    'getAuthenticationToken',
    () => new Promise(resolve => setTimeout(resolve, 5000, maya.token)),
  );
  backend.orders.add(maya.id, buildOrder({ id: 'unanswered', is_pending_order_form: true }));
  await open('unanswered&needsAdditionalInfo=true');
  // Looks for an element whose type is a string, which is a native one, to see what really reaches
  // the web view and not just what its wrapper was given.
  const source = () =>
    screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.newSource)[0]?.props
      .newSource;
  const uri = expect.stringContaining('/checkout-external');
  await pass(2000);
  expect(source()).toEqual({ uri });
  await pass(3000);
  expect(source()).toEqual({ uri, headers: [{ name: 'Authorization', value: `Bearer ${maya.token}` }] });
});

// Runs each test with both ways of keeping orders, as the answers must outlast a restart in
// either.
describe.each([
  ['the offline cache', true],
  ['the legacy copies', false],
])('an answered order that is opened again without a network, from %s', (_store, offlineAccess) => {
  const id = '5';

  // Reports the answers as the page would. Whether the backend knows of them is left to the test,
  // which has to arrange it first.
  async function answerOnline() {
    const { onMessage, url } = screen.UNSAFE_getByType(WebView).props;
    await act(async () => onMessage('{"messageName":"orderComplete"}', url));
    await pass(11_000);
  }

  async function restart() {
    screen.unmount();
    // The query caches drop what no screen has shown for five minutes.
    await pass(301_000);
    // The link still claims that answers are needed, so the app has to know better from what it
    // has saved.
    await open(`${id}&needsAdditionalInfo=true`);
  }

  // Runs after the outer `beforeEach`, so this choice of store replaces the one made there.
  beforeEach(async () => {
    chooseOfflineAccess(offlineAccess);
    backend.orders.add(maya.id, buildOrder({ id, is_pending_order_form: true }));
    await open(`${id}&needsAdditionalInfo=true`);
  });

  // The report of the page must be enough in each state, even where the platform lags behind or
  // can't be asked.
  it.each([
    ['knows the answers', () => backend.orders.answerQuestions(id, [])],
    ['does not know the answers yet', () => {}],
    ['is out of reach', () => backend.faults.set('GET /orders', 'network')],
  ])('shows its code where the platform %s', async (_state, whenAnswered) => {
    // Has to come before the message, because the requests that follow it should meet this state.
    whenAnswered();
    await answerOnline();
    // Without a network the reopened ticket has nothing but saved data to go by.
    await setConnected(false);
    await restart();
    expect(button('Share')).toBeOnTheScreen();
    expect(screen.queryByText(/Please fill out required information/)).toBeNull();
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  });

  // No message arrives here. Closing the page makes the app ask for the order again, and the
  // answer from the platform brings out the code and has to be saved.
  it('shows its code although the user closed the page before it could report the answers', async () => {
    backend.orders.answerQuestions(id, []);
    await press('Close');
    expect(button('Share')).toBeOnTheScreen();
    await setConnected(false);
    await restart();
    expect(button('Share')).toBeOnTheScreen();
  });

  // Remembered answers must not hide new questions. The network stays on here, so the restarted
  // app can learn that the order waits once more.
  it('asks again when the organizer has further questions', async () => {
    backend.orders.answerQuestions(id, []);
    await answerOnline();
    backend.orders.add(maya.id, buildOrder({ id, is_pending_order_form: true }));
    await restart();
    await pass(1000);
    expect(screen.getByText(/Please fill out required information/)).toBeOnTheScreen();
  });
});

// The sender is the bare origin, without path or query. A check against the full address of the
// page would turn the message away.
it('hands the code out on Android, whose web view names only the origin of a message', async () => {
  await open(`${orderIds.pendingForm}&needsAdditionalInfo=true`);
  const { onMessage } = screen.UNSAFE_getByType(WebView).props;
  await act(async () => onMessage('{"messageName":"orderComplete"}', 'https://www.qa.quorvia.example'));
  await pass(1000);
  expect(button('Share')).toBeOnTheScreen();
});

// Without an account the signature decides: the first link carries one and opens the web page, the
// second has none and leads to the sign-in.
it('shows the web page of a signed link to a guest, and asks another guest to sign in', async () => {
  await act(async () => host.signOut());
  await open(`${orderIds.threeTickets}&sig=secret`);
  expect(screen.UNSAFE_getByType(WebView).props.url).toContain(
    `/mytickets/${orderIds.threeTickets}/?sig=secret&`,
  );
  await followLink(orderIds.free);
  expect(screen.getByText('Looking for your tickets?')).toBeOnTheScreen();
});

// Both ways of getting an order hang. The web page must not appear at once, but it has to be there
// after some 15 seconds, and then give way when the order arrives after all.
it('shows the web page of a signed link while the platform hangs, and the ticket when it comes', async () => {
  for (const endpoint of ['GET /orders', 'GET /users/me/orders']) backend.faults.set(endpoint, 'hang');
  await open(`${orderIds.farAway}&sig=secret`);
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  await pass(15_000);
  expect(screen.UNSAFE_getByType(WebView)).toBeTruthy();
  backend.faults.clear();
  await pass(500);
  expect(screen.getByText(/Ticket 1 of 2/)).toBeOnTheScreen();
});

// The link was opened by the owner of the order. Once another user signs in, nothing of it may
// remain, neither the tickets nor the web page that stood in for them.
it.each(['while it shows her tickets', 'after the platform could not'])(
  'closes a signed link of the user with her account %s',
  async when => {
    if (when !== 'while it shows her tickets')
      for (const endpoint of ['GET /orders', 'GET /users/me/orders'])
        backend.faults.set(endpoint, { status: 500 });
    await open(`${orderIds.farAway}&sig=secret`);
    await pass(10_000);
    await signOut();
    await signIn(jonas);
    expect(screen.getByText('Upcoming')).toBeOnTheScreen();
    expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
  },
);

// Only the ticket screen honours a signature. On another route the same parameter must not keep
// the screen open when the user changes.
it('closes any other screen with its user, whatever signature the link carries', async () => {
  await open(`${orderIds.farAway}&sig=secret`, 'OrderDetails');
  await signOut();
  await signIn(jonas);
  expect(screen.getByText('Upcoming')).toBeOnTheScreen();
});

// Here the signed-in user isn't the owner, so the link doesn't hang on that account and outlasts
// its sign-out. When the owner signs in, the tickets themselves replace the page.
it('keeps a signed link to the tickets of another account open for their owner', async () => {
  await signIn(jonas);
  await open(`${orderIds.farAway}&sig=secret`);
  await pass(10_000);
  const page = screen.UNSAFE_getByType(WebView);
  // A ticket that has loaded is asked for again by then.
  await pass(7000);
  // Compares the instance, not just its presence: a reload in the background must not mount the
  // page anew and lose what the user was doing there.
  expect(screen.UNSAFE_getByType(WebView)).toBe(page);
  await signOut();
  expect(screen.UNSAFE_getByType(WebView)).toBeTruthy();
  await signIn(maya);
  expect(screen.getByText(/Ticket 1 of 2/)).toBeOnTheScreen();
});

// The signature no longer works, and whether the platform answers with 404 or 500 must make no
// difference to the way out.
it.each([404, 500])('leads from the tickets of another account to the sign-in (%d)', async status => {
  await signIn(jonas);
  backend.faults.set('GET /orders', { status });
  await open(`${orderIds.farAway}&sig=old`);
  await pass(10_000);
  const { mayOpen } = screen.UNSAFE_getByType(WebView).props;
  // The page asks through `mayOpen` before it goes to an address. One that leads to the sign-in
  // makes the app offer to sign out instead.
  await act(async () => mayOpen('https://www.qa.quorvia.example/signin/?recipient=j***s@example.com'));
  await press('Sign out');
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([['/signin']]);
  expect(screen.getByText('Your tickets are safe')).toBeOnTheScreen();

  backend.faults.clear();
  await signIn(maya);
  expect(screen.getByText(/Ticket 1 of 2/)).toBeOnTheScreen();
  // Unlike in the test before, the link doesn't fall back to the web page after this sign-out, but
  // asks for a sign-in.
  await signOut();
  expect(screen.getByText('Looking for your tickets?')).toBeOnTheScreen();
});

// The ticket is the first screen, so there is none to go back to, and "Go back" must lead to the
// list.
it('says that an order cannot be shown, and leads to the list where nothing lies below', async () => {
  await open('404');
  await pass(10_000);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  expect(button('Try again')).toBeNull();
  await press('Go back');
  expect(screen.getByText('Upcoming')).toBeOnTheScreen();
});

// Covers an online event and tickets without barcodes, by download as well as by sharing.
// Comparing the complete calls shows that the sheet gets a title and a message, with no picture or
// address besides.
it('shares an invitation where no ticket has a code to show, and nothing but that leaves the phone', async () => {
  const sheet = jest.spyOn(shareSheet, 'open').mockResolvedValue({ shared: true });
  await open(orderIds.onlineWithoutLink);
  await press('Download ticket');
  backend.orders.add(maya.id, buildOrder({ id: '5', attendees: [{ barcodes: [] }, { barcodes: [] }] }));
  await followLink('5');
  await press('Share');
  expect(sheet.mock.calls).toEqual([
    [{ title: 'Poetry at Noon', message: expect.stringContaining('Join me') }],
    [{ title: 'Harbour Lights Festival @ Pier Nine', message: expect.stringContaining('Join me') }],
  ]);
});

// Ticket two has index 1 when it is chosen. After the first is refunded it has index 0, and index
// 1 would be ticket three, so the choice must follow the ticket and not its place.
it('captures the chosen ticket, also when a refresh moves it at that moment', async () => {
  const attendees = ['one', 'two', 'three'].map(code => ({ barcodes: [buildBarcode(code)] }));
  backend.orders.add(maya.id, buildOrder({ id: 'shared', attendees }));
  await open('shared');
  const codeIn = (picture: ReturnType<typeof screen.UNSAFE_getByType>) =>
    picture.findAll(({ props }) => 'barcode' in props)[0]?.props.barcode;
  const captured: unknown[] = [];
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue('18.1');
  // Stands in for the real capture and notes which code the picture holds at the moment it is
  // taken.
  jest.spyOn(viewCapture, 'capture').mockImplementation(async () => {
    captured.push(codeIn(screen.UNSAFE_getByType(SharedTicketPicture)));
    return '';
  });

  await press('Share');
  // Holds back the refresh that the return to the app sets off, so that its answer can arrive
  // right after the ticket is chosen.
  backend.faults.set('GET /orders', 'hang');
  leaveApp();
  await returnToApp(11_000);
  fireEvent.press(screen.getByText(/^Ticket\s+2/));
  const [first] = backend.orders.find('shared')?.attendees ?? [];
  if (first) first.refunded = true;
  backend.faults.clear();
  await pass(500);
  expect(screen.getByText(/Ticket 1 of 2/)).toBeOnTheScreen();
  expect(captured).toEqual(['two']);
});

// Shares and reports first, then waits a minute, so that what is logged late or in batches is
// included as well.
it('tells neither diagnostics nor analytics nor the console what opens the door', async () => {
  await open(`${orderIds.threeTickets}&sig=secret`);
  await press('Share');
  await press('Report event');
  await pass(60_000);
  const told = JSON.stringify([
    host.callsOf('DevTrackerBridge', 'logAction'),
    backend.analytics.events,
    jest.mocked(console.log).mock.calls,
    jest.mocked(console.error).mock.calls,
  ]);
  // Shows that the recording works; the absences checked below would mean nothing if no log had
  // been written.
  expect(told).toContain('ShareTickets');
  expect(told).not.toContain(`${orderIds.threeTickets}1001`);
  expect(told).not.toContain('secret');
  expect(told).not.toContain(maya.email);
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([
    [
      expect.stringMatching(
        /^\/report_event\?id=\d+&event_name=Harbour%20Lights%20Festival&event_url=https%3A\S+&event_country=DE$/,
      ),
    ],
  ]);
});
