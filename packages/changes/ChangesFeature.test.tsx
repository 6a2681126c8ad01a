/*
 * Drives the change of a ticket through its screens, against a simulated backend and host app. A
 * link names the order and the changes on offer; the user then picks a ticket and a new type,
 * reviews the price and starts the change, which opens an external checkout page. The tests assert
 * on what is shown, requested and asked of the host. Time moves only through `pass` and the
 * helpers that use it, and the groups build on each other's setup, so the innermost one begins
 * with the checkout already open.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { storage } from 'attendee-common';
import {
  leaveApp,
  pass,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildCosts, people } from 'simulator/services';
import {
  analytics,
  chooseAndContinue,
  continueButton,
  forgetAnalytics,
  INVENTORY,
  openLink,
  press,
  START,
  signInWithOrder,
  testOrder,
  traceSteps,
} from './testing';
import { toIntegrableChangesProps } from './toIntegrableChangesProps';

/**
 * `find` may come back empty, which is why the functions that alter an order use optional
 * chaining.
 */
type StoredOrder = ReturnType<typeof backend.orders.find>;

// `void` makes the hook return undefined; Jest accepts only that or a promise.
beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

describe('the link', () => {
  // The second link pins the odd cases. The last `id` counts, its value ends at the next equals
  // sign, and escapes and plus signs stay as they are. "True" isn't `true`, and whatever follows a
  // second question mark is dropped.
  it.each([
    ['x?id=42&canChange=true&canTransfer=false', { id: '42', canChange: true, canTransfer: false }],
    [
      '?id=1&id=a%20b+c=d&canChange=True&canTransfer=true?id=3',
      { id: 'a%20b+c', canChange: false, canTransfer: true },
    ],
  ])('%s is read raw', (link, props) => {
    expect(toIntegrableChangesProps(link)).toEqual(props);
  });

  // No link, an empty query, no id and an empty id all count as a link without an order.
  it.each([undefined, 'x?', '?canChange=true', '?id='])(
    '%s shows an error that can be closed',
    async link => {
      await openLink(link);
      expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
      await press('Go back');
      expect(host.callsOf('NativeNavigation', 'close')).toEqual([['changes']]);
    },
  );

  // The path in the link is ignored. As it offers a single kind of change, that one is already
  // checked.
  it('starts at the first screen even if it names an inner one, without the tab bar', async () => {
    await openLink('ReviewChanges?id=5&canChange=true');
    expect(screen.getByRole('radio', { name: /date or time/ })).toBeChecked();
    // Only the last call matters, since the tab bar may have been set before.
    expect(host.callsOf('NativeNavigation', 'setTabBarHidden').at(-1)).toEqual(['changes', true]);
  });

  it('closes its container from the first screen', async () => {
    await openLink('?id=5&canChange=true');
    await press('Go back');
    expect(host.callsOf('NativeNavigation', 'close')).toEqual([['changes']]);
  });

  // Two offers leave a choice to the user and none leaves nothing to choose, so in both cases
  // "Continue" has to stay disabled.
  it.each([
    ['both changes', '&canChange=true&canTransfer=true', 2],
    ['no change', '', 0],
  ])('preselects nothing if it offers %s', async (_, offers, cards) => {
    await openLink(`?id=5${offers}`);
    expect(screen.queryAllByRole('radio', { checked: false })).toHaveLength(cards);
    expect(continueButton()).toBeDisabled();
  });
});

/**
 * Offers only the change of ticket type. A single offer is preselected, so "Continue" leads
 * straight to the tickets.
 */
async function openTickets(id = '5') {
  await openLink(`?id=${id}&canTransfer=true`);
  await press('Continue');
}

