/*
 * Checks that a ticket can be shown, scanned, shared and cancelled under the conditions met at a
 * venue: no network, a small or folded screen, large type, a forced dark theme, or a host that
 * cannot name the user. The tests set flags, orders and failures in the simulator, open a ticket
 * by its path or from the Tickets tab, and then look at the screen as a scanner would, by reading
 * the code from a screenshot. Offline tests first wait until the ticket is saved or shown, then
 * cut the network and restart, so that what appears must come from the phone's storage.
 */
import type { Simulator } from '../simulator/Simulator';
import { expect, NERVOUS_TAPS, type Phone, test } from './phone';
import { readCode } from './readCode';

/**
 * Ids of orders in the simulated backend. The scanned codes begin with them: ticket 3 of order
 * 7100000001 has the code 71000000013001. The constant stands above the loops because test titles
 * are built from it while the module loads, whereas ticketPath further down is needed only once a
 * test runs.
 */
const orders = {
  threeTickets: '7100000001',
  partlyRefunded: '7100000007',
  firstWithoutBarcode: '7100000002',
  free: '7100000003',
  onlineWithoutLink: '7100000005',
  pendingForm: '7100000009',
};

for (const { flow, offlineAccess } of [
  { flow: 'saved tickets first', offlineAccess: true },
  { flow: 'the legacy flow', offlineAccess: false },
]) {
  test(`each ticket shows its code and its check-in time, also without a network (${flow})`, async ({
    phone,
  }) => {
    // The flags are set before signInAndOpen, which starts the app, so that the first start
    // already follows the chosen flow.
    await phone.control((simulator, enabled) => {
      simulator.setFlag('enable_offline_ticket_access_v2', enabled);
      simulator.setFlag('enable_ticket_check_in_time', true);
    }, offlineAccess);
    await signInAndOpen(phone, orders.threeTickets);
    await phone.see('General admission · Check in time: 5:00pm – 9:00pm');
    await seeCodes(phone);
    await phone.see('Grandstand - Block B, Row 12, Seat 7 · Check in time: Anytime');

    await phone.control(simulator => simulator.setOnline(false));
    // The restart drops what the app held in memory, so the codes seen next cannot come from the
    // earlier screen.
    await phone.restart({ path: ticketPath(orders.threeTickets) });
    await phone.see('Organized by');
    await seeCodes(phone);
    // The check-in time is expected online only; after the offline start the ticket shows without
    // it.
    await expect(phone.screen.getByText('Check in time')).toHaveCount(0);
  });
}

test('a ticket is there without a network although nobody has opened its tab', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  await phone.control(simulator => simulator.host.navigation.mountTab('Tickets'));
  // Saving goes on in the background, so the test waits for the order id in the storage. Going
  // offline sooner could cut off the request that brings the ticket.
  await expect
    .poll(() => phone.storedTexts(), { message: 'the ticket is saved' })
    .toContain(orders.threeTickets);
  await phone.control(simulator => simulator.setOnline(false));
  await phone.restart({ tab: 'Tickets' });
  await phone.see('Harbour Lights Festival');
});

test('a ticket stays when the host reports a sign-out until it has read the keychain', async ({ phone }) => {
  await phone.start({ user: 'maya', tab: 'Tickets' });
  await phone.see('Harbour Lights Festival');
  await expect
    .poll(() => phone.storedTexts(), { message: 'the ticket is saved' })
    .toContain(orders.threeTickets);
  await phone.control(simulator => simulator.setOnline(false));
  await phone.restart({ tab: 'Tickets' }, ({ host }) => {
    // The first call reports a sign-out, answers true only 300 ms later, and removes this override
    // on its way. Later calls therefore reach the simulator's usual answer. In between, the app
    // has an event that says signed out and no answer yet that says otherwise, and the ticket must
    // survive that gap.
    host.override('AuthenticationBridge', 'isAuthenticated', async () => {
      host.send('authenticationStateEvent', { isAuthenticated: false });
      await new Promise(resolve => setTimeout(resolve, 300));
      host.restore('AuthenticationBridge', 'isAuthenticated');
      return true;
    });
    host.override('UserProfileBridge', 'getUser', () => Promise.reject(new Error('no network')));
  });
  await phone.see('Harbour Lights Festival');
});

