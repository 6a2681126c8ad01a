/*
 * Plays a user's way through the host app, with simulated network, focus and clock, and checks
 * that the phone ends up with the current upcoming orders. Each entry of `ways` changes an order
 * on the backend at an awkward moment; `findAtTheDoor` then cuts the network and reads that order
 * from the opened ticket, the list and the details. Later tests count requests and follow late
 * responses, ended events and a change of user. Time moves only where a helper lets it, so the
 * order of the steps and their waits are part of each case.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { pause, storage } from 'attendee-common';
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
import { backend, buildBarcode, buildOrder, eventTimes, people } from 'simulator/services';
import { TicketsRoot } from '../../TicketsRoot';
import { chooseOfflineAccess, holdResponse, TicketsScreen } from '../../testing';
import type { ClientOrder } from '../orders/ClientOrder';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

const { noor, jonas } = people;
/**
 * The same name serves to set faults and to count requests.
 */
const LIST = 'GET /users/me/orders';
const MINUTE = 60_000;

jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();

const timesIn = (day: number) => eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 });

/**
 * Putting an id a second time stands for a change to that order, such as another day or a new
 * code.
 */
function put(id: string, day: number, code: string) {
  const event = { ...timesIn(day), name: { text: `Event ${id}` } };
  backend.orders.add(noor.id, buildOrder({ id, event, attendees: [{ barcodes: [buildBarcode(code)] }] }));
}

/** The platform reads its data at once, and responds later. */
function delayResponses(milliseconds: number) {
  // Taken before the spy replaces it; otherwise the mock would call itself.
  const respond = backend.platform;
  const platform = jest.spyOn(backend, 'platform').mockImplementation(async (...request) => {
    // The answer is fixed before the pause, so an order bought during the pause is missing from
    // it.
    const response = await respond(...request);
    await pause(milliseconds);
    return response;
  });
  // Requests already under way keep their delay; only later ones are answered at once.
  return () => platform.mockRestore();
}

const buy = () => put('2', 1, 'bought');

async function mountRoot(initialRoute?: string) {
  render(<TicketsRoot identifier="tickets" initialRoute={initialRoute} />);
  sendFocus('tickets', true);
  await pass(1000);
}

async function open(route: string) {
  act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'tickets', route }));
  await pass(500);
}

/** The user goes from one container to another. */
async function go(from: string, to: string) {
  // The old container loses focus before the new one gains it, so for a moment none has it.
  sendFocus(from, false);
  sendFocus(to, true);
  await pass(500);
}

/** The user has left the tab long enough for its list to be old. */
async function browseForAMinute() {
  // The list is loaded while the tab has focus, and then ages for a minute behind another one.
  await mountRoot();
  await go('tickets', 'home');
  await pass(MINUTE);
}

/** The user puts the phone away. Responses and stored data still arrive there, but Android runs no timer, however short. */
async function putAway(meanwhile = () => {}) {
  leaveApp();
  // What was under way when the app was left settles first, so that `meanwhile` meets an app at
  // rest. The second run handles what `meanwhile` has set off.
  await runWithoutTimers();
  meanwhile();
  await runWithoutTimers();
}

const runWithoutTimers = () =>
  act(async () => {
    // Each turn lets waiting promises go on but moves no clock, so whatever needs a timeout stays
    // undone. The 1000 turns leave room for long chains of promises.
    for (let turn = 0; turn < 1000; turn++) await null;
  });

async function beAway(meanwhile = () => {}) {
  await putAway(meanwhile);
  // The change made in `meanwhile` is a minute old on return, and the half second after it is all
  // the time the app gets to fetch it.
  await returnToApp(MINUTE);
  await pass(500);
}

const BOUGHT = ['2', 1, 'bought'] as const;

