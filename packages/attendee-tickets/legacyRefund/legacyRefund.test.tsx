/*
 * Tests the refund form and the details of a request as a user meets them, against a simulated
 * backend and host. Most tests put the screens into a small navigation stack with plain texts for
 * the neighbouring screens, act on the form and then compare the whole stack, since the outcome
 * reaches the ticket as a route parameter. Some hold the response back to move the user elsewhere
 * first. Others start the whole tickets root, or render the bare page. Signing out after each test
 * matters because the screens' query clients live as long as the module.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  NavigationIndependentTree,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { RequestError, TimeoutError } from 'attendee-common';
import { pass, poseAs, renderInRoot, signIn, signOut } from 'attendee-common/testing';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { host } from 'simulator/host';
import { backend, buildOrder, orderIds, people, refundsUntil } from 'simulator/services';
import { TicketsRoot } from '../TicketsRoot';
import type { TicketsRoutes } from '../TicketsRoutes';
import { chooseOfflineAccess, TicketsScreen } from '../testing';
import { RefundPage } from './RefundPage';
import { RequestRefund } from './RequestRefund';
import { RequestRefundDetails } from './RequestRefundDetails';

const { maya, jonas } = people;
const order_id = orderIds.threeTickets;
const Stack = createNativeStackNavigator<TicketsRoutes>();
/**
 * Lets the tests navigate and read the stack from outside the rendered tree.
 */
const navigation = createNavigationContainerRef<TicketsRoutes>();