test('a host that cannot name the user offline takes no ticket from them', async ({ phone }) => {
  const path = ticketPath(orders.threeTickets);
  await phone.start({
    user: 'maya',
    path,
    flags: { enable_offline_ticket_access_v2: true },
    clock: true,
  });
  await phone.see('Organized by');
  await expect
    .poll(() => phone.storedTexts(), { message: 'the ticket is saved' })
    .toContain(orders.threeTickets);
  await phone.control(simulator => simulator.setOnline(false));
  // Both ways to learn who the user is fail: the profile and the token. The function is handed to
  // restart, so that the new start meets the failures.
  const fail = ({ host }: Simulator) => {
    host.override('UserProfileBridge', 'getUser', () => Promise.reject(new Error('no network')));
    host.override('AuthenticationBridge', 'getAuthenticationToken', () =>
      Promise.reject(new Error('expired')),
    );
  };

  // The second round starts from whatever the first renewal has left in the storage, and brings
  // yet another token.
  for (const token of ['renewed', 'renewed again']) {
    await phone.restart({ path }, fail);
    await phone.see('Organized by');
    // The host recovers first and sends its events afterwards, so that an app which reacts by
    // asking again gets the user and the new token.
    await phone.control(({ host }, authToken) => {
      host.restore('UserProfileBridge', 'getUser');
      host.restore('AuthenticationBridge', 'getAuthenticationToken');
      if (host.state.user) host.state.user.token = authToken;
      host.send('authenticationStateEvent', { isAuthenticated: true, authToken });
      host.send('userProfileEvent', {});
    }, token);
    // A removal set off by the events could come late, so a second passes before the ticket is
    // looked for again.
    await phone.passTime(1000);
    await phone.see('Organized by');
  }

  await phone.restart({ tab: 'Tickets' }, fail);
  await phone.see('Harbour Lights Festival');
});

for (const order of [orders.threeTickets, orders.partlyRefunded]) {
  test(`the smallest phone shows the whole code, also offline and in large type (order ${order})`, async ({
    phone,
  }) => {
    await phone.page.setViewportSize({ width: 320, height: 568 });
    await phone.control(simulator => simulator.setFlag('enable_offline_ticket_access_v2', true));
    await signInAndOpen(phone, order);
    const code = phone.screen.getByRole('img', { name: 'QR Code' }).first();
    // Counts the pixels of the code that lie below the tab bar's upper edge. A code at y 300 with
    // a height of 250 ends at 550; with the bar at 519, 31 pixels are hidden. A code that ends
    // above the bar gives a negative difference, which becomes 0. If the bar is not found, its
    // edge counts as 0 and the result is the code's whole lower end, so the check fails.
    const hidden = async () => {
      const [{ y = 0, height = 0 } = {}, bar] = await Promise.all([
        code.boundingBox().then(box => box ?? {}),
        phone.tabBar.boundingBox(),
      ]);
      return Math.max(0, y + height - (bar?.y ?? 0));
    };
    await expect.poll(hidden).toBe(0);

    await phone.control(simulator => {
      simulator.setOnline(false);
      simulator.setFontScale(2);
    });
    // The offline notice takes room as well, so the code is measured once it shows.
    await phone.see('You’re offline');
    await expect.poll(hidden).toBe(0);

    await phone.control(simulator => simulator.setFontScale(1));
    await phone.page.setViewportSize({ width: 360, height: 605 });
    await expect.poll(hidden).toBe(0);
  });
}

test('a dark theme that the phone forces on the app leaves the code readable', async ({ phone }) => {
  await signInAndOpen(phone, orders.free);
  // It turns the background of views black, and spares drawings.
  await phone.screen.getByRole('img', { name: 'QR Code' }).evaluate(code => {
    // Walks from the code up to the root element, whose parentElement is null. The inline style
    // wins over ordinary style sheet rules, so each element on the way gets a black background,
    // while what is drawn inside the code keeps its colours.
    for (let view: HTMLElement | SVGElement | null = code; view; view = view.parentElement)
      view.style.backgroundColor = '#000';
  });
  await expect.poll(() => scannedCode(phone)).toBe(`${orders.free}1001`);
});

test('the dots of forty tickets stay inside the card', async ({ phone }) => {
  await phone.control(({ backend }, id) => {
    const attendees = backend.orders.find(id)?.attendees ?? [];
    const [first] = attendees;
    // Copies the first attendee until there are forty. The length at the time of the copy is
    // appended to the id, which keeps the ids distinct: starting from three tickets, the suffixes
    // run from 3 to 39. An unknown order has no first attendee, so the loop does not run, and the
    // count of dots below fails.
    while (first && attendees.length < 40) attendees.push({ ...first, id: `${first.id}${attendees.length}` });
  }, orders.threeTickets);
  await signInAndOpen(phone, orders.threeTickets);
  const dots = phone.screen.getByTestId('carousel-dot');
  await expect(dots).toHaveCount(40);
  const width = phone.page.viewportSize()?.width ?? 0;
  // Counts the dots that reach into the outer 16 pixels on either side. In a window 390 wide, a
  // dot counts if it starts left of 16 or ends right of 374. The right limit is passed as an
  // argument because the callback runs in the page and cannot see the test's variables.
  const overhang = () =>
    dots.evaluateAll(
      (all, right) =>
        all.map(dot => dot.getBoundingClientRect()).filter(box => box.left < 16 || box.right > right).length,
      width - 16,
    );
  await expect.poll(overhang).toBe(0);
});