/** What happens to the order, and its day and code afterwards. */
const ways: Record<string, [happen: () => Promise<void>, expected: readonly [string, number, string]]> = {
  'is bought on the web, by a user who comes back on another tab': [
    async () => {
      await mountRoot();
      await go('tickets', 'home');
      await beAway(buy);
    },
    BOUGHT,
  ],
  "is bought in the host's checkout, by a user who puts the phone away on its last page": [
    async () => {
      await mountRoot();
      await go('tickets', 'home');
      await go('home', 'checkout');
      await pass(MINUTE);
      buy();
      // `findAtTheDoor` puts the phone away right after this, so the order has to arrive within
      // the half second that `go` lets pass.
      await go('checkout', 'confirmation');
    },
    BOUGHT,
  ],
  "is bought within seconds in the host's checkout": [
    async () => {
      // The way to the checkout already asks for the list, and the purchase follows half a second
      // later. The next request may have to wait out its five seconds, for which the last step
      // leaves time.
      await browseForAMinute();
      await go('home', 'checkout');
      buy();
      await go('checkout', 'confirmation');
      await pass(5000);
    },
    BOUGHT,
  ],
  "is bought within seconds in the host's checkout, by a user who puts the phone away at once": [
    async () => {
      await browseForAMinute();
      await go('home', 'checkout');
      buy();
      await go('checkout', 'confirmation');
      // No timer runs from here on, so the order must not depend on a refresh that is still
      // waiting for its turn.
      await putAway();
    },
    BOUGHT,
  ],
  "is bought within seconds in the host's checkout, by a user who leaves before the list from before has come":
    [
      async () => {
        await browseForAMinute();
        // The list asked for on the way to the checkout is held back and arrives only once the
        // phone is away. It is older than the purchase, so its arrival alone does not bring the
        // order.
        const release = holdResponse();
        await go('home', 'checkout');
        buy();
        await go('checkout', 'confirmation');
        await putAway(release);
      },
      BOUGHT,
    ],
  "is listed only seconds after it was paid for, when the phone is put away on the checkout's last page": [
    async () => {
      await browseForAMinute();
      const release = delayResponses(100);
      await go('home', 'confirmation');
      await pass(10_000);
      release();
      // The order appears only after ten seconds on the last page, too late for the requests made
      // there. Leaving the app has to bring one more look at the list.
      buy();
      await putAway();
    },
    BOUGHT,
  ],
  "is bought within seconds in the host's checkout, while each response takes six": [
    async () => {
      await browseForAMinute();
      // Six seconds are longer than the five between two requests. The list asked for at the start
      // is read before the purchase at 3.5 seconds and arrives without it; a second one needs
      // another six, which the 15 seconds below cover.
      const release = delayResponses(6000);
      await go('home', 'checkout');
      await pass(3000);
      buy();
      await go('checkout', 'confirmation');
      await pass(15_000);
      release();
    },
    BOUGHT,
  ],
  'is bought in a checkout of which the host says nothing': [
    async () => {
      await browseForAMinute();
      // Only the loss and return of focus on 'home' hint at the checkout, and no time passes
      // between them.
      sendFocus('home', false);
      buy();
      sendFocus('home', true);
      await pass(500);
    },
    BOUGHT,
  ],
  'is bought while the list from before is still on its way': [
    async () => {
      await browseForAMinute();
      const release = holdResponse();
      await go('home', 'checkout');
      await pass(12_000);
      buy();
      await go('checkout', 'confirmation');
      // The old list comes last, after the purchase and the change of page, and must not be what
      // stays saved.
      release();
      await pass(500);
    },
    BOUGHT,
  ],
  'is bought on the web, by a user who left during a request that hangs': [
    async () => {
      await browseForAMinute();
      // Nobody releases this response, so an update that waits for the running request would never
      // come.
      holdResponse();
      await go('home', 'event page');
      await beAway(buy);
    },
    BOUGHT,
  ],
  'is bought on the web while the phone has no network, and gets one behind another tab': [
    async () => {
      await mountRoot();
      await go('tickets', 'home');
      await setConnected('no internet');
      await pass(MINUTE);
      buy();
      // Only the network changes here, neither focus nor app state, so its return alone must set
      // off the update.
      await setConnected(true);
      await pass(500);
    },
    BOUGHT,
  ],
  'was bought before the app started, by a user who never opens the tab': [
    async () => {
      buy();
      await mountRoot();
      await go('tickets', 'home');
    },
    BOUGHT,
  ],
  'was bought by a user who signs in on another tab': [
    async () => {
      // Undoes the sign-in of `beforeEach`, so that the root starts as a guest's and the account
      // comes while another tab has focus.
      await signOut();
      buy();
      await mountRoot();
      await go('tickets', 'profile');
      await pass(MINUTE);
      await signIn(noor);
      await pass(500);
    },
    BOUGHT,
  ],
  'is bought on the web while the root shows a ticket that a link has opened alone': [
    async () => {
      // The root starts on a single ticket instead of the list, and the upcoming orders must be
      // kept up to date all the same.
      await mountRoot('TicketDetails?order_id=1');
      await beAway(buy);
    },
    BOUGHT,
  ],
  'is moved on the web page to which the ticket changes lead': [
    async () => {
      await mountRoot();
      await open('TicketDetails?order_id=1');
      await open('TicketChanges?id=1');
      await go('tickets', 'web page');
      await pass(MINUTE);
      // The same order gets another day and code, so a copy that is merely present would not pass.
      put('1', 5, 'moved');
      await go('web page', 'tickets');
    },
    ['1', 5, 'moved'],
  ],
  'gets a new code behind another tab, after a link has opened it alone': [
    async () => {
      await mountRoot('TicketDetails?order_id=1');
      await go('tickets', 'home');
      await beAway(() => put('1', 2, 'reissued'));
    },
    ['1', 2, 'reissued'],
  ],
};

