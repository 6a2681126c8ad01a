/*
 * Runs the analytics and trace helpers against a simulated host and backend, and checks what
 * arrives there. Time is faked, so events that are sent late have to be waited for by advancing
 * the clock.
 */
import { DevTrackerClient } from 'attendee-common';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { trackEvent, trackScreenView } from './analytics';
import { abandonAllTraces, startSearchTrace, startTraceForNetwork } from './diagnostics';
import { getErrorMessage } from './getErrorMessage';

it('adds the platform and a default category to events, but not to screen views', async () => {
  trackEvent({ action: 'SearchSubmit' });
  // An empty category and a Platform of the caller's own must both survive the defaults.
  trackEvent({ action: 'Share', category: '', params: { Platform: 'mine' } });
  trackScreenView({ screen: 'Feed' });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(backend.analytics.events.map(({ properties }) => properties)).toEqual([
    { category: 'Native App', Platform: 'ios', 'Device Type': 'mobile' },
    { category: '', Platform: 'mine', 'Device Type': 'mobile' },
    { screen: 'Feed' },
  ]);
});

it('abandons every trace that may be running', async () => {
  await startTraceForNetwork('react_city_browse');
  await startSearchTrace('react_search_feed');
  // This trace belongs to 'Search', so it is covered by its own line in `abandonAllTraces` and not
  // by the loop over the labels.
  await startTraceForNetwork('react_search_network_call', 'Search');
  await abandonAllTraces();
  const abandoned = host.callsOf('DevTrackerBridge', 'abandonTrace');
  // 20 labels with two traces each, plus four search traces.
  expect(abandoned).toHaveLength(44);
  // Abandoning may go beyond what was started, but each started descriptor must be among the
  // abandoned ones.
  expect(abandoned).toEqual(expect.arrayContaining(host.callsOf('DevTrackerBridge', 'startTrace')));
});

it('logs each refused abandon and still resolves', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(DevTrackerClient.prototype, 'abandonTrace').mockRejectedValue(new Error('refused'));
  await abandonAllTraces();
  // One log line per call shows that a refusal does not keep the others from being tried.
  expect(log).toHaveBeenCalledTimes(44);
});

it.each([
  [new Error('no luck'), 'no luck'],
  [{ message: 42 }, 42],
  ['text', 'Unknown error'],
  [null, 'Unknown error'],
])('finds the message of %p', (error, message) => {
  expect(getErrorMessage(error)).toBe(message);
});
