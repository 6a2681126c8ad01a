import { expect, type Phone, test } from './phone';

test('the tab bar switches between mounted roots, and each keeps its state', async ({ phone }) => {
  await phone.press('Push ErrorScreen');
  await phone.screen.getByLabel('Path').last().fill('/half/typed');
  await phone.tapTab('Tickets');
  await phone.see('My tickets');
  await phone.tapTab('Saved');
  await phone.see('SavedEvents');

  await phone.tapTab('Discover');
  await phone.see('ErrorScreen');
  await expect(phone.screen.getByLabel('Path').last()).toHaveValue('/half/typed');
  expect(await phone.control(simulator => simulator.roots.map(({ root }) => root))).toEqual([
    'Discovery',
    'Tickets',
    'SavedEvents',
  ]);
});

test('a second tap on the Discover tab reaches its screen, one on another tab does not', async ({
  phone,
}) => {
  await phone.tapTab('Discover');
  await phone.see('Discover tapped again: 1');
  await phone.tapTab('Tickets');
  await phone.tapTab('Tickets');
  await phone.tapTab('Discover');
  await phone.see('Discover tapped again: 1');
  await phone.tapTab('Discover');
  await phone.see('Discover tapped again: 2');
});

test('a path of the stack is followed in place, any other opens through the host', async ({ phone }) => {
  await phone.openPath('/LocationScreen?from=home');
  await phone.see('LocationScreen');
  await phone.see('{"from":"home"}');
  expect(await navigatedTo(phone)).toEqual([]);

  await phone.openPath('/friends/introduction');
  await phone.see('featureIntroduction');
  await phone.see('In view');
  await phone.goBack();
  await phone.see('LocationScreen');
  await phone.see('In view');

  await phone.openPath('/event?id=12&aff=discover');
  await expect(phone.screen.getByRole('region', { name: 'Native screen' })).toContainText(
    '/event?id=12&aff=discover',
  );
  await phone.press('Close');
  await phone.see('In view');
  expect(await navigatedTo(phone)).toEqual(['/friends/introduction', '/event?id=12&aff=discover']);
});

test('a full-screen route hides the tab bar, and back leads out of the stack and then to the host', async ({
  phone,
}) => {
  await phone.tapTab('Tickets');
  await phone.see('My tickets');
  await phone.control(simulator => simulator.open('/tickets/OrderDetails?order_id=1'));
  await expect(phone.screen.getByText('My tickets')).toBeHidden();
  await expect(phone.tabBar).toBeVisible();
  await phone.control(simulator => simulator.open('/tickets/TicketChanges?id=1'));
  await expect(phone.tabBar).toBeHidden();

  await phone.goBack();
  await expect(phone.tabBar).toBeVisible();
  await expect(phone.screen.getByText('My tickets')).toBeHidden();
  await phone.goBack();
  await phone.see('My tickets');
  await phone.goBack();
  await phone.see('HomeScreen');
  expect(await phone.control(({ host }) => host.callsOf('NativeNavigation', 'onBack'))).toEqual([
    ['tickets-tab'],
  ]);
});

test('back never touches the stack of a hidden tab', async ({ phone }) => {
  await phone.press('Push ErrorScreen');
  await phone.tapTab('Tickets');
  await phone.see('My tickets');
  await phone.control(simulator => simulator.open('/tickets/OrderDetails?order_id=1'));
  await expect(phone.screen.getByText('My tickets')).toBeHidden();
  await phone.tapTab('Discover');
  await phone.goBack();
  await phone.see('HomeScreen');
  // The pushed screen is still there: back leads from it to the list, however soon it follows the tap.
  await phone.control(simulator => {
    simulator.tapTab('Tickets');
    return simulator.pressBack();
  });
  await phone.see('My tickets');
});

const navigatedTo = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));