/** The phone was put away meanwhile. Once in the running app, and once after a restart. */
async function findAtTheDoor(id: string) {
  // The network goes while the phone is away and the app returns an hour later, so whatever is
  // shown from here on was on the phone before.
  leaveApp();
  await setConnected(false);
  await returnToApp(60 * MINUTE);
  await go('home', 'tickets');
  await open('MyTickets');
  // More than one match is possible, and the last one is pressed. Without a match the press goes
  // to the root, and the missing code fails the comparison later.
  fireEvent.press(screen.getAllByRole('button', { name: new RegExp(`Event ${id}`) }).at(-1) ?? screen.root);
  await pass(1000);
  const code = screen.UNSAFE_root.findAll(({ props }) => typeof props.barcode === 'string').at(-1)?.props
    .barcode;
  // The root goes first, so the hooks below have to find the order without it.
  screen.unmount();

  const { result } = renderHook(
    () => ({
      listed: useOrders({ isPulling: false }).orders.find(order => order.id === id),
      opened: useOrderDetails({ order: id }).orderDetail,
    }),
    { wrapper: TicketsScreen },
  );
  await pass(500);
  return { code, listed: startAndCode(result.current.listed), opened: startAndCode(result.current.opened) };
}

/**
 * A missing order gives two undefined values instead of an error, so a failed comparison shows
 * which of the places lacked it.
 */
const startAndCode = (order?: ClientOrder) => [
  order?.event.start.utc,
  order?.attendees[0]?.barcodes?.[0]?.barcode,
];

/** The screens keep their queries for the app's run. */
afterEach(signOut);

