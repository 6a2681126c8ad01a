/*
 * Runs the order calls against a simulated backend and native host, then checks the attendee
 * filter and the ticket sheet. The tests read results from three places: the backend's orders, the
 * calls that the host recorded and the rendered rows. They expect exact lists of calls, so records
 * of one test must not carry over into the next.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import { host } from 'simulator/host';
import { backend, buildOrder, orderIds, people } from 'simulator/services';
import type { ClientAttendee } from '../data/orders/ClientOrder';
import { mapOrderResponseToClientData } from '../data/orders/mapOrderResponseToClientData';
import { attendeesNotRefunded } from './attendeesNotRefunded';
import { cancelFreeOrder, requestRefund } from './orderCalls';
import { TicketsActionSheet } from './TicketsActionSheet';

const { maya } = people;
/**
 * Keeps the order in which the actions were logged, so a test can compare the whole sequence.
 */
const labels = () =>
  host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => (action as { label: string }).label);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  host.signIn(maya);
});

it('cancels a free order, and fails when the platform answers with an error', async () => {
  await cancelFreeOrder(orderIds.free);
  expect(backend.orders.find(orderIds.free)?.status).toBe('cancelled');
  await expect(cancelFreeOrder(orderIds.threeTickets)).rejects.toThrow('Only free orders');
  // An attempt logs its start and then its outcome, so one success and one failure leave four
  // labels.
  expect(labels()).toEqual([
    'cancelFreeOrder',
    'cancelFreeOrderSuccess',
    'cancelFreeOrder',
    'cancelFreeOrderError',
  ]);
});

it('fails when a refund request is refused', async () => {
  const body = {
    from_name: maya.name,
    from_email: maya.email,
    message: '',
    reason: 'duplicate',
    refund_method: 'original_payment' as const,
    items: [{ order_id: orderIds.threeTickets }],
  };
  // The first request has to succeed, since it is what makes the second, with the same body, a
  // duplicate.
  await requestRefund(body);
  await expect(requestRefund(body)).rejects.toThrow('requested already');
});

// Slashes in the id become `%2F`, which keeps it a single path segment. Left as they are, the `..`
// parts could lead out of `/orders/` to another endpoint. The call is still sent, and fails
// because no order has this id.
it('keeps an id from a link inside its path', async () => {
  await expect(cancelFreeOrder('1/../../users/me')).rejects.toThrow();
  expect(host.callsOf('HTTPClientBridge', 'post')).toEqual([
    ['/orders/1%2F..%2F..%2Fusers%2Fme/cancel/', {}],
  ]);
});

it('shows only tickets that are known not to be refunded', () => {
  // The third attendee has no `refunded` field. The filter compares strictly with false, so
  // undefined drops out just as true does.
  const attendees = [{ refunded: false }, { refunded: true }, {}] as ClientAttendee[];
  expect(attendeesNotRefunded(attendees)).toEqual([{ refunded: false }]);
});

it('offers the tickets that have a code, under the numbers that they have in the order', () => {
  // The one in the middle has no barcodes and so no code, which leaves a gap in the numbers.
  const { attendees } = mapOrderResponseToClientData(buildOrder({ attendees: [{}, { barcodes: [] }, {}] }));
  const onSelectTicket = jest.fn();
  render(
    <ThemeProvider>
      <TicketsActionSheet
        isOpen
        onClose={jest.fn()}
        attendees={attendees}
        onSelectTicket={onSelectTicket}
        actionText="Select ticket"
      />
    </ThemeProvider>,
  );
  // Two spaces follow the word because the translated text ends in one and the template adds
  // another.
  expect(screen.getAllByText(/^Ticket/).map(row => row.props.children)).toEqual([
    'Ticket  1  ·  Maya Lindqvist',
    'Ticket  3  ·  Maya Lindqvist',
  ]);
  fireEvent.press(screen.getByText(/3/));
  // The row numbered 3 reports index 2, the place in `attendees`, and not 1, its place among the
  // rows.
  expect(onSelectTicket).toHaveBeenCalledWith(attendees[2], 2);
});
