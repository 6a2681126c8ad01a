/*
 * Checks which arguments reach the wallet bridge for one ticket, for several and for none with a
 * code. Orders pass through the real mapping, so the event's barcode count is derived and not set
 * by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { poseAs } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { host } from 'simulator/host';
import { buildOrder, type OrderRecord } from 'simulator/services';
import { mapOrderResponseToClientData } from '../../data/orders/mapOrderResponseToClientData';
import { AddToWallet } from './AddToWallet';

const show = (record: OrderRecord) => {
  const { attendees, event } = mapOrderResponseToClientData(record);
  render(
    <ThemeProvider>
      <AddToWallet attendees={attendees} event={event} />
    </ThemeProvider>,
  );
  return { attendees, event };
};
/**
 * One entry for each call, holding its arguments in order.
 */
const handedOver = () => host.callsOf('AddToWalletBridge', 'addToWallet');

it('hands a single ticket over at once', () => {
  const { event } = show(buildOrder({ id: '71', attendees: [{ id: '711' }] }));
  fireEvent.press(screen.getByText('Add to Apple Wallet'));
  expect(handedOver()).toEqual([[event.id, '711001', '71', '711']]);
});

// The second of three tickets has no barcode, so only the codes of the first and third may arrive.
it('asks which of several, and stays open for the next', () => {
  poseAs('android');
  show(buildOrder({ id: '71', attendees: [{}, { barcodes: [] }, {}] }));
  fireEvent.press(screen.getByText('Add to Google Wallet'));
  expect(handedOver()).toEqual([]);
  // The texts are collected once, before the first press; the later presses work only while the
  // chooser stays open.
  for (const ticket of screen.getAllByText(/^Ticket/)) fireEvent.press(ticket);
  expect(handedOver().map(([, barcode]) => barcode)).toEqual(['711001', '713001']);
});

it('is not there for tickets without a code', () => {
  show(buildOrder({ attendees: [{ barcodes: [] }] }));
  expect(screen.queryByRole('button')).toBeNull();
});