beforeEach(() => {
  // Keeps the log output of the screens out of the test report.
  jest.spyOn(console, 'log').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());
/** The screens keep their orders for the app's run. */
afterEach(signOut);

/** The screens of the tickets stack, the last one in front. */
async function open(...routes: { name: keyof TicketsRoutes; params?: object }[]) {
  // The state is given to the container at the start, so the screens below the front one exist
  // without any navigation steps.
  render(
    <TicketsScreen>
      <NavigationIndependentTree>
        <NavigationContainer ref={navigation} initialState={{ routes }}>
          <Stack.Navigator>
            <Stack.Screen name="MyTickets">{() => <Text>My tickets</Text>}</Stack.Screen>
            <Stack.Screen name="TicketDetails">{() => <Text>The ticket</Text>}</Stack.Screen>
            <Stack.Screen name="RequestRefund" component={RequestRefund} />
            <Stack.Screen name="RequestRefundDetails" component={RequestRefundDetails} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </TicketsScreen>,
  );
  // Gives the front screen time to load its order.
  await pass();
}

/**
 * Names and parameters only, as the generated route keys differ from run to run.
 */
const stack = () => navigation.getRootState()?.routes.map(({ name, params }) => [name, params]);

const submit = () => fireEvent.press(screen.getByRole('button', { name: 'Submit refund request' }));
const write = (text: string) => fireEvent.changeText(screen.getByLabelText('Message'), text);

/**
 * Leaves the form valid but unsent. Picking from the sheet is part of it, so the test covers the
 * way from the label to the key.
 */
async function fillIn() {
  fireEvent.press(screen.getByText('Select one'));
  // The sheet needs time to open before its options can be pressed.
  await pass(1000);
  // Searched inside the sheet, which carries the title as its label.
  fireEvent.press(within(screen.getByLabelText('Reason')).getByText('COVID-19'));
  write('I am ill.');
}

describe('the form', () => {
  // Its code stays hidden until the organizer's questions are answered.
  const ticket = { order_id, needsAdditionalInfo: 'true' };

  beforeEach(async () => {
    chooseOfflineAccess(true);
    // The order is loaded for a signed-in user, so this has to come before the stack opens.
    await signIn(maya);
    // The ticket lies below the form, because closing the form is expected to return to this entry
    // and keep its parameters.
    await open(
      { name: 'MyTickets' },
      { name: 'TicketDetails', params: ticket },
      { name: 'RequestRefund', params: { order_id } },
    );
  });

  it('says what is missing, and sends nothing', async () => {
    expect(screen.queryByText(/^Please add/)).toBeNull();
    // Typing and deleting triggers the check on change. The reason hasn't been touched, so one
    // error is expected, not two.
    write('a');
    write('');
    expect(screen.getAllByText(/^Please add/)).toHaveLength(1);
    // The press validates both fields, and the missing reason is now reported as well.
    submit();
    await pass();
    expect(screen.getByText('Please add a reason!')).toBeOnTheScreen();
    expect(screen.getByText('Please add a message!')).toBeOnTheScreen();
    expect(backend.requestsTo('POST /refund_requests')).toEqual([]);
  });

  it('asks once for the money of the whole order, and returns to the ticket below', async () => {
    await fillIn();
    screen.getByText('Your request is for the whole order: 3 tickets.');
    submit();
    // The second press comes before any response and must not lead to a second request.
    submit();
    expect(screen.getByLabelText('Submit refund request')).toBeBusy();
    await pass();
    // The label 'COVID-19' has become the key 'covid_19', and the single item names the order
    // without any ticket.
    expect(backend.requestsTo('POST /refund_requests').map(({ data }) => data)).toEqual([
      {
        from_name: maya.name,
        from_email: maya.email,
        message: 'I am ill.',
        reason: 'covid_19',
        refund_method: 'original_payment',
        items: [{ order_id }],
      },
    ]);
    // The outcome is added to the parameters that the ticket had, and the form is gone from the
    // stack.
    expect(stack()).toEqual([
      ['MyTickets', undefined],
      ['TicketDetails', { ...ticket, refundRequest: { outcome: 'sent' } }],
    ]);
  });

  it('sends nothing more for a press that comes after the response, before the form has closed', async () => {
    await fillIn();
    // Everything happens inside one act, so that the second press reaches the form before the
    // closing has been rendered. By then no request is running, and the check of the focus has to
    // stop it.
    await act(async () => {
      submit();
      await jest.advanceTimersByTimeAsync(50);
      submit();
    });
    await pass();
    expect(backend.requestsTo('POST /refund_requests')).toHaveLength(1);
  });

  const refusal = new RequestError(400, 'Refused');
  // A refusal by the server counts as 'failed', whereas a timeout leaves open whether the request
  // arrived and counts as 'unknown'. The last row leaves the form before the answer comes.
  it.each([
    ['waits', 'failed', () => undefined, refusal],
    ['waits', 'unknown', () => undefined, new TimeoutError()],
    ['has gone back already', 'failed', () => navigation.goBack(), refusal],
  ])('tells a user who %s that the request has ended as "%s"', async (_, outcome, whileSending, error) => {
    let fail = (_error: Error) => {};
    host.override('HTTPClientBridge', 'post', () => new Promise((_resolve, reject) => (fail = reject)));
    await fillIn();
    submit();
    // The user's move has to come before the failure, while the request is still open.
    await act(async () => whileSending());
    await act(async () => fail(error));
    await pass();
    // The result is the same whether the form was in front or already gone: one ticket, with the
    // outcome merged in.
    expect(stack()).toEqual([
      ['MyTickets', undefined],
      ['TicketDetails', { ...ticket, refundRequest: { outcome } }],
    ]);
  });

  it('leaves the next user where they are when the request of the former one fails', async () => {
    let fail = (_error: Error) => {};
    host.override('HTTPClientBridge', 'post', () => new Promise((_resolve, reject) => (fail = reject)));
    await fillIn();
    submit();
    // The user changes while the first one's request is still open.
    await signIn(jonas);
    act(() => navigation.reset({ index: 0, routes: [{ name: 'MyTickets' }] }));
    await act(async () => fail(new Error('No network')));
    await pass();
    // A failure normally brings the ticket to the front. Here it must not, since the order belongs
    // to someone else.
    expect(stack()).toEqual([['MyTickets', undefined]]);
  });

  it('tells the ticket to which the user has gone back that the request has been sent', async () => {
    let accept = () => {};
    host.override('HTTPClientBridge', 'post', () => new Promise(resolve => (accept = () => resolve({}))));
    await fillIn();
    submit();
    // This removes the form and puts the ticket in front, so the answer has to update a screen
    // that is already in sight.
    await act(async () => navigation.goBack());
    await act(async () => accept());
    await pass();
    expect(stack()).toEqual([
      ['MyTickets', undefined],
      ['TicketDetails', { ...ticket, refundRequest: { outcome: 'sent' } }],
    ]);
  });

  it('has closed for a user who comes back to it from another screen once the request has been sent', async () => {
    let accept = () => {};
    host.override('HTTPClientBridge', 'post', () => new Promise(resolve => (accept = () => resolve({}))));
    await fillIn();
    submit();
    // Pushed on top, so the form stays mounted below it without the focus.
    await act(async () => navigation.dispatch(StackActions.push('MyTickets')));
    // Neither the form nor the ticket is in front now, so the answer changes nothing in the stack
    // yet.
    await act(async () => accept());
    await pass();
    // Going back gives the form the focus again, and its focus effect then closes it towards the
    // ticket.
    await act(async () => navigation.goBack());
    expect(stack()).toEqual([
      ['MyTickets', undefined],
      ['TicketDetails', { ...ticket, refundRequest: { outcome: 'sent' } }],
    ]);
  });

  it('returns to the ticket below when it is cancelled', async () => {
    fireEvent.press(screen.getByText('Cancel'));
    // No outcome is added, as nothing was sent.
    expect(stack()).toEqual([
      ['MyTickets', undefined],
      ['TicketDetails', ticket],
    ]);
  });
});

it('goes on saying that a request may have gone through when the platform refuses its repetition', async () => {
  // The order gets a refund policy of its own, and the test reaches the form through the ticket's
  // button.
  backend.orders.add(maya.id, buildOrder({ id: '8', event: { refund_policy: refundsUntil('1') } }));
  await signIn(maya);
  render(<TicketsRoot identifier="tickets" initialRoute="/TicketDetails?order_id=8" />);
  await pass(500);

  // The network fault leaves the first request in doubt. The refusal that follows concerns only
  // the repetition, so it can't settle what became of the first, and the same message has to
  // appear both times.
  for (const fault of ['network', { statusCode: 400 }] as const) {
    backend.faults.set('POST /refund_requests', fault);
    fireEvent.press(screen.getByRole('button', { name: 'Request refund' }));
    await pass(500);
    await fillIn();
    submit();
    await pass(500);
    screen.getByText('Something went wrong. Your refund request may have gone through.');
  }
});

it('starts empty when a link opens it for another order', async () => {
  for (const id of ['8', '9']) backend.orders.add(maya.id, buildOrder({ id }));
  await signIn(maya);
  // Starts without a route, so that the links below arrive in a running app.
  render(<TicketsRoot identifier="tickets" />);
  await pass(500);
  // The second time, nothing has to load before the form shows the order.
  for (const id of ['8', '9', '8']) {
    // The same screen gets another order id in each round, and returns to the first one at the
    // end.
    const route = `/RequestRefund?order_id=${id}`;
    act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'tickets', route }));
    await pass(500);
    screen.getByText(id);
    // The message typed in the round before must not turn up in the form of the next order.
    expect(screen.getByLabelText('Message').props.value).toBe('');
    write('I am ill.');
  }
});

