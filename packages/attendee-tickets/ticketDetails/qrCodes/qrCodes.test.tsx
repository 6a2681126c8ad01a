/*
 * Checks the drawing of a code, the reporting of failures and the paging between tickets. There is
 * no real layout or scrolling here, so the tests send layout, scroll and content size events by
 * hand, in the order in which a phone would. That order is the point of several carousel tests: an
 * event may still describe the pages from before a change.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { ScrollView, StyleSheet, Text } from 'react-native';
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

// React writes errors caught by a boundary to the console, so console.error is silenced along with
// the log.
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
  // Looks for the fill rule of the code's path. One path can match more than once in the tree, as
  // component and as host element, so the tests only compare with zero.
  const drawings = () => screen.UNSAFE_queryAllByProps({ fillRule: 'evenodd' }).length;

  layOut(210);
  expect(drawings()).toBeGreaterThan(0);
  // Without a size the drawing goes, but the outer view stays and can still report a layout. That
  // is what lets the next call bring the code back.
  layOut(0);
  expect(drawings()).toBe(0);
  layOut(210);
  expect(drawings()).toBeGreaterThan(0);

  const error = 'Missed dimensions - Width: 0, Height: 0';
  // Each layout logs the attempt first. The error follows it, because it is reported only after
  // the render that receives it.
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
  // The order given to the boundary contains the barcode, and only its id may reach the log.
  expect(JSON.stringify(logged())).not.toContain(order.attendees[0]?.barcodes?.[0]?.barcode);
});

/**
 * The name serves as the key too, and the key is how the carousel recognizes a page after the list
 * has changed.
 */
const pagesOf = (...names: string[]) => names.map(name => <Text key={name}>{name}</Text>);
const pages = pagesOf('One', 'Two', 'Three');
const pager = () => screen.UNSAFE_getByType(ScrollView);
/**
 * The content width matters as much as the offset: the carousel ignores an event whose width
 * doesn't fit its present number of pages.
 */
const scrolledTo = (page: number, pageCount = 3) => ({
  nativeEvent: {
    contentOffset: { x: page * PAGE_WIDTH, y: 0 },
    contentSize: { width: pageCount * PAGE_WIDTH, height: 300 },
  },
});

it('tells which ticket has come into view, once for each', () => {
  const setSelectedIndex = jest.fn();
  render(
    <Carousel selectedIndex={0} setSelectedIndex={setSelectedIndex}>
      {pages}
    </Carousel>,
  );
  fireEvent(pager(), 'momentumScrollEnd', scrolledTo(0));
  // At 0.6 the nearest page is 1, but it is still 0.4 of a page away, so this is a swipe in
  // progress and not an arrival.
  fireEvent.scroll(pager(), scrolledTo(0.6));
  expect(setSelectedIndex).not.toHaveBeenCalled();
  fireEvent.scroll(pager(), scrolledTo(1));
  fireEvent(pager(), 'momentumScrollEnd', scrolledTo(1));
  // The end of momentum counts even when it isn't exact: 1.98 rounds to 2. The event before it
  // repeats page 1 and is dropped.
  fireEvent(pager(), 'momentumScrollEnd', scrolledTo(1.98));
  expect(setSelectedIndex.mock.calls).toEqual([[1], [2]]);
});

// The ticket in view moves from 2 to 3, from 1 to 3 and from 2 to 0. In the first two cases its
// new place lies beyond the old last page.
it.each([
  ['one comes before the last', 2, ['Zero', 'One', 'Two', 'Three']],
  ['two come before it', 1, ['Minus', 'Zero', 'One', 'Two', 'Three']],
  ['those before it go', 2, ['Three']],
])('keeps the same ticket in view on Android when %s', async (_, selectedIndex, names) => {
  const setSelectedIndex = jest.fn();
  const carousel = (children: typeof pages) => (
    <Carousel selectedIndex={selectedIndex} setSelectedIndex={setSelectedIndex}>
      {children}
    </Carousel>
  );
  render(carousel(pages));
  let page = selectedIndex;
  let pageCount = pages.length;
  // It scrolls before it lays out the same frame, and no further than the pages that are there.
  pager().instance.scrollTo = ({ x }: { x: number }) => {
    // With three old pages a scroll to page 3 gets no further than 2. Only the one that follows
    // the new content size can arrive.
    const reached = Math.min(x / PAGE_WIDTH, pageCount - 1);
    if (reached === page) return;
    page = reached;
    fireEvent.scroll(pager(), scrolledTo(page, pageCount));
  };
  screen.rerender(carousel(pagesOf(...names)));
  // Raised only after the render, so that the scroll made during it still meets the old width.
  pageCount = names.length;
  fireEvent(pager(), 'contentSizeChange', pageCount * PAGE_WIDTH, 300);
  await pass(100);

  // The page reached must hold the ticket selected at first, and the owner must have been told its
  // new index.
  expect(names[page]).toBe(pages[selectedIndex]?.key);
  expect(setSelectedIndex).toHaveBeenLastCalledWith(page);
});

it('does not undo a swipe that begins as the pager appears', async () => {
  render(
    <Carousel selectedIndex={0} setSelectedIndex={jest.fn()}>
      {pages}
    </Carousel>,
  );
  const scrollTo = jest.fn();
  pager().instance.scrollTo = scrollTo;
  // The first content size would normally bring the page in view back into place. At page 0 this
  // is skipped, as the pager is there already and a scroll would cut the swipe short.
  fireEvent(pager(), 'contentSizeChange', 3 * PAGE_WIDTH, 300);
  fireEvent.scroll(pager(), scrolledTo(0.3));
  // Longer than one frame, so a scroll that had been requested would have run by now.
  await pass(20);
  expect(scrollTo).not.toHaveBeenCalled();
});

it('goes back to the selected ticket when the others go while a swipe ends', async () => {
  const carousel = (children: typeof pages) => (
    <Carousel selectedIndex={0} setSelectedIndex={jest.fn()}>
      {children}
    </Carousel>
  );
  render(carousel(pages));
  // Counts as the first layout, after which page 0 is no longer exempt. Without it the later size
  // change would be taken for the first and scroll nowhere.
  fireEvent(pager(), 'contentSizeChange', 3 * PAGE_WIDTH, 300);
  const scrollTo = jest.fn();
  pager().instance.scrollTo = scrollTo;
  screen.rerender(carousel(pagesOf('One')));
  // Sent before the phone has laid out the change.
  fireEvent(pager(), 'momentumScrollEnd', scrolledTo(1));
  // The swipe's end at page 1 was ignored for its old width of three pages. The narrower content
  // now triggers the scroll back to page 0.
  fireEvent(pager(), 'contentSizeChange', PAGE_WIDTH, 300);
  await pass(20);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 0, animated: false });
});

it('marks the page at which it opens, before the phone reports a scroll', () => {
  render(
    <Carousel selectedIndex={1} setSelectedIndex={jest.fn()}>
      {pages}
    </Carousel>,
  );
  // The row is hidden from accessibility, so the query has to include hidden elements. No scroll
  // event is sent: the middle dot is opaque only because the scroll value starts at page 1.
  const dots = screen.getAllByTestId('carousel-dot', { includeHiddenElements: true });
  expect(dots.map(({ props }) => StyleSheet.flatten(props.style).opacity === 1)).toEqual([
    false,
    true,
    false,
  ]);
});