test('a ticket stays in sight when the window gets shorter, and when the one before it is refunded', async ({
  phone,
}) => {
  await phone.start({ user: 'maya', path: ticketPath(orders.threeTickets), clock: true });
  await phone.see('Organized by');
  await swipeTo(phone, /Ticket 2 of 3/);
  await swipeTo(phone, /Ticket 3 of 3/);
  // Its dot is full once the pager has come to rest.
  await expect(phone.screen.getByTestId('carousel-dot').last()).toHaveCSS('opacity', '1');
  // A ratio of 1 demands the whole text in view, so a pager that keeps its old offset after the
  // resize and cuts the ticket off would fail.
  await phone.page.setViewportSize({ width: 390, height: 600 });
  await expect(phone.screen.getByText(/Ticket 3 of 3/)).toBeInViewport({ ratio: 1 });

  await phone.control(({ backend }, id) => {
    // With the first of three tickets refunded, the one that was third has to be found as the
    // second of two.
    const [first] = backend.orders.find(id)?.attendees ?? [];
    if (first) first.refunded = true;
  }, orders.threeTickets);
  await phone.press('Order details');
  await phone.passTime(11_000);
  await phone.goBack();
  await phone.page.mouse.wheel(0, -1000);
  await expect(phone.screen.getByText(/Ticket 2 of 2/)).toBeInViewport({ ratio: 1 });
});

test("a ticket's texts stay inside the card when the phone is folded", async ({ phone }) => {
  await phone.page.setViewportSize({ width: 884, height: 1000 });
  await signInAndOpen(phone, orders.firstWithoutBarcode);
  await phone.page.setViewportSize({ width: 344, height: 882 });
  const text = phone.screen.getByText("The organizer isn't offering electronic tickets right now.").first();
  // The text may still be moving after the fold, hence the poll. While it has no box the value is
  // undefined, which does not pass either.
  await expect.poll(async () => (await text.boundingBox())?.x).toBeGreaterThan(16);
});

test('the chosen ticket is shared as a picture', async ({ phone }) => {
  await signInAndOpen(phone, orders.threeTickets);
  await phone.press('Share');
  await phone.screen.getByRole('button', { name: /^Ticket\s+3/ }).click();
  // The picture is read before shared is called, as that presses the sheet's own button. Its
  // source is a data URL, and what follows 'base64,' is the PNG that readCode decodes.
  const url = (await phone.page.getByRole('img', { name: 'Shared file' }).getAttribute('src')) ?? '';
  const { filename } = await shared(phone);
  expect(filename).toBe('Quorvia-ticket-Harbour Lights Festival.png');
  expect(readCode(Buffer.from(url.split('base64,')[1] ?? '', 'base64'))).toBe(`${orders.threeTickets}3001`);
});

test('a ticket for an online event is shared as an invitation', async ({ phone }) => {
  await signInAndOpen(phone, orders.onlineWithoutLink);
  await phone.press('Download ticket');
  const { title, message } = await shared(phone);
  expect(title).toBe('Poetry at Noon');
  // Both offsets are accepted, since a zone with daylight saving time is at GMT-7 or GMT-8
  // depending on the date.
  expect(message).toMatch(
    /^Join me for an amazing event \n\nPoetry at Noon \n\w+ \d+, \d{4} - From 9am to 9:30am \(GMT-[78]\) \n\nhttps:\S+$/,
  );
});

test('a free order is cancelled, after the platform refused it once', async ({ phone }) => {
  await signInAndOpen(phone, orders.free);
  // The failure is given for the beginning of the path and so also meets the request to
  // /orders/:id/cancel.
  await phone.control(simulator => simulator.fail('POST /orders', { statusCode: 400 }));
  await cancel(phone);
  await phone.see('Order cancellation failed');
  // A refused cancellation must leave the ticket usable, so its code is scanned again.
  await expect.poll(() => scannedCode(phone)).toBe(`${orders.free}1001`);

  await phone.control(simulator => simulator.mend());
  await cancel(phone);
  await phone.see('Cancellation complete');
  await expect(phone.screen.getByRole('img', { name: 'QR Code' })).toBeHidden();
  await expect(phone.screen.getByRole('button', { name: 'Cancel order' })).toBeHidden();
  await expect(phone.button('Share')).toBeHidden();
});

