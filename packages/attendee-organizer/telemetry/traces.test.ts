/*
 * Checks what `traceRequest` tells the host about a request that succeeds, one that fails and one
 * whose trace cannot start. The simulated host records the calls, and the tests compare them in
 * order.
 */
import { host } from 'simulator/host';
import { FETCH_COLLECTION_EVENTS, FETCH_ORGANIZER_EVENTS, traceRequest } from './traces';

/**
 * Leaves out the calls to other modules and keeps just the first argument of each.
 */
const reports = () =>
  host.calls
    .filter(({ module }) => module === 'DevTrackerBridge')
    .map(({ method, args }) => [method, args[0]]);
/**
 * `traceRequest` does not wait for its reports, so they need a moment to arrive before the tests
 * compare them or start another request.
 */
const settle = () => jest.advanceTimersByTimeAsync(10);

const events = { feature: 'organizer_profile', label: 'fetch_organizer_events_latency', variable: 'network' };

it('reports how a request ended, and gives its failure a message of its own', async () => {
  await traceRequest(FETCH_ORGANIZER_EVENTS, {
    request: async () => 'events',
    attributes: { status: 'live' },
  });
  await settle();
  const failing = traceRequest(FETCH_ORGANIZER_EVENTS, {
    // A plain object instead of an `Error`, whose message must still reach the log.
    request: () => Promise.reject({ message: 'No connection' }),
    failure: 'Failed to fetch organizer events',
    attributes: { status: 'live' },
  });
  await expect(failing).rejects.toThrow('Failed to fetch organizer events');
  await settle();
  const action = { feature: 'organizer_profile', attributes: { status: 'live' } };
  expect(reports()).toEqual([
    ['startTrace', events],
    ['stopTrace', events],
    ['logAction', { ...action, label: 'fetch_organizer_events_success' }],
    ['startTrace', events],
    ['abandonTrace', events],
    [
      'logAction',
      {
        ...action,
        label: 'fetch_organizer_events_error',
        attributes: { message: 'No connection', status: 'live' },
      },
    ],
  ]);
});

it('reports nothing more of a request whose trace did not start', async () => {
  // Keeps the failure that this test provokes out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
  host.override('DevTrackerBridge', 'startTrace', () => Promise.reject(new Error('No tracker')));
  await expect(traceRequest(FETCH_COLLECTION_EVENTS, { request: async () => 'events' })).resolves.toBe(
    'events',
  );
  await settle();
  // Neither `stopTrace` nor `logAction` follows, though the request itself succeeded.
  expect(reports().map(([method]) => method)).toEqual(['startTrace']);
});