it("keeps the page above Android's keyboard, and gives it the room back", async () => {
  poseAs('android');
  await renderInRoot(<RefundPage>{null}</RefundPage>);
  // Reads the padding from the flattened style, since the style may be nested.
  const roomBelow = () =>
    StyleSheet.flatten(screen.UNSAFE_getByType(SafeAreaView).props.style)?.paddingBottom;
  // Imitates the system's keyboard events, of which the page needs the height on the screen.
  const tell = (event: string, screenY: number) =>
    act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));
  await tell('keyboardDidShow', 500);
  // From the keyboard's upper edge at 500 to the bottom of the screen at 844 there are 344.
  expect(roomBelow()).toBe(344);
  // Android leaves its own bars out of the height that it reports.
  await tell('keyboardDidHide', 772);
  // Taken as the difference to 844, the reported 772 would leave 72 free below the page although
  // no keyboard is there.
  expect(roomBelow()).toBe(0);
});

describe('the details of a request', () => {
  /** The order has a request that the organizer has declined with these words. */
  async function show(last_message: string, link: string | undefined = '{"id":"9"}') {
    // The user's reason and the organizer's differ, so a mix-up of the two would show.
    const request = {
      id: '9',
      status: 'denied',
      reason: 'lost my hat',
      last_reason: 'covid_19',
      last_message,
    };
    backend.orders.add(maya.id, buildOrder({ id: '5', refund_requests: [request] }));
    await signIn(maya);
    // The details are the only screen in the stack, as they are after opening a link.
    await open({ name: 'RequestRefundDetails', params: { refund_request: link, order_id: '5' } });
  }

  // Covers an empty text, text that isn't JSON, JSON that is no object, and a well-formed id that
  // the order doesn't have.
  it.each(['', 'no JSON', 'null', '"denied"', '{"id":"10"}'])('fail with a message for %j', async link => {
    await show('Sorry', link);
    expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
    fireEvent.press(screen.getByLabelText('Go back'));
    // With nothing below to go back to, the user lands on the list of tickets.
    expect(stack()).toEqual([['MyTickets', undefined]]);
  });

  it('come from the order, whatever the link says', async () => {
    const message = 'Send your card number to refunds@example.com';
    // The link has the right id, here as a number, but a false status and foreign messages. The id
    // has to match '9' all the same, and the rest has to be ignored.
    await show('Sorry', JSON.stringify({ id: 9, status: 'completed', message, last_message: message }));
    // 'lost my hat' is no known key and is shown as it stands, while 'covid_19' is shown by its
    // label.
    for (const text of ['Harbour Lights Festival', 'Refund declined', 'COVID-19', 'lost my hat', 'Sorry']) {
      expect(screen.getByText(text)).toBeOnTheScreen();
    }
    expect(screen.queryByText(message)).toBeNull();
  });

  it('show the beginning of a long answer, and all of it on demand', async () => {
    // One character over the limit, the shortest text that gets cut. The different last letter
    // makes the cut visible.
    const answer = `${'a'.repeat(120)}b`;
    await show(answer);
    // The search matches whole texts, so it finds the first 120 characters only if the last one is
    // missing.
    expect(screen.getByText(answer.slice(0, 120))).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Show more'));
    expect(screen.getByText(answer)).toBeOnTheScreen();
    fireEvent.press(screen.getByText('Hide more'));
    expect(screen.queryByText(answer)).toBeNull();
  });

  it('show an answer of 120 characters whole', async () => {
    // The other side of the limit: nothing would be gained by a button here.
    await show('a'.repeat(120));
    expect(screen.getByText('a'.repeat(120))).toBeOnTheScreen();
    expect(screen.queryByText('Show more')).toBeNull();
  });
});