test("fast taps on the button to cancel don't confirm it", async ({ phone }) => {
  await signInAndOpen(phone, orders.free);
  for (const taps of NERVOUS_TAPS) {
    // Aligning the button with the lower edge gives each round the same starting position,
    // whatever the round before has scrolled.
    await phone.button('Cancel order').evaluate(button => button.scrollIntoView({ block: 'end' }));
    await phone.tapFast('Cancel order', { ...taps, fromTop: 0.9 });
    await phone.see('Are you sure you want to cancel this order?');
    await phone.press('close');
  }
  // The requests are looked at after all rounds, so a single confirmation in any of them fails the
  // test.
  const cancellations = await phone.control(({ backend }) => backend.requestsTo('POST /orders/:id/cancel'));
  expect(cancellations).toEqual([]);
});

test('a ticket with open questions shows its code once they are answered', async ({ phone }) => {
  // signInAndOpen puts its argument into the path as it is, so this opens
  // /tickets/TicketDetails?order_id=7100000009&needsAdditionalInfo=true.
  await signInAndOpen(phone, `${orders.pendingForm}&needsAdditionalInfo=true`);
  const questions = phone.screen.getByRole('dialog');
  await expect(questions).toBeVisible();
  // Another ticket opens on top while the questions show. They must not cover it, and must be back
  // on return; only the second step back closes them.
  await phone.control((simulator, path) => simulator.open(path), ticketPath(orders.free));
  await expect(questions).toBeHidden();
  await phone.goBack();
  await expect(questions).toBeVisible();
  await phone.goBack();
  await expect(questions).toBeHidden();
  await expect(phone.screen.getByRole('img', { name: 'QR Code' })).toBeVisible();
  // The picture is on the screen and still named QR Code, but a scanner must get nothing from it
  // until the questions are answered.
  expect(await scannedCode(phone)).toBeUndefined();
  await expect(phone.button('Share')).toBeHidden();

  await phone.press('View');
  const frame = phone.page.locator('iframe');
  const page = frame.contentFrame();
  await page.getByLabel('name badge').fill('Maya');
  await page.getByLabel('cannot eat').fill('Nothing');
  // The page has to be within reach above the keyboard, to its end.
  const heightOf = async () => (await frame.boundingBox())?.height ?? 0;
  // Measured before the keyboard appears, as the value to compare with.
  const fullHeight = await heightOf();
  await phone.control(simulator => simulator.showKeyboard(true));
  await expect.poll(heightOf).toBeLessThan(fullHeight);
  await frame.hover(); // once the sheet has come to rest: a press on a moving page is lost
  await page.getByRole('button', { name: 'Continue' }).click();
  await phone.control(simulator => simulator.showKeyboard(false));
  await expect(questions).toBeHidden();
  await expect.poll(() => scannedCode(phone)).toBe(`${orders.pendingForm}1001`);
});

async function signInAndOpen(phone: Phone, order: string) {
  // The app starts with this path, so whatever a test changes in the simulator beforehand is in
  // force from the first request.
  await phone.start({ user: 'maya', path: ticketPath(order) });
  await phone.see('Organized by');
}

const ticketPath = (order: string) => `/tickets/TicketDetails?order_id=${order}`;

/** Two tickets with a code, and between them one without. */
async function seeCodes(phone: Phone) {
  await expect.poll(() => scannedCode(phone)).toBe(`${orders.threeTickets}1001`);
  await swipeTo(phone, /Ticket 2 of 3/);
  await phone.see('Your ticket is confirmed');
  // A poll is needed here too, since the previous ticket's code may still be partly in the picture
  // just after the swipe.
  await expect.poll(() => scannedCode(phone)).toBeUndefined();
  await swipeTo(phone, /Ticket 3 of 3/);
  await expect.poll(() => scannedCode(phone)).toBe(`${orders.threeTickets}3001`);
}

/** The user holds the phone under a scanner. */
const scannedCode = async ({ page }: Phone) => readCode(await page.screenshot());

async function swipeTo(phone: Phone, ticket: RegExp) {
  // Wheel events go to what lies under the mouse, so it is first moved onto the pager. Waiting for
  // the whole text keeps a following swipe from starting before this one has arrived.
  await phone.page.mouse.move(195, 400);
  await phone.page.mouse.wheel(300, 0);
  await expect(phone.screen.getByText(ticket)).toBeInViewport({ ratio: 1 });
}

async function cancel(phone: Phone) {
  await phone.press('Cancel order');
  await phone.press('Confirm cancellation');
}

/** What the share sheet was given. */
async function shared({ page }: Phone): Promise<Record<'title' | 'message' | 'filename', string>> {
  const sheet = page.getByRole('alertdialog', { name: 'Share' });
  // The sheet shows the shared content as JSON. A missing text becomes an empty string, which
  // JSON.parse rejects, so the test fails here and not later on an undefined field. The text is
  // read before the button is pressed.
  const content = JSON.parse((await sheet.getByRole('paragraph').textContent()) ?? '');
  await sheet.getByRole('button', { name: 'Share' }).click();
  return content;
}
