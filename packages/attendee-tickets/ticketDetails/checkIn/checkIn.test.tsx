/*
 * Runs the check-in hook against the simulated backend, signed in, and checks its labels per
 * ticket class, the number of requests, a failed request and the `enabled` switch.
 */
import { renderHook } from '@testing-library/react-native';
import { pass, signIn } from 'attendee-common/testing';
import { backend, buildOrder, people } from 'simulator/services';
import { mapOrderResponseToClientData } from '../../data/orders/mapOrderResponseToClientData';
import { TicketsScreen } from '../../testing';
import { useCheckInTime } from './useCheckInTime';

const SETTINGS = 'GET /ticket-management-webapp';
const [restricted, open] = ['81000101', '81000102'];
/**
 * Three attendees in two classes: the first two share the default one, which the tests expect to
 * be `restricted`.
 */
const { attendees, event } = mapOrderResponseToClientData(
  buildOrder({
    attendees: [{}, {}, { ticket_class_id: open }],
    event: { start: { utc: '', local: '', timezone: 'Europe/Berlin' } },
  }),
);

async function lookUp(enabled = true) {
  const hook = renderHook(
    (props: { enabled: boolean }) =>
      useCheckInTime({ attendees, eventId: event.id, eventTimezone: event.start.timezone, ...props }),
    { wrapper: TicketsScreen, initialProps: { enabled } },
  );
  // The hook returns an empty object until its requests are answered.
  await pass();
  return hook;
}

beforeEach(() => signIn(people.maya));

it('tells when each ticket class is let in, on the clock at the event, and asks once for each', async () => {
  const { result } = await lookUp();
  expect(result.current).toEqual({
    [restricted]: 'Check in time: 5:00pm – 9:00pm',
    [open]: 'Check in time: Anytime',
  });
  // Two requests for three attendees, since the hook removes duplicate class ids first.
  expect(backend.requestsTo(SETTINGS)).toHaveLength(2);
});

it('claims nothing about a ticket class whose settings it could not get', async () => {
  // Only one class fails. It must lose its label rather than read "Anytime", and the other must
  // keep its own.
  backend.faults.set(`GET /ticket-management-webapp/api/events/${event.id}/ticket-classes/${restricted}`, {
    status: 500,
  });
  expect((await lookUp()).result.current).toEqual({ [open]: 'Check in time: Anytime' });
});

it('asks nothing while it is switched off', async () => {
  const { result, rerender } = await lookUp(false);
  expect(result.current).toEqual({});
  expect(backend.requestsTo(SETTINGS)).toEqual([]);
  // Switching on the same mounted hook must start the requests without a remount.
  rerender({ enabled: true });
  await pass();
  expect(Object.keys(result.current)).toHaveLength(2);
});
