/*
 * Drives the refund steps from ticket choice to submission and checks what the user sees, what the
 * backend receives and what is kept for the order. open mounts the flow above two plain screens,
 * review goes on to the last step with ticket 71 chosen, and press works through the buttons by
 * their text. Faults and fetch mocks are set before the press that they are to affect, and
 * clearing the faults lets a hanging request finish. The signed-in user and the backend's orders
 * are shared state, set up before each test.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { analyticsClient, MixedNavigationContainer, storage } from 'attendee-common';
import {
  leaveApp,
  pass,
  poseAs,
  renderInRoot,
  returnToApp,
  setConnected,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { SafeAreaView } from 'pellucine';
import { AccessibilityInfo, DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { host } from 'simulator/host';
import { backend, buildOrder, people } from 'simulator/services';
import { getRefundDetails } from './data/storedRequest/refundRequestStore';
import { IntegrableRefundRequest } from './IntegrableRefundRequest';
import { toRefundInfo } from './itemSelection/toRefundInfo';
import type { IntegrableRefundProps } from './refundRecords';
import { buildItem, respond, SERVICE } from './testing';

const Stack = createNativeStackNavigator();
/**
 * One string names the endpoint both for the faults and for the record of requests, so the two
 * cannot drift apart.
 */
const SUBMIT = `POST ${SERVICE}/requests`;
const NOT_REQUESTED = "Something went wrong. Your refund hasn't been requested.";
const MAY_BE_SENT = 'Something went wrong. Your refund request may have gone through.';
const ALREADY_REQUESTED = 'You have already requested a refund for this order.';
/**
 * 73 comes first, so a list in id order proves that the rows are sorted.
 */
const items = [buildItem('73', { ticketClassId: '20', amount: 3000 }), buildItem('71'), buildItem('72')];
/**
 * The same ticket in the two forms that an opener hands over when it skips the selection: the
 * refund info and the list of attendees.
 */
const preselected = { refund: toRefundInfo(items, new Set(['71'])), selected: [{ attendeeId: '71' }] };
const PROPS = {
  order: '7',
  event: { title: 'Jazz', image: '', date: 'May 4', order: '7' },
  items,
  displaySummary: true,
  payment: { name: 'Maya', email: 'maya@example.com' },
  policy: 'Refunds available until May 1',
};

beforeEach(async () => {
  // The spy still lets the events through and keeps them for events() to read.
  jest.spyOn(analyticsClient, 'sendEvent');
  await signIn(people.maya);
  backend.orders.add(people.maya.id, buildOrder({ id: '7', attendees: [{}, {}, {}] }));
});
// Also removes a one-time fetch mock that a failed test has left unused, which would otherwise
// answer a request of the next test.
afterEach(() => jest.restoreAllMocks());
/** Until then, the submissions count. */
afterEach(signOut);

describe('choosing tickets', () => {
  it('lists rows by id and sums up those that are ticked', async () => {
    await open();
    expect(screen.getAllByText(/^Guest/).map(text => text.props.children)).toEqual([
      'Guest 71',
      'Guest 72',
      'Guest 73',
    ]);
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    // Ticket 73 costs $30.00 and the other two $20.00 each, which gives 40 + 30 = 70.
    await press('Select all', 'Continue', 'Duplicate order', 'Continue');
    expect(screen.getAllByLabelText(/\$/).map(row => row.props.accessibilityLabel)).toEqual([
      '2x Class 1, $40.00',
      '1x Class 20, $30.00',
      'Subtotal, $70.00',
      'Fees, $7.50',
      'Refund total, $70.00',
    ]);
  });

  const donations = ['72', '73'].map(id => buildItem(id, { ticketClassId: 'DONATION-1', amount: 500 }));

  // The count of 3 includes the two donations. Unticking 71, the one ticket with a row, has to
  // take them along, or Continue would stay enabled with nothing ticked on the screen.
  it('selects donations, which have no row, with all tickets, and drops them with the last one', async () => {
    await open({ items: [buildItem('71'), ...donations] });
    await press('Guest 71', 'Select all');
    screen.getByText('Unselect all (3)');
    await press('Guest 71');
    expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
    await press('Select all', 'Continue', 'Duplicate order', 'Continue');
    screen.getByLabelText('2x Class DONATION-1, $10.00');
    screen.getByLabelText('Refund total, $30.00');
    await press('Continue');
    expect(submitted()).toMatchObject([{ items: ['71', '72', '73'].map(attendeeId => ({ attendeeId })) }]);
  });

  it('takes an order of donations alone', async () => {
    await open({ items: donations });
    await press('Select all', 'Continue', 'Duplicate order', 'Continue', 'Continue');
    expect(submitted()).toMatchObject([{ items: [{ attendeeId: '72' }, { attendeeId: '73' }] }]);
  });

  it('shows counts where amounts are hidden', async () => {
    await open({ displaySummary: false });
    await press('Select all', 'Continue', 'Duplicate order', 'Continue');
    screen.getByLabelText('Refund total, 3x Tickets');
    expect(screen.queryByText(/\$/)).toBeNull();
  });
});

