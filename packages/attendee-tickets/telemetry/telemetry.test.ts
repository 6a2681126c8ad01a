/*
 * Checks the telemetry at its outer ends: the calls that reach the simulated host, the lines on
 * the console and the events that arrive at the simulated analytics backend. The same `refusal`
 * serves as a logged error and as the failure of the host's methods.
 */
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { trackEvent, trackScreenView } from './analytics';
import { logAction, startTraceForTimeToInteract, stopStartupTraceForTimeToInteract } from './devTracker';
import { TICKET_DETAILS_CATEGORY } from './heapEvents';

const refusal = new Error('tracing is off');
const log = jest.spyOn(console, 'log');

beforeEach(() => {
  // The spy is made once for the whole file, so without this the exact comparisons would also see
  // the calls of earlier tests.
  log.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});

it('tells the host what happened, with an error in words', async () => {
  await logAction('fetchOrderError', { error: refusal, order_id: '71' });
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toEqual([
    [
      {
        feature: 'MyTickets',
        label: 'fetchOrderError',
        attributes: { error: 'tracing is off', order_id: '71' },
      },
    ],
  ]);
  // The console gets the error itself, where the host got only its message.
  expect(log.mock.calls).toEqual([['Logger', ['fetchOrderError', refusal]]]);
});

it.each([
  ['logAction', () => logAction('fetchOrder'), 'fetchOrder'],
  ['startTrace', () => startTraceForTimeToInteract('TicketList'), 'startTraceForTimeToInteract'],
  ['stopStartupTrace', stopStartupTraceForTimeToInteract, 'stopStartupTraceForTimeToInteract'],
] as const)('keeps a failure of %s to itself', async (method, report, label) => {
  host.override('DevTrackerBridge', method, () => Promise.reject(refusal));
  // A rejection that came through would be thrown here and fail the test.
  await report();
  expect(log.mock.calls).toEqual([['Logger', [label, refusal]]]);
});

it('sends analytics under the category of the tickets, unless another is given', async () => {
  trackEvent({ action: 'ShareTickets' });
  trackEvent({ action: 'ViewMap', category: TICKET_DETAILS_CATEGORY });
  trackScreenView({ screen: 'MyTickets', customDimensions: { mode: 'offline' } });
  // Moves the fake clock on by a minute, so that events waiting on a timer are sent before the
  // backend is read.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(backend.analytics.events).toMatchObject([
    { event: 'ShareTickets', properties: { category: 'mytickets' } },
    { event: 'ViewMap', properties: { category: 'ticket-details' } },
    { event: 'ScreenView', properties: { screen: 'MyTickets', mode: 'offline' } },
  ]);
});