describe('the tickets of the order', () => {
  // The number is how many requests for the order are expected: 0 if the stored copy can be used,
  // otherwise 1. A copy that can't be parsed or lacks its event counts as none.
  it.each([
    ['a stored copy', JSON.stringify(testOrder()), 0],
    ['no stored copy', '', 1],
    ['a damaged copy', '{"id":', 1],
    ['a copy without its event', JSON.stringify({ ...testOrder(), event: undefined }), 1],
  ])('load with %s', async (_, copy, requests) => {
    await signInWithOrder();
    await storage.set('Tickets.Order.5', copy);
    await openTickets();
    expect(screen.getAllByRole('radio')).toHaveLength(2);
    // Compares the number of requests and what each asks to have expanded in one step.
    expect(backend.requestsTo('GET /orders/5').map(({ data }) => data)).toEqual(
      Array(requests).fill({ expand: 'attendees,attendees.assigned_unit,event,event.logo' }),
    );
    expect(traceSteps('GetOriginalOrder')).toEqual(['startTrace', 'stopTrace']);
  });

  // The copy belongs to the session of the first user. After the change of user the order must end
  // in an error and not appear from storage.
  it("are not read from another user's stored copy", async () => {
    await signInWithOrder();
    await storage.setForSession('Tickets.Order.5', JSON.stringify(testOrder()));
    await signIn(people.jonas);
    await openTickets();
    expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
  });

  // The two traces differ on purpose. Each load of the order has its own, abandoned on failure,
  // while that of the screen runs on through the error until the tickets show.
  it('load on Retry after a failure, and the screen is timed once', async () => {
    await signInWithOrder();
    backend.faults.set('GET /orders', { statusCode: 500 });
    await openTickets();
    backend.faults.clear();
    await press('Retry');
    expect(screen.getAllByRole('radio')).toHaveLength(2);
    expect(screen.queryByText(/^Oops!/)).toBeNull();
    expect(traceSteps('GetOriginalOrder')).toEqual(['startTrace', 'abandonTrace', 'startTrace', 'stopTrace']);
    expect(traceSteps('OriginalItemSelection')).toEqual(['startTrace', 'stopTrace']);
  });

  // ".." as a segment would turn the path of an order into that of its parent, so no request to
  // the platform may be made at all.
  it('are not requested with an id that would change the path', async () => {
    await signInWithOrder();
    await openTickets('..');
    expect(screen.getByText(/^Oops!/)).toBeOnTheScreen();
    expect(backend.requests.filter(({ host }) => host === 'platform')).toEqual([]);
  });

  it('leave out refunded, canceled, free, seated, donated and unreadable ones', async () => {
    const seat = { unit_id: '1', description: 'Seat 1', titles: [], labels: [], pairs: [] };
    // Each of the first five has one reason to be left out. The sixth shows that a ticket class id
    // decides about a donation and not the name, which mentions one too.
    const order = testOrder({
      attendees: [
        { refunded: true },
        { cancelled: true },
        { costs: buildCosts(0) },
        { assigned_unit: seat },
        { ticket_class_id: 'Donation-1' },
        { ticket_class_name: 'Entry with donation' },
      ],
    });
    // The `null` stands for an unreadable attendee and must not spoil the others.
    await storage.set(
      'Tickets.Order.5',
      JSON.stringify({ ...order, attendees: [null, ...(order.attendees ?? [])] }),
    );
    await openTickets();
    expect(screen.getByRole('radio')).toHaveTextContent(/Entry with donation/);
  });

  // A press on another ticket moves the selection, and a second press on the same one clears it.
  it('are selected one at a time', async () => {
    await signInWithOrder();
    await openTickets();
    await press(/General/, 'radio');
    await press(/Grandstand/, 'radio');
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/Grandstand/);
    await press(/Grandstand/, 'radio');
    expect(continueButton()).toBeDisabled();
  });

  it('can be several behind the flag, and the one selected first leads', async () => {
    host.state.featureFlags.enable_order_level_changes = true;
    await signInWithOrder();
    await openTickets();
    // General is switched on, off and on again, so by the end Grandstand has been selected for
    // longer and comes first.
    for (const name of [/General/, /Grandstand/, /General/, /General/]) await press(name, 'checkbox');
    expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
    await press('Continue');
    expect(screen.getByText('Maya Lindqvist · €69.12')).toBeOnTheScreen();
  });
});