describe('choosing a reason', () => {
  it('offers a retry for an empty response', async () => {
    const restore = respond('/reasons', '');
    await open({ ...preselected, skipItemSelection: true });
    restore();
    await press('Retry');
    screen.getByText('Duplicate order');
    expect(screen.queryByText(/^Oops/)).toBeNull();
    // The empty response abandons the first load and the retry completes the second, while the
    // trace of the screen spans both attempts.
    expect(traces('GetReasons')).toEqual({ startTrace: 2, stopTrace: 1, abandonTrace: 1 });
    expect(traces('ReasonSelection')).toEqual({ startTrace: 1, stopTrace: 1, abandonTrace: 0 });
  });

  // Blank details are sent as 'No message', others as typed with their spaces. The stored record
  // keeps the typed text in both cases.
  it.each([
    ['  ', 'No message'],
    [' ill ', ' ill '],
  ])('carries the details "%s" over to another reason', async (typed, message) => {
    await open({ ...preselected, skipItemSelection: true });
    await press('Other reason not listed');
    fireEvent.changeText(screen.getByLabelText('Additional details (optional)'), typed);
    await press('Duplicate order');
    await pass(400);
    expect(screen.getByLabelText('Additional details (optional)').props.value).toBe(typed);
    await press('Continue', 'Continue');
    expect(submitted()).toMatchObject([{ orderId: '7', reason: 'duplicate_order', message }]);
    expect(await getRefundDetails('7')).toMatchObject({ message: typed });
  });
});

it("keeps the reasons above Android's keyboard, and gives them the room back", async () => {
  poseAs('android');
  await renderInRoot(<IntegrableRefundRequest {...PROPS} {...preselected} skipItemSelection />);
  // A function, because the padding has to be read anew after each keyboard event.
  const roomBelow = () =>
    StyleSheet.flatten(screen.UNSAFE_getAllByType(SafeAreaView)[0]?.props.style)?.paddingBottom;
  // act makes React apply the state change that the event sets off before the padding is read.
  const tell = (event: string, screenY: number) =>
    act(async () => DeviceEventEmitter.emit(event, { endCoordinates: { screenY } }));
  await tell('keyboardDidShow', 500);
  // 500 + 344 puts the bottom edge at 844. Reckoned in the same way, the hide event at 772 would
  // leave 72, so hiding has to drop the padding and not recompute it.
  expect(roomBelow()).toBe(344);
  // Android leaves its own bars out of the height that it reports.
  await tell('keyboardDidHide', 772);
  expect(roomBelow()).toBe(0);
});