describe.each([true, false])('with offline access: %s', offlineAccess => {
  beforeEach(async () => {
    // The choice and the first order must be in place before the sign-in, which may already start
    // to load.
    chooseOfflineAccess(offlineAccess);
    put('1', 2, 'old');
    await signIn(noor);
  });

  it.each(Object.keys(ways))('has a ticket at the door, without a network, that %s', async way => {
    const [happen, [id, day, code]] = ways[way] as (typeof ways)[string];
    await happen();
    const saved = [timesIn(day).start.utc, code];
    // All three places must agree on the code, and the list and the details also on the start: a
    // new code beside an old date would fail.
    expect(await findAtTheDoor(id)).toEqual({ code, listed: saved, opened: saved });
  });

  it.each([
    ['every five seconds', async () => {}, 1, 2],
    ['every five seconds, also when that fails', async () => backend.faults.set(LIST, { status: 503 }), 1, 2],
    ['never, for a guest', signOut, 0, 0],
    ['never, without a network', () => setConnected(false), 0, 0],
  ])(
    'asks for the upcoming orders %s, and for nothing else, while the user leafs through other screens',
    async (_how, prepare, count, countLater) => {
      // Starting on a ticket's details gives the app a reason to ask for that single order too,
      // which the total count below would reveal.
      await mountRoot('TicketDetails?order_id=1');
      await go('tickets', 'home');
      await pass(MINUTE);
      await prepare();
      // Emptied after `prepare`, so that requests made by signing out or losing the network don't
      // count.
      backend.requests = [];
      // Six changes of page at half a second each take three seconds, less than the five between
      // requests, so one request goes out at first.
      for (const page of ['event', 'organizer', 'guide']) {
        await go('home', page);
        await go(page, 'home');
      }
      expect(backend.requestsTo(LIST)).toHaveLength(count);
      expect(backend.requests).toHaveLength(count);
      // The changes during the wait lead to one more request together. After that nobody moves,
      // and ten seconds bring no third.
      await pass(10_000);
      expect(backend.requestsTo(LIST)).toHaveLength(countLater);
    },
  );

  it('lists what a late response brings after the return, while all later requests hang', async () => {
    await mountRoot();
    await go('tickets', 'home');
    buy();
    // The order is bought before the request, so the held response contains it.
    const release = holdResponse();
    await go('home', 'tickets');
    // From now on no other request can bring the order, so only the held response can make it
    // appear.
    backend.faults.set(LIST, 'hang');
    leaveApp();
    await returnToApp(MINUTE);
    release();
    await pass(500);
    expect(screen.getByRole('button', { name: /Event 2/ })).toBeOnTheScreen();
  });

  describe("when last night's event is over", () => {
    async function list(tab: 'Upcoming' | 'Past') {
      fireEvent.press(screen.getByRole('tab', { name: `${tab} events` }));
      await pass(100);
      return ['Event 1', 'Event 2'].filter(title =>
        screen.queryByRole('button', { name: new RegExp(title) }),
      );
    }
    const lists = async () => [await list('Upcoming'), await list('Past')];

    async function comeBackAfterEvent() {
      await putAway();
      // The time away is counted from the present clock, so the return falls one minute after the
      // end of the event on day 1, while the one on day 2 is still to come.
      await returnToApp(Date.parse(timesIn(1).end.utc) + MINUTE - Date.now());
      await pass(500);
    }

    it.each([
      ['is gone', () => setConnected(false)],
      ['hangs', async () => backend.faults.set(LIST, 'hang')],
    ])(
      "lists its ticket among the past ones once the user comes back, and tonight's, which the phone could not save, as the next, when the network %s",
      async (_how, loseNetwork) => {
        put('2', 1, 'last night');
        // Every write fails, so the orders exist only in the running app's memory when the network
        // is lost.
        const full = jest.spyOn(storage, 'multiSet').mockRejectedValue(new Error('disk full'));
        await mountRoot();
        await pass(MINUTE);
        await loseNetwork();
        await comeBackAfterEvent();
        full.mockRestore();
        expect(await lists()).toEqual([['Event 1'], ['Event 2']]);
      },
    );

    it('moves its ticket while the user looks only when the upcoming list is refreshed', async () => {
      put('2', 1, 'last night');
      await mountRoot();
      await pass(MINUTE);
      // Sets the clock past the end of the event without leaving the app, so neither a return nor
      // a change of focus prompts a refresh.
      jest.setSystemTime(Date.parse(timesIn(1).end.utc) + MINUTE);
      await pass(MINUTE);
      // The ended event still stands among the upcoming ones after a minute of looking; only the
      // change of tabs below moves it.
      expect(await lists()).toEqual([['Event 1', 'Event 2'], []]);
      await go('tickets', 'home');
      await go('home', 'tickets');
      expect(await lists()).toEqual([['Event 1'], ['Event 2']]);
    });

    it('still says so if there are no tickets and no network', async () => {
      // The only order is taken back before the start, so the list is known to be empty before the
      // network goes.
      backend.orders.withdraw(noor.id, '1');
      await mountRoot();
      await pass(MINUTE);
      await setConnected(false);
      await comeBackAfterEvent();
      expect(screen.getByText("Your schedule's pretty open")).toBeOnTheScreen();
    });
  });

  it('saves nothing in the name of a user whom the host replaces without a sign-out', async () => {
    await mountRoot();
    // No `signOut` comes before this, so the change of account is the only sign that the first
    // user's data must go.
    await signIn(jonas);
    // Leaves a minute for delayed writes, which could otherwise bring back the first user's
    // entries unnoticed.
    await pass(MINUTE);
    const keys = await storage.getAllKeys();
    expect(keys.filter(key => key.includes(`:${noor.id}:`))).toEqual([]);
  });
});