/**
 * Gives the first ticket of order 5 the type "Front of stage", as the platform would after a
 * completed change. The flow recognizes success by this type and not by an answer from the
 * checkout page.
 */
const changeTicket = () =>
  Object.assign(backend.orders.find('5')?.attendees?.[0] ?? {}, { ticket_class_id: '89000001' });

describe('a change of ticket type', () => {
  // The promise is returned, so Jest waits for the sign-in before each test.
  beforeEach(() => signInWithOrder());
  // What may have been paid for is remembered for the user.
  afterEach(() => signOut());

  it('is reviewed, started and reported', async () => {
    // Drops the events sent so far, because the list at the end has to match completely.
    await forgetAnalytics();
    await openLink('?id=5&canChange=true&canTransfer=true');
    await chooseAndContinue(/Change ticket type/);
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Backstage pass/);
    expect(screen.getByText('Maya Lindqvist • €42.12')).toBeOnTheScreen();
    expect(screen.getByText('Maya Lindqvist • +€53.00')).toBeOnTheScreen();
    // The total is the sum of the lines above it: 40.00 + 3.20 + 5.00 + 4.80 = 53.00. The request
    // further down sends only the 40.00 as the price difference.
    expect(
      screen
        .getAllByText(/^(Additional cost|Fees|Shipping|Taxes|Total|€.*)$/)
        .map(text => text.props.children),
    ).toEqual('Additional cost,€40.00,Fees,€3.20,Shipping,€5.00,Taxes,€4.80,Total,€53.00'.split(','));

    await press('Continue');
    expect(backend.requestsTo(START)[0]).toMatchObject({
      data: {
        eid: '9',
        ticket_id_with_discount_id: '89000002_0',
        team_token: false,
        discount: null,
        price_difference: '40.00',
        transfer_fee: '0.00',
      },
    });
    expect(host.callsOf('NativeNavigation', 'navigateTo')[0]?.[0]).toMatch(
      /checkout-external\?eid=9&transfer=1$/,
    );

    const process = 'ticket';
    // From the choice of the new ticket on, the events also say whether it costs more.
    const priced = { process, more_expensive: 'true' };
    // The order is part of the check: each screen reports its loading before the choice made on
    // it.
    expect(await analytics()).toEqual([
      ['consumer-loaded', {}],
      ['ticket-selected', { process }],
      ['process-continue', { process }],
      ['item-selection-loaded', { process }],
      ['order-received', { process, number_items: '2' }],
      ['item-selected', { process, number_selected: '2' }],
      ['item-continue', { process, number_items: '2', number_selected: '1' }],
      ['new-item-selection-loaded', { process, number_selected: '1' }],
      ['new-items-returned', { process, results_returned: '2' }],
      ['new-item-selected', priced],
      ['ticket-continue', priced],
      ['review-changes-loaded', { ...priced, number_selected: '1' }],
      ['summary-continue', priced],
      ['transfer-confirmed', priced],
    ]);
  });

  it('offers Retry when the ticket types fail to load, and says so when there are none', async () => {
    backend.faults.set(INVENTORY, { status: 403 });
    await openTickets();
    await chooseAndContinue(/General admission/);
    // Answers the next fetch only, ahead of the fault that is still set. "Retry" thus succeeds
    // with an empty list, which must read differently from a failure.
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ tickets: [] }));
    await press('Retry');
    expect(screen.getByText('There are no available ticket types')).toBeOnTheScreen();
    expect(continueButton()).toBeDisabled();
  });

  // The start is still hanging when the user changes. Its late answer must neither open the
  // checkout nor bring back the former user's name.
  it.each([
    ['signs out', () => signOut()],
    ['is replaced by another', () => signIn(people.jonas)],
  ])('starts over, and opens no page, when the user %s', async (_, changeUser) => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    backend.faults.set(START, 'hang');
    await press('Continue');
    await changeUser();
    backend.faults.clear();
    // Gives that late answer the time to arrive before anything is checked.
    await pass();
    expect(screen.queryAllByText(/Maya/, { includeHiddenElements: true })).toHaveLength(0);
    expect(screen.getByRole('radio', { name: /Change ticket type/ })).toBeOnTheScreen();
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([]);
  });

  // A lost connection or a 500 leaves open whether the change was made, whereas a 400 on a first
  // start means that it wasn't. The number is how often the order is loaded.
  it.each([
    ['network', /may have gone through/, 2],
    [{ status: 500 }, /may have gone through/, 2],
    [{ status: 400 }, /hasn't been changed/, 1],
  ] as const)('says after the failure %j what has become of the ticket', async (fault, text, loadCount) => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    const loads = () => backend.requestsTo('GET /orders/5').length;
    // The ticket screen has loaded the order already, so only the difference counts.
    const loadsBefore = loads();
    backend.faults.set(START, fault);
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(text);
    // Every start loads the order once before, and again where nobody knows how it went.
    expect(loads() - loadsBefore).toBe(loadCount);
  });

  // The flow works from the stored copy while the order on the platform is altered behind it. The
  // load before the start has to notice the difference and stop there.
  it.each([
    ['was refunded', (order: StoredOrder) => Object.assign(order?.attendees?.[0] ?? {}, { refunded: true })],
    ['has moved to another event', (order: StoredOrder) => Object.assign(order?.event ?? {}, { id: '10' })],
    [
      'has become a ticket of another type',
      (order: StoredOrder) => Object.assign(order?.attendees?.[0] ?? {}, { ticket_class_id: '89000001' }),
    ],
  ])('is not started for a ticket that %s after the order was saved', async (_, change) => {
    await storage.set('Tickets.Order.5', JSON.stringify(testOrder()));
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    // Alters the backend's own record, and only after the choices were made, so the screens still
    // show the old state.
    change(backend.orders.find('5'));
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(/^Your ticket has changed since/);
    expect(backend.requestsTo(START)).toEqual([]);
    await press('Go back');
    expect(screen.queryByText(/^Oops!/)).toBeNull();
  });

  it('may have gone through when the service names no page to go on at', async () => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    // This answer replaces the fetch itself, so the start never reaches the backend and isn't
    // counted at the end.
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json({ success: true }));
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(/may have gone through/);
    changeTicket();
    // The order now has the new type, so "Retry" closes the flow and starts nothing.
    await press('Retry');
    expect(host.callsOf('NativeNavigation', 'close')).toEqual([['changes']]);
    expect(backend.requestsTo(START)).toEqual([]);
  });

  // Covers the time after the checkout has opened. The flow learns nothing from that page; it
  // looks at the order again once the user is back and closes when the ticket has the new type.
  describe('that was started on the page for paying', () => {
    const pay = changeTicket;
    // True once the host was asked to close a container.
    const hasClosed = () => host.callsOf('NativeNavigation', 'close').length > 0;

    // Gives the flow its focus back and leaves half a second for a first look at the order.
    async function returnFromPage() {
      sendFocus('changes', true);
      await pass(500);
    }

    // Starts a change to "Front of stage", then takes the focus away and lets ten seconds go by,
    // as if the user were on the page.
    beforeEach(async () => {
      await openTickets();
      await chooseAndContinue(/General admission/);
      await chooseAndContinue(/Front of stage/);
      await press('Continue');
      sendFocus('changes', false);
      await pass(10_000);
    });

    it.each<[string, () => Promise<void>]>([
      [
        'in the app',
        async () => {
          pay();
          await returnFromPage();
        },
      ],
      [
        "in the bank's app",
        async () => {
          // The flow has its focus back before the payment is made, so the return to the app has
          // to prompt another look.
          sendFocus('changes', true);
          leaveApp();
          pay();
          await returnToApp(60_000);
          await pass(2000);
        },
      ],
      [
        'while the order lags behind',
        async () => {
          // The first look still finds the old type, so a single look on return wouldn't do.
          await returnFromPage();
          pay();
          await pass(5000);
        },
      ],
      [
        'while the order lags behind for a minute',
        async () => {
          await returnFromPage();
          await pass(60_000);
          pay();
          await pass(20_000);
        },
      ],
      [
        'while the order lags behind for long, and presses "Continue"',
        async () => {
          // After two minutes the user presses "Continue" again. The order is checked before a
          // start, so the flow closes and no second change is begun.
          await returnFromPage();
          await pass(120_000);
          pay();
          await press('Continue');
        },
      ],
      [
        'and comes back to a slow network',
        async () => {
          pay();
          backend.faults.set('GET /orders', 'hang');
          await returnFromPage();
          await pass(30_000);
          backend.faults.clear();
          await pass(500);
        },
      ],
      [
        'and comes back without a network',
        async () => {
          pay();
          await setConnected(false);
          await returnFromPage();
          await pass(60_000);
          // Without a network nothing can be known, so the flow stays open until the connection is
          // back.
          expect(hasClosed()).toBe(false);
          await setConnected(true);
        },
      ],
    ])('closes the flow once the user has paid %s', async (_, payAndReturn) => {
      await payAndReturn();
      expect(host.callsOf('NativeNavigation', 'close')).toEqual([['changes']]);
      expect(screen.queryByRole('alert')).toBeNull();
      // Whichever way the user returns, the change was started exactly once.
      expect(backend.requestsTo(START)).toHaveLength(1);
    });

    // In each case the user has left the review, so the order must not be requested again and a
    // payment must not close anything.
    it.each<[string, () => Promise<void>]>([
      [
        'is back on that page',
        async () => {
          await press('Continue');
          sendFocus('changes', false);
        },
      ],
      ['has gone a step back', () => press('Go back')],
      ['has signed out', () => signOut()],
    ])('closes no flow, and looks no further at the order, while the user %s', async (_, leave) => {
      await returnFromPage();
      await leave();
      const looks = () => backend.requestsTo('GET /orders/5').length;
      // Counted after leaving, so that the looks made before don't matter.
      const looksBefore = looks();
      pay();
      await pass(120_000);
      expect(looks()).toBe(looksBefore);
      expect(hasClosed()).toBe(false);
    });

    it('opens no second page for paying after the flow has closed', async () => {
      await returnFromPage();
      await pass(15_000);
      backend.faults.set(START, 'hang');
      await press('Continue');
      pay();
      await pass(10_000);
      backend.faults.clear();
      await pass(100);
      sendFocus('changes', false);
      await pass(5000);
      expect([hasClosed(), host.callsOf('NativeNavigation', 'navigateTo').length]).toEqual([false, 2]);
    });

    // Looking at the order goes on in the background and must not block the button. A user who
    // turned back without paying gets the page a second time.
    it('can be started again at once by a user who has not paid', async () => {
      await returnFromPage();
      expect(continueButton()).not.toBeBusy();
      await press('Continue');
      expect(host.callsOf('NativeNavigation', 'navigateTo')).toHaveLength(2);
      expect(hasClosed()).toBe(false);
    });

    // Here a 400 doesn't mean that nothing was changed, as it does on a first start: the service
    // may refuse because the earlier attempt succeeded. The order is still watched, and its new
    // type closes the flow.
    it('may have gone through when the service refuses another start, and closes the flow once it has', async () => {
      await returnFromPage();
      backend.faults.set(START, { status: 400 });
      await press('Continue');
      expect(screen.getByRole('alert')).toHaveTextContent(/may have gone through/);
      pay();
      await pass(10_000);
      expect(hasClosed()).toBe(true);
    });

    // Unmounts the whole flow, so only what was remembered outside the screens survives. It picks
    // "Backstage pass" where the first start was for "Front of stage", which shows that the memory
    // holds for the ticket whatever new type is chosen.
    async function beginAnew(ticket = /General admission/) {
      screen.unmount();
      await openTickets();
      await chooseAndContinue(ticket);
      await chooseAndContinue(/Backstage pass/);
    }

    it('may have gone through for a user who leaves the flow and begins the same change anew', async () => {
      await beginAnew();
      expect(screen.getByText(/^Already paid/)).toBeOnTheScreen();
      backend.faults.set(START, { status: 400 });
      await press('Continue');
      expect(screen.getByRole('alert')).toHaveTextContent(/may have gone through/);
    });

    // The warning belongs to one ticket in its old type and to one user. Another ticket, a ticket
    // whose type has changed since, and the next user after a sign-out must all be free of it.
    it.each<[string, () => Promise<void>]>([
      ['another ticket of the order', () => beginAnew(/Grandstand/)],
      [
        'another ticket that the user has gone back to choose',
        async () => {
          await returnFromPage();
          // Two steps back lead from the review past the ticket types to the tickets.
          await press('Go back');
          await press('Go back');
          await chooseAndContinue(/Grandstand/);
          await chooseAndContinue(/Backstage pass/);
          // Changes the first ticket while the user is busy with Grandstand, so the flow must not
          // take it for its own success.
          pay();
        },
      ],
      [
        'the changed ticket',
        async () => {
          pay();
          await beginAnew();
        },
      ],
      [
        'the next user',
        async () => {
          await signOut();
          await signInWithOrder();
          await beginAnew();
        },
      ],
    ])('says nothing about %s', async (_, beginNext) => {
      await beginNext();
      sendFocus('changes', false);
      await returnFromPage();
      await pass(10_000);
      expect(screen.queryByText(/^Already paid/)).toBeNull();
      expect(hasClosed()).toBe(false);
    });
  });

  // The check before a start is a precaution with a limit: nothing is sent while the order hangs,
  // and after 15 seconds the start goes ahead without it.
  it('is started after 15 seconds although the order hangs', async () => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    backend.faults.set('GET /orders', 'hang');
    await press('Continue');
    expect(backend.requestsTo(START)).toEqual([]);
    await pass(15_000);
    expect(backend.requestsTo(START)).toHaveLength(1);
  });

  it('shows the current prices a step back from one that the service no longer offers', async () => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    const ticket = { id: '89000001', ticket_type: 'Front of stage', amount_owed: '15.00' };
    // The two answers are used in this order: the first refuses the start, the second supplies the
    // ticket types that are loaded afterwards with the new price.
    jest
      .spyOn(globalThis, 'fetch')
      .mockResolvedValueOnce(Response.json({ success: false }))
      .mockResolvedValueOnce(Response.json({ tickets: [ticket] }));
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(/price may be different/);
    await press('Go back');
    expect(screen.getByRole('radio', { name: /Front of stage/ })).toHaveTextContent(/€15\.00/);
  });

  // The hanging start was for "Front of stage", but the user has moved on to "Backstage pass". Its
  // answer, which may arrive after the fault is cleared, belongs to a change nobody wants any
  // more.
  it('opens no page for a change that the user has left', async () => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    backend.faults.set(START, 'hang');
    await press('Continue');
    await press('Go back');
    await chooseAndContinue(/Backstage pass/);
    backend.faults.clear();
    await pass();
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([]);
  });

  it('starts once for two presses within one frame, and again once the user is back from the page', async () => {
    await openTickets();
    await chooseAndContinue(/General admission/);
    await chooseAndContinue(/Front of stage/);
    backend.faults.set(START, 'network');
    // `fireEvent` is used directly because `press` would wait in between. Both presses come before
    // the next render, so a disabled button alone couldn't stop the second.
    fireEvent.press(continueButton());
    fireEvent.press(continueButton());
    await pass();
    expect(backend.requestsTo(START)).toHaveLength(1);

    backend.faults.clear();
    await press('Retry');
    await press('Continue');
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toHaveLength(1);
    // After these two seconds a press counts as a new attempt and opens the page again.
    await pass(2000);
    await press('Continue');
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toHaveLength(2);
  });
});