describe('submitting', () => {
  it('stores the request, reports it and returns to the opener', async () => {
    await open();
    await press('Guest 73', 'Guest 71', 'Continue', 'Duplicate order', 'Continue', 'Continue');
    screen.getByText('Ticket');
    // Tickets go out in the order in which they were pressed, not in the order of the rows.
    expect(submitted()).toMatchObject([{ items: [{ attendeeId: '73' }, { attendeeId: '71' }] }]);
    // Two of the three tickets: $30.00 and $20.00, with a fee of $2.50 for each, make $55.00.
    expect(await getRefundDetails('7')).toMatchObject({
      id: '79',
      total: 3,
      number: 2,
      status: 'pending',
      reason: 'Duplicate order',
      method: 'Card ending in 4242',
      summary: { subtotal: '$50.00', fee: '$5.00', total: '$55.00' },
    });
    expect(events('My Tickets - Refund Request Successfully Created')).toMatchObject([
      {
        category: 'refund-requests',
        params: { number_selected: '1', reason_selected: 'duplicate_order', added_details: 'false' },
      },
    ]);
  });

  // The flow looks at whether the prop is present, not at its value, so false starts at the
  // reasons as well. review relies on that when it presses a reason first.
  it.each([true, false])('returns to the opener when skipItemSelection is %s', async skipItemSelection => {
    await review({ skipItemSelection });
    await press('Continue');
    screen.getByText('Ticket');
  });

  it('succeeds without a payment method and without storage', async () => {
    backend.faults.set(`GET ${SERVICE}/payments`, { status: 500 });
    await review();
    expect(screen.queryByText(/^Funds/)).toBeNull();
    screen.getByText('Once submitted a refund request cannot be canceled.');
    // Set only once the review is open, so that the writes that fail are those around the
    // submission.
    jest.spyOn(storage, 'setForSession').mockRejectedValue(new Error('Disk full'));
    await press('Continue');
    screen.getByText('Ticket');
  });

  describe('judges the response, and asks the order after anything but a refusal', () => {
    const refusal = { errorId: 'E', errorMessage: 'M' };

    // The columns are body, status, message shown and reasons reported. A refusal with status 200
    // or 400 means that nothing was requested; a 5xx, or a 200 with neither an error nor an id,
    // leaves it open. A body that is a bare string is reported behind its status, as in '503 -
    // busy', and a response without any error text reports no failure.
    it.each([
      [[refusal], 200, NOT_REQUESTED, []],
      [refusal, 400, NOT_REQUESTED, ['E - M']],
      [{ message: 'Too late', legacyRefundRequestId: 1 }, 200, NOT_REQUESTED, ['Too late']],
      [{ legacyRefundRequestId: null }, 200, MAY_BE_SENT, []],
      [[], 200, MAY_BE_SENT, []],
      ['', 200, MAY_BE_SENT, []],
      [refusal, 500, MAY_BE_SENT, ['E - M']],
      ['"busy"', 503, MAY_BE_SENT, ['503 - busy']],
    ])('%j with status %i, where the order shows no request: %s', async (body, status, told, reported) => {
      await review();
      answerSubmission(body, status);
      await press('Continue');
      screen.getByText('Retry');
      expect(screen.getByRole('alert')).toHaveTextContent(told);
      expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenLastCalledWith(told, {
        queue: true,
      });
      expect(await getRefundDetails('7')).toBeUndefined();
      expect(traces('ConfirmRefund')).toEqual({ startTrace: 1, stopTrace: 0, abandonTrace: 1 });
      const failures = events('My Tickets - Refund Request Failed');
      expect(failures.map(event => event.params?.refund_error_reason)).toEqual(reported);
    });

    // Unclear answers like those above, but the backend has taken the request. None of these
    // bodies holds an id, so the stored '79' cannot come from the response.
    it.each([
      ['', 200],
      [refusal, 500],
      ['"busy"', 503],
    ])('%j with status %i, where the order shows the request: a success', async (body, status) => {
      await review();
      answerSubmission(body, status, { isTaken: true });
      await press('Continue');
      screen.getByText('Ticket');
      expect(await getRefundDetails('7')).toMatchObject({ id: '79' });
    });

    // Sent on a first attempt, an error list with status 200 would mean that nothing was
    // requested. After an attempt with an unknown outcome it may refer to that very attempt, so
    // the message has to stay open.
    it('does not believe the refusal of a repeated request while the order lags behind', async () => {
      await review();
      answerSubmission('', 500);
      await press('Continue');
      answerSubmission([{ errorId: 'ALREADY_REQUESTED', errorMessage: 'M' }], 200);
      await press('Retry');
      expect(screen.getByRole('alert')).toHaveTextContent(MAY_BE_SENT);
    });
  });

  it('sends one request for two presses in the same frame', async () => {
    await review();
    const button = screen.getByRole('button', { name: 'Continue' });
    // Both presses share one act, so React does not render between them and a disabled button
    // could not stop the second. Both are tracked as clicks, but one request goes out.
    act(() => {
      fireEvent.press(button);
      fireEvent.press(button);
    });
    await pass();
    expect(submitted()).toHaveLength(1);
    expect(events('My Tickets - Clicked Confirm')).toHaveLength(2);
  });

  // One step back leads to the reasons, two leave the flow. In the second case the late success
  // must not go back once more, which would end on List.
  it.each([1, 2])(
    'ends on the opener when the user has gone back %i times before the response',
    async steps => {
      await review();
      backend.faults.set(SUBMIT, 'hang');
      await press('Continue');
      for (let step = 0; step < steps; step++) {
        fireEvent.press(screen.getByLabelText('Go back'));
        await pass();
      }
      backend.faults.clear();
      await pass();
      screen.getByText('Ticket');
      expect(await getRefundDetails('7')).toMatchObject({ id: '79' });
    },
  );

  // The linked screen has to stay until the user leaves it. Going back from it then shows Ticket,
  // so the finished flow must be gone from beneath it.
  it('leads back to the opener from a screen that a link has opened above the flow before the response', async () => {
    await review();
    backend.faults.set(SUBMIT, 'hang');
    await press('Continue');
    act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'tickets', route: 'Linked' }));
    await pass();
    backend.faults.clear();
    await pass();
    await press('Linked');
    screen.getByText('Ticket');
  });

  // The second review is a new screen, so the running request has to be known outside the first
  // one. Its button shows as busy at once, before any press on it.
  it('sends no second request from a review that is opened again while the first is running', async () => {
    await review();
    backend.faults.set(SUBMIT, 'hang');
    await press('Continue');
    fireEvent.press(screen.getByLabelText('Go back'));
    await pass();
    await press('Continue');
    fireEvent.press(screen.getByRole('button', { name: 'Continue', busy: true }));
    await pass();
    backend.faults.clear();
    await pass();
    expect(submitted()).toHaveLength(1);
    screen.getByText('Ticket');
  });

  it('says after 45 seconds without any response that the request may have gone through', async () => {
    await review();
    // The order hangs too, so that asking it cannot settle the matter earlier. When it does
    // answer, the message is there after 15 seconds.
    backend.faults.set('GET /orders/7', 'hang');
    backend.faults.set(SUBMIT, 'hang');
    await press('Continue');
    await pass(15_000);
    await pass(15_000);
    expect(screen.queryByText(/may have/)).toBeNull();
    await pass(15_000);
    screen.getByText(/may have/);
  });

  it('takes a new request once the one from an earlier review has failed', async () => {
    await review();
    backend.faults.set(SUBMIT, 'hang');
    // The order loses its attendees before the first press. The run ends on Retry with two
    // requests counted, so the failure of the first has not blocked the second.
    backend.orders.find('7')?.attendees?.splice(0);
    await press('Continue');
    fireEvent.press(screen.getByLabelText('Go back'));
    await pass();
    await press('Continue');
    backend.faults.clear();
    await pass();
    await press('Continue');
    expect(submitted()).toHaveLength(2);
    screen.getByText('Retry');
  });

  it('sends no second request for an order that cannot show the first', async () => {
    await review();
    await press('Continue');
    screen.unmount();
    // With the orders out of reach, the first request can be known only from what the earlier run
    // has left in the app.
    backend.faults.set('GET /orders', 'network');
    await review();
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(ALREADY_REQUESTED);
    expect(submitted()).toHaveLength(1);
  });

  it('sends no second request for an order that has one from before a restart', async () => {
    await review();
    // Added once the review is open and without a submission from this app, so it is the press
    // that has to find the request in the order.
    Object.assign(backend.orders.find('7') ?? {}, buildOrder({ id: '7', refund_requests: [{}] }));
    await press('Continue');
    expect(screen.getByRole('alert')).toHaveTextContent(ALREADY_REQUESTED);
    expect(submitted()).toEqual([]);
  });

  describe('without a response', () => {
    /** The service takes the request, but its response is lost. */
    const loseResponse = () =>
      jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (url, init) => {
        // The backend has to take the request before the error is thrown, or submitted() would
        // count nothing and the order would never show it.
        await backend.fetch(url, init);
        throw new TypeError('Network request failed');
      });

    it('succeeds if the order has the request by then', async () => {
      await review();
      loseResponse();
      await press('Continue');
      screen.getByText('Ticket');
      expect(await getRefundDetails('7')).toMatchObject({ id: '79' });
    });

    it('says that it may have gone through, and never sends it twice', async () => {
      await review();
      loseResponse();
      // While the order cannot be read, a retry must neither send again nor claim an outcome. Once
      // the faults are cleared, the press in the new review finds the first request and ends as a
      // success.
      backend.faults.set('GET /orders', { statusCode: 500 });
      await press('Continue');
      expect(screen.getByRole('alert')).toHaveTextContent(MAY_BE_SENT);
      await press('Retry');
      expect(screen.getByRole('alert')).toHaveTextContent(MAY_BE_SENT);

      fireEvent.press(screen.getByLabelText('Go back'));
      await pass();
      await press('Continue');
      backend.faults.clear();
      await press('Continue');
      screen.getByText('Ticket');
      expect(submitted()).toHaveLength(1);
    });

    // A hanging request reaches the backend when the faults are cleared, so the retry finds it and
    // the count stays 1. One lost to the network never arrives, yet submitted() counts the
    // attempt, which makes 2 with the retry.
    it.each([
      ['finds it on a retry if it arrives late', 'hang', 1],
      ['sends it again if it has not arrived', 'network', 2],
    ] as const)('%s', async (_, fault, submissions) => {
      await review();
      backend.faults.set(SUBMIT, fault);
      await press('Continue');
      await pass(15_000);
      expect(screen.getByRole('alert')).toHaveTextContent(MAY_BE_SENT);
      backend.faults.clear();
      await press('Retry');
      screen.getByText('Ticket');
      expect(submitted()).toHaveLength(submissions);
    });

    it('waits on for the response when the user comes back to the app', async () => {
      await review();
      backend.faults.set(SUBMIT, 'hang');
      await press('Continue');
      leaveApp();
      // A minute away is longer than the 45 seconds after which the flow gives up in the
      // foreground, yet the button is still busy: time spent outside the app does not end the
      // wait.
      await returnToApp(60_000);
      screen.getByRole('button', { name: 'Continue', busy: true });
      backend.faults.clear();
      await pass();
      screen.getByText('Ticket');
      expect(submitted()).toHaveLength(1);
    });

    // Being offline is the one case here in which a missing response proves that nothing left the
    // phone, so the message can be definite.
    it('knows that nothing was sent while the phone was offline', async () => {
      await review();
      await setConnected(false);
      await press('Continue');
      screen.getByText('Retry');
      expect(screen.getByRole('alert')).toHaveTextContent(NOT_REQUESTED);
    });

    it('sends nothing for the next user if the user changes while the order is asked', async () => {
      await review();
      backend.faults.set(SUBMIT, 'network');
      await press('Continue');
      // Set after the first press, so that it is the retry that waits for the order. Its
      // continuation runs when somebody else is signed in and has to stop there; the one request
      // counted is the first attempt.
      backend.faults.set('GET /orders', 'hang');
      await press('Retry');
      await signIn(people.jonas);
      backend.faults.clear();
      await pass();
      expect(submitted()).toHaveLength(1);
    });

    it('does not take an earlier request for one for other tickets', async () => {
      await open();
      await press('Guest 73', 'Continue', 'Duplicate order', 'Continue');
      loseResponse();
      backend.faults.set('GET /orders', { statusCode: 500 });
      await press('Continue');
      backend.faults.clear();
      for (let step = 0; step < 2; step++) {
        fireEvent.press(screen.getByLabelText('Go back'));
        await pass();
      }
      // The choice now includes 71, which the first request did not. The order shows that request,
      // but passing it off as this one would tell the user that other tickets are being refunded.
      await press('Guest 73', 'Guest 71', 'Continue', 'Duplicate order', 'Continue', 'Continue');
      expect(screen.getByRole('alert')).toHaveTextContent(ALREADY_REQUESTED);
      expect(submitted()).toHaveLength(1);
    });
  });

  it('does not store the request for the next user', async () => {
    await review();
    backend.faults.set(SUBMIT, 'hang');
    await press('Continue');
    await signOut();
    await signIn(people.jonas);
    backend.faults.clear();
    await pass();
    // Read as the second user, for whom the late response must have left nothing.
    expect(await getRefundDetails('7')).toBeUndefined();
  });

  // review presses its way through the reasons and would throw if they were missing, so it is the
  // step after them that turns the user away.
  it('is not offered when the opener has skipped the selection without naming items', async () => {
    await review({ refund: undefined, selected: undefined });
    screen.getByText(/^Oops/);
    expect(screen.queryByText('Continue')).toBeNull();
  });
});

