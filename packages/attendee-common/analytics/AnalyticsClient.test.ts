/*
 * Checks what reaches a simulated analytics service from the clients, the event helpers and the
 * survey module. All of them write into one outbox at module level, so a test reports something,
 * lets the ten seconds of a batch pass and then reads the recorded requests. What is still waiting
 * at the end of a test would turn up in the next one.
 */
import { AppState } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { settings } from '../settings';
import { pass } from '../testing';
import { AnalyticsClient } from './AnalyticsClient';
import { Qualtrics } from './Qualtrics';
import { trackEvent } from './trackEvent';

const client = new AnalyticsClient();
const sent = () => backend.requestsTo('POST /api/track').map(request => request.data);

/** Whatever a test leaves behind is sent before the next one looks. */
beforeEach(async () => {
  // The wait comes before the reset, so that leftovers are delivered first and then wiped from the
  // record.
  await pass(10_000);
  backend.reset();
});

// The event without a category gets 'Native App' from trackEvent; the screen view goes past that
// helper and gets none.
it('sends what every instance reports in one batch, as the device', async () => {
  trackEvent({ action: 'Share', params: { event_id: '7', is_ad: 'true' } });
  trackEvent({ action: 'LikeEvent', category: 'home-feed', label: 'heart' });
  new AnalyticsClient().sendScreenView('Feed', { tab: 'all' });
  expect(backend.requests).toEqual([]);
  await pass(10_000);
  const identity = 'simulated-device';
  expect(sent()).toMatchObject([
    {
      app_id: settings.heap.appIds.test,
      events: [
        { identity, event: 'Share', properties: { category: 'Native App', event_id: '7', is_ad: 'true' } },
        { identity, event: 'LikeEvent', properties: { category: 'home-feed', label: 'heart' } },
        { identity, event: 'ScreenView', properties: { screen: 'Feed', tab: 'all' } },
      ],
    },
  ]);
});

// Both calls merge into one set of user properties, hence a single request.
it('sends the affiliate code and what is known of the user', async () => {
  host.state.environmentName = 'prod';
  client.set('friend-of-a-friend');
  client.setUserProperties({ selectedLocation: 'Lisbon', currentLocation: 'false' });
  await pass(10_000);
  expect(backend.requestsTo('POST /api/add_user_properties').map(request => request.data)).toEqual([
    {
      app_id: settings.heap.appIds.prod,
      identity: 'simulated-device',
      properties: {
        affiliateCode: 'friend-of-a-friend',
        selectedLocation: 'Lisbon',
        currentLocation: 'false',
      },
    },
  ]);
});

// The outbox drops the record and the undefined value, turns true into 'true', leaves 10 a number
// and cuts 5000 characters to 1023.
it('takes texts, numbers and flags, and no record of anybody', async () => {
  client.sendEvent({
    action: 'Click',
    params: {
      user: { email: 'maya@example.com' },
      on: true,
      discount_amount: 10,
      none: undefined,
      long: 'x'.repeat(5000),
    },
  });
  await pass(10_000);
  expect(backend.analytics.named('Click')).toEqual([
    { on: 'true', discount_amount: 10, long: 'x'.repeat(1023) },
  ]);
});

// A failed batch goes back in front of newer events but starts no timer; LaterEvent starts the one
// that sends both.
it('keeps its events without a network and sends them, once, with the next', async () => {
  backend.online = false;
  trackEvent({ action: 'EarlierEvent' });
  await pass(10_000);
  backend.online = true;
  trackEvent({ action: 'LaterEvent' });
  await pass(10_000);
  // A second wait would reveal a batch that was sent twice.
  await pass(10_000);
  expect(backend.analytics.events.map(({ event }) => event)).toEqual(['EarlierEvent', 'LaterEvent']);
});

// A 400 counts as done, so the batch is dropped; only 408 and 429 among the 4xx answers are tried
// again.
it('does not send again what the service has refused', async () => {
  backend.faults.set('POST /api/track', { status: 400 });
  trackEvent({ action: 'Refused' });
  await pass(10_000);
  backend.faults.clear();
  trackEvent({ action: 'Welcome' });
  await pass(10_000);
  expect(backend.analytics.events.map(({ event }) => event)).toEqual(['Welcome']);
});

it('sends at once when the app goes to the background', async () => {
  trackEvent({ action: 'LastClick' });
  // The outbox adds its listener once, when it is loaded, so the mock must still hold that call.
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  for (const [, listener] of listeners) listener('background');
  // Zero milliseconds let the promises settle without reaching the ten second timer.
  await jest.advanceTimersByTimeAsync(0);
  expect(backend.analytics.events.map(({ event }) => event)).toEqual(['LastClick']);
});

it('asks the host for a survey and tells that it was shown', async () => {
  await Qualtrics.initialize();
  await Qualtrics.triggerIntercept();
  await pass(10_000);
  expect(host.callsOf('QualtricsBridge', 'initialize')).toEqual([['varavuvuz']]);
  expect(backend.analytics.named('ScreenView')).toEqual([{ screen: 'QualtricsView' }]);
});
