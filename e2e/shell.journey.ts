/*
 * Checks how tabs, stacks, paths and the back action work together. Each test begins with a start
 * that has the probes on, whose screens print their root and route, such as "Discovery: Second",
 * so that the text alone tells where the app is. The helpers at the end type into the path field
 * of the latest screen and read which paths were handed to the host.
 */
import { expect, type Phone, test } from './phone';

test.beforeEach(({ phone }) => phone.start({ probes: true }));

test('the tab bar switches between mounted roots, and each keeps its state', async ({ phone }) => {
  await phone.press('Push Second');
  await phone.see('Discovery: Second');
  // The text is left unsent on purpose: it lives only in the field, so finding it again shows that
  // the root was kept and not built anew.
  await pathField(phone).fill('/half/typed');
  await phone.tapTab('Tickets');
  await phone.see('Tickets: First');
  await phone.tapTab('Saved');
  await phone.see('SavedEvents: First');

  await phone.tapTab('Discover');
  await phone.see('Discovery: Second');
  await expect(pathField(phone)).toHaveValue('/half/typed');
  // The roots stand in the order of their first visit. Coming back to Discover adds no fourth.
  expect(await phone.control(simulator => simulator.roots.map(({ root }) => root))).toEqual([
    'Discovery',
    'Tickets',
    'SavedEvents',
  ]);
});

test('a second tap on the Discover tab reaches its screen, one on another tab does not', async ({
  phone,
}) => {
  await phone.see('In view');
  await phone.tapTab('Discover');
  await phone.see('Discover tapped again: 1');
  // The first tap switches to Tickets, the second repeats it, and the third only switches back, so
  // the count stays at 1. The next tap finds Discover in view already and makes it 2.
  await phone.tapTab('Tickets');
  await phone.tapTab('Tickets');
  await phone.tapTab('Discover');
  await phone.see('Discover tapped again: 1');
  await phone.tapTab('Discover');
  await phone.see('Discover tapped again: 2');
});

test('a path of the stack is followed in place, any other opens through the host', async ({ phone }) => {
  await openPath(phone, '/Second?from=home');
  await phone.see('Discovery: Second');
  await phone.see('{"from":"home"}');
  expect(await navigatedTo(phone)).toEqual([]);

  await openPath(phone, '/friends/Second');
  await phone.see('SocialGraph: Second');
  await phone.see('In view');
  // The friends screen lay above the stack, so going back uncovers the screen that was pushed
  // before.
  await phone.goBack();
  await phone.see('Discovery: Second');
  await phone.see('In view');

  await openPath(phone, '/event?id=12&aff=discover');
  await expect(phone.screen.getByRole('region', { name: 'Native screen' })).toContainText(
    '/event?id=12&aff=discover',
  );
  await phone.press('Close');
  await phone.see('In view');
  // "/Second" is missing from the list because the stack followed it by itself.
  expect(await navigatedTo(phone)).toEqual(['/friends/Second', '/event?id=12&aff=discover']);
});

test('a full-screen route hides the tab bar, and back leads out of the stack and then to the host', async ({
  phone,
}) => {
  await phone.tapTab('Tickets');
  await phone.see('Tickets: First');
  await phone.control(simulator => simulator.open('/tickets/Second'));
  await phone.see('Tickets: Second');
  await expect(phone.tabBar).toBeVisible();
  await phone.control(simulator => simulator.open('/tickets/FullScreen'));
  await expect(phone.tabBar).toBeHidden();

  await phone.goBack();
  await expect(phone.tabBar).toBeVisible();
  await phone.see('Tickets: Second');
  await phone.goBack();
  await phone.see('Tickets: First');
  // The first two steps back are used up by the stack: full screen to Second, Second to First.
  // Only this third one finds nothing to pop and reaches the host, hence a single onBack call.
  await phone.goBack();
  await phone.see('Discovery: First');
  expect(await phone.control(({ host }) => host.callsOf('NativeNavigation', 'onBack'))).toEqual([
    ['tickets-tab'],
  ]);
});

// Both tabs get a pushed screen, so a step back that went to the wrong stack would show.
test('back never touches the stack of a hidden tab', async ({ phone }) => {
  await phone.press('Push Second');
  await phone.tapTab('Tickets');
  await phone.press('Push Second');
  await phone.see('Tickets: Second');
  await phone.tapTab('Discover');
  await phone.goBack();
  await phone.see('Discovery: First');
  // The pushed screen is still there: back leads from it to the first, however soon it follows the tap.
  await phone.control(simulator => {
    simulator.tapTab('Tickets');
    return simulator.pressBack();
  });
  await phone.see('Tickets: First');
});

test('a link reaches a tab that is still mounting', async ({ phone }) => {
  // Both calls run in one step. Split in two, the tab could finish mounting before the link
  // arrives, and the test would prove nothing.
  await phone.control(simulator => {
    simulator.tapTab('Tickets');
    simulator.open('/tickets/Second?order_id=1');
  });
  await phone.see('Tickets: Second');
  await phone.see('{"order_id":"1"}');
});

/**
 * Screens further down stay mounted, so several fields can match. The last one is taken for the
 * screen pushed last.
 */
const pathField = (phone: Phone) => phone.screen.getByLabel('Path').last();

async function openPath(phone: Phone, path: string) {
  await pathField(phone).fill(path);
  await phone.button('Open path').last().click();
}

const navigatedTo = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));