async function open(fields: Partial<IntegrableRefundProps> = {}) {
  // The flow starts on top, with its opener directly beneath. List lies one deeper, so that a
  // return that goes back too far shows up as a missing Ticket.
  const routes = [{ name: 'List' }, { name: 'Ticket' }, { name: 'Flow' }];
  render(
    <MixedNavigationContainer identifier="tickets" initialState={{ index: 2, routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="List">{() => <Text>List</Text>}</Stack.Screen>
        <Stack.Screen name="Ticket">{() => <Text>Ticket</Text>}</Stack.Screen>
        <Stack.Screen name="Linked">
          {({ navigation }) => <Text onPress={navigation.goBack}>Linked</Text>}
        </Stack.Screen>
        <Stack.Screen name="Flow">{() => <IntegrableRefundRequest {...PROPS} {...fields} />}</Stack.Screen>
      </Stack.Navigator>
    </MixedNavigationContainer>,
  );
  await pass();
}

/**
 * fields come last, so a test can override the preselection, even with undefined.
 */
async function review(fields: Partial<IntegrableRefundProps> = {}) {
  await open({ ...preselected, skipItemSelection: true, ...fields });
  await press('Duplicate order', 'Continue');
}

/**
 * getByText throws when a text is missing or found twice, so each press also checks that the
 * expected step is showing. The pass after it lets the next step load before its text is looked
 * up.
 */
async function press(...texts: string[]) {
  for (const text of texts) {
    fireEvent.press(screen.getByText(text));
    await pass();
  }
}

/** What the service answers to the next submission, and whether it takes the request all the same. */
const answerSubmission = (body: unknown, status: number, { isTaken = false } = {}) =>
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (url, init) => {
    // Without this call the backend never sees the request: it is neither counted by submitted()
    // nor shown in the order.
    if (isTaken) await backend.fetch(url, init);
    // Strings go out as they are, which allows an empty body; '"busy"' keeps its inner quotes and
    // so is valid JSON.
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status });
  });

const submitted = () => backend.requestsTo(SUBMIT).map(({ data }) => data);

/**
 * flat turns the argument lists of the calls into one list of events, in the order in which they
 * were sent.
 */
const events = (name: string) =>
  jest
    .mocked(analyticsClient.sendEvent)
    .mock.calls.flat()
    .filter(({ action }) => action === name);

function traces(label: string) {
  // The quotes around the label keep it from matching a longer name that contains it. A trace that
  // has ended properly has as many starts as stops and abandons together.
  const count = (step: 'startTrace' | 'stopTrace' | 'abandonTrace') =>
    host.callsOf('DevTrackerBridge', step).filter(call => JSON.stringify(call).includes(`"${label}"`)).length;
  return {
    startTrace: count('startTrace'),
    stopTrace: count('stopTrace'),
    abandonTrace: count('abandonTrace'),
  };
}
