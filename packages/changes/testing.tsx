import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass, signIn } from 'attendee-common/testing';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { host } from 'simulator/host';
import { backend, buildOrder, people } from 'simulator/services';
import { ChangesFeature } from './ChangesFeature';

export const EVENTS = 'GET /v3/orders/:order/attendees/:attendee/transferrable_events';
export const INVENTORY = 'GET /mytickets/:order/:attendee/transfer/:event/tickets';
export const START = 'POST /mytickets/:order/:attendee/transfer/start';

type OrderFields = NonNullable<Parameters<typeof buildOrder>[0]>;

/** Order 5, for an event on 4 March 2031, with the tickets 51 (General admission) and 52 (Grandstand). */
export const testOrder = (fields: OrderFields = {}) =>
  buildOrder({
    id: '5',
    event: {
      id: '9',
      name: { text: 'Jazz' },
      start: { local: '2031-03-04T19:30:00', utc: '2031-03-04T10:30:00Z', timezone: 'Asia/Tokyo' },
    },
    attendees: [{}, { ticket_class_id: '81000102' }],
    ...fields,
  });

export async function signInWithOrder(fields?: OrderFields) {
  await signIn(people.maya);
  backend.orders.add(people.maya.id, testOrder(fields));
}

export async function openLink(initialRoute: string | undefined) {
  // Jest has no window metrics, so the root's own provider takes the insets of this one.
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ChangesFeature initialRoute={initialRoute} identifier="changes" />
    </SafeAreaInsetsContext>,
  );
  await pass();
}

export async function press(name: string | RegExp, role: 'button' | 'radio' | 'checkbox' = 'button') {
  fireEvent.press(screen.getByRole(role, { name }));
  await pass();
}

export async function chooseAndContinue(name: RegExp) {
  await press(name, 'radio');
  await press('Continue');
}

export const continueButton = () => screen.getByRole('button', { name: 'Continue' });

/** The analytics so far, as [name without its prefix, parameters]. */
export async function analytics() {
  await pass(60_000);
  return backend.analytics.events.map(({ event, properties: { category, screen: name, ...params } }) => [
    String(name ?? event).replace(/^ticket-change-/, ''),
    params,
  ]);
}

/** Events of earlier tests may still wait to be sent. */
export async function forgetAnalytics() {
  await pass(60_000);
  backend.analytics.events.length = 0;
}

/** What has happened to the trace with this label, such as ["startTrace", "stopTrace"]. */
export const traceSteps = (label: string) =>
  host.calls
    .filter(
      ({ module, args }) => module === 'DevTrackerBridge' && JSON.stringify(args).includes(`"${label}"`),
    )
    .map(({ method }) => method);
