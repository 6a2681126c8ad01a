/*
 * Renders the access block of a ticket on its own and compares the visible texts with what each
 * kind of order should give. Each test goes through `show`, which takes the data along its usual
 * path: the backend's answer, the mapping to client data, the removal of refunded attendees, then
 * the component. Presses are checked at the stubbed `Linking.openURL`, and telemetry at the calls
 * that the simulated host has recorded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass, poseAs } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import type { ComponentProps } from 'react';
import { Linking } from 'react-native';
import { host } from 'simulator/host';
import { backend, orderIds, people } from 'simulator/services';
import { mapOrderResponseToClientData } from '../data/orders/mapOrderResponseToClientData';
import type { OrderResponse } from '../data/orders/OrderResponse';
import { attendeesNotRefunded } from '../orderActions/attendeesNotRefunded';
import { TicketsScreen } from '../testing';
import { EventAccessDetails } from './EventAccessDetails';

/**
 * `change` edits the answer before it is mapped, so a test alters what the platform says and not
 * the client data. `props` are spread last and win over all that is derived here, even with
 * `event: undefined`. A test may call this twice: `screen` then means the latest render.
 */
async function show(
  of: keyof typeof orderIds,
  props: Partial<ComponentProps<typeof EventAccessDetails>> = {},
  change: (answer: OrderResponse) => void = () => {},
) {
  const answer = backend.orders.ofUser(people.maya.id).find(({ id }) => id === orderIds[of]) as OrderResponse;
  change(answer);
  const order = mapOrderResponseToClientData(answer);
  const attendees = attendeesNotRefunded(order.attendees);
  const { selectedTicketIndex = 0 } = props;
  render(
    <ThemeProvider>
      <EventAccessDetails
        attendees={attendees}
        currentAttendee={attendees[selectedTicketIndex]}
        event={order.event}
        selectedTicketIndex={selectedTicketIndex}
        setSelectedTicketIndex={jest.fn()}
        hideAccessInformation={false}
        shouldHideInSharedImage={false}
        orderDetail={order}
        {...props}
      />
    </ThemeProvider>,
    { wrapper: TicketsScreen },
  );
  await pass();
}

/**
 * JSX with an expression in it has an array as children, hence the flattening and joining. The
 * `queryAll` form gives an empty list where nothing is drawn, instead of throwing.
 */
const texts = () => screen.queryAllByText(/./).map(text => [text.props.children].flat().join(''));
const logged = () =>
  host
    .callsOf('DevTrackerBridge', 'logAction')
    .map(([action]) => action as { label: string; attributes?: object });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
});

// Three pages but two codes: the first ticket has none, and its page shows the two fallback
// sentences instead.
it('has a page for each ticket, with or without a code', async () => {
  await show('threeTickets');
  expect(screen.getAllByLabelText('QR Code')).toHaveLength(2);
  expect(texts()).toEqual([
    'Maya Lindqvist · Ticket 1 of 3',
    'General admission',
    'Your ticket is confirmed',
    "The organizer isn't offering electronic tickets right now.",
    'Ada Lindqvist · Ticket 2 of 3',
    'General admission',
    'Ben Achterberg · Ticket 3 of 3',
    'Grandstand - Block B, Row 12, Seat 7',
    'Add to Apple Wallet',
  ]);
});

// One code among the tickets is enough to keep the block. The second render empties the barcodes
// of each attendee, and the component then returns null.
it('shows the others when the first ticket has no code, and nothing when none has', async () => {
  await show('firstWithoutBarcode');
  expect(screen.getAllByLabelText('QR Code')).toHaveLength(1);
  await show('firstWithoutBarcode', {}, ({ attendees }) => {
    for (const attendee of attendees ?? []) attendee.barcodes = [];
  });
  expect(texts()).toEqual([]);
});

// The total in the label comes from the filtered list, so the holder who is left reads "1 of 1".
it('counts only tickets that are neither refunded nor cancelled', async () => {
  await show('partlyRefunded');
  expect(texts()).toContain('Maya Lindqvist · Ticket 1 of 1');
  expect(screen.queryByText(/Ada|Ben/)).toBeNull();
});

// Index 2 is the third page. It keeps its number "3 of 3" although the other pages and the wallet
// button are not drawn.
it('draws the chosen ticket alone for a picture', async () => {
  await show('threeTickets', { shouldHideInSharedImage: true, selectedTicketIndex: 2 });
  expect(texts()).toEqual(['Ben Achterberg · Ticket 3 of 3', 'Grandstand - Block B, Row 12, Seat 7']);
});

// The blurred picture has the same label as a real code, so finding the label doesn't tell them
// apart. That is why the test also expects no `evenodd` shape.
it('blurs the code while answers are missing', async () => {
  await show('pendingForm', { hideAccessInformation: true, selectedTicketIndex: 1 });
  expect(screen.getAllByLabelText('QR Code')).toHaveLength(1);
  expect(screen.UNSAFE_queryAllByProps({ fillRule: 'evenodd' })).toEqual([]);
  expect(texts()).toEqual(['Ada Lindqvist · Ticket 1 of 2', 'Blanket for two']);
});

// The codes stay after the event; with the wallet left out, no button may remain.
it('offers no wallet for an event that is over', async () => {
  await show('ended');
  expect(screen.getAllByLabelText('QR Code')).toHaveLength(2);
  expect(screen.queryByRole('button')).toBeNull();
});

// The two branches list type and count in opposite order, and the expected texts follow that.
it('leads to an online event, or says that its organizer will', async () => {
  await show('onlineWithLink');
  expect(texts()).toEqual(['Go to event', 'Listener', 'Maya Lindqvist · 1 Ticket']);
  fireEvent.press(screen.getByText('Go to event'));
  expect(Linking.openURL).toHaveBeenCalledWith('https://stream.example/letters-that-everyone-can-read');

  await show('onlineWithoutLink');
  expect(texts()).toEqual([
    "You'll get an email from the organizer about how to join the event.",
    'Maya Lindqvist · 1 Ticket',
    'Listener',
  ]);
});

// `poseAs` has to come before the render, which then sees the right platform. `toMatchObject` also
// compares the length of an array, so one press must log one action and no more.
it.each([
  ['ios', 'https://www.qa.quorvia.example/signin/'],
  ['android', 'https://www.qa.quorvia.example'],
] as const)('sends the holder of a gifted ticket to the web site (%s)', async (os, address) => {
  poseAs(os);
  await show('gifted');
  fireEvent.press(screen.getByText('Claim your ticket'));
  expect(Linking.openURL).toHaveBeenCalledWith(address);
  expect(logged()).toMatchObject([{ label: 'ClaimTicketSuccess' }]);
});

// Without attendees in the answer the order counts as gifted. Were it not so, the empty list would
// be reported as invalid and the button would be missing.
it('leads to a gifted online event without naming a holder', async () => {
  await show('onlineWithLink', {}, answer => {
    delete answer.attendees;
  });
  expect(texts()).toEqual(['Go to event']);
});

// Each render lacks one thing only, so each must log its own reason, once, and draw nothing.
it('tells the diagnostics what it misses', async () => {
  await show('free', { event: undefined });
  await show('free', { attendees: [] });
  expect(texts()).toEqual([]);
  expect(logged()).toMatchObject([
    { label: 'missingEvent', attributes: { error: 'Event object is required' } },
    { label: 'invalidAttendees', attributes: { error: 'Attendees must be an array' } },
  ]);
});
