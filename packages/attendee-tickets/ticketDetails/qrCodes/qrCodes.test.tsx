import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { host } from 'simulator/host';
import { buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from '../../data/orders/mapOrderResponseToClientData';
import { PAGE_WIDTH } from './aroundPage';
import { Carousel } from './Carousel';
import { ErrorLogger } from './ErrorLogger';
import { TicketQRCode } from './TicketQRCode';

const order = mapOrderResponseToClientData(buildOrder({ id: '71' }));
const barcode = '71001';

const logged = () => host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => action);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

it('keeps iPhones from inverting the colors of a code', () => {
  render(<TicketQRCode barcode={barcode} />);
  expect(screen.getByLabelText('QR Code').props).toMatchObject({ accessibilityIgnoresInvertColors: true });
});

it('draws a code again that had no room for a moment, and reports it without the code', () => {
  render(<TicketQRCode barcode={barcode} orderDetail={order} />);
  const layOut = (width: number) =>
    fireEvent(screen.getByLabelText('QR Code'), 'layout', {
      nativeEvent: { layout: { width, height: width } },
    });
  const drawings = () => screen.UNSAFE_queryAllByProps({ fillRule: 'evenodd' }).length;

  layOut(210);
  expect(drawings()).toBeGreaterThan(0);
  layOut(0);
  expect(drawings()).toBe(0);
  layOut(210);
  expect(drawings()).toBeGreaterThan(0);

  const error = 'Missed dimensions - Width: 0, Height: 0';
  expect(logged()).toEqual([
    { feature: 'MyTickets', label: 'renderQRCode', attributes: { order_id: '71' } },
    { feature: 'MyTickets', label: 'renderQRCode', attributes: { order_id: '71' } },
    { feature: 'MyTickets', label: 'renderQRCodeError', attributes: { error, info: '', order_id: '71' } },
    { feature: 'MyTickets', label: 'renderQRCode', attributes: { order_id: '71' } },
  ]);
});

it('leaves out what cannot be drawn, and the rest stays', () => {
  const Broken = () => {
    throw new Error('No such shape');
  };
  render(
    <>
      <ErrorLogger action="renderQRCode" orderDetail={order}>
        <Broken />
      </ErrorLogger>
      <Text>The rest</Text>
    </>,
  );
  expect(screen.getByText('The rest')).toBeOnTheScreen();
  expect(logged()).toMatchObject([
    { label: 'renderQRCodeError', attributes: { error: 'No such shape', order_id: '71' } },
  ]);
  expect(JSON.stringify(logged())).not.toContain(order.attendees[0]?.barcodes?.[0]?.barcode);
});

const pages = ['One', 'Two', 'Three'].map(page => <Text key={page}>{page}</Text>);

it('tells which ticket has come into view, once for each', () => {
  const setSelectedIndex = jest.fn();
  render(
    <Carousel selectedIndex={0} setSelectedIndex={setSelectedIndex}>
      {pages}
    </Carousel>,
  );
  const pager = screen.getByText('One').parent?.parent?.parent ?? screen.root;
  const at = (page: number) => ({ nativeEvent: { contentOffset: { x: page * PAGE_WIDTH, y: 0 } } });
  fireEvent(pager, 'momentumScrollEnd', at(0));
  fireEvent.scroll(pager, at(0.6));
  expect(setSelectedIndex).not.toHaveBeenCalled();
  fireEvent.scroll(pager, at(1));
  fireEvent(pager, 'momentumScrollEnd', at(1));
  fireEvent(pager, 'momentumScrollEnd', at(1.98));
  expect(setSelectedIndex.mock.calls).toEqual([[1], [2]]);
});

it('marks the page at which it opens, before the phone reports a scroll', () => {
  render(
    <Carousel selectedIndex={1} setSelectedIndex={jest.fn()}>
      {pages}
    </Carousel>,
  );
  const dots = screen.getAllByTestId('carousel-dot', { includeHiddenElements: true });
  expect(dots.map(({ props }) => StyleSheet.flatten(props.style).opacity === 1)).toEqual([
    false,
    true,
    false,
  ]);
});
