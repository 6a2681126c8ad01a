/*
 * Renders the request banners and one event banner and checks their text, whether they can be
 * pressed and when they stay away. The request cases start from one approved order of three
 * tickets and override single fields. Every case runs signed in, since the ticket banner looks up
 * the order's payment method.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInRoot, signIn } from 'attendee-common/testing';
import { orderIds, people } from 'simulator/services';
import { formatEventDateTime } from '../dates/eventDates';
import { EventPostponed } from './eventBanners';
import { RefundRequestDetailsBanner } from './RefundRequestDetailsBanner';
import { RefundRequestTicketAccessBanner } from './RefundRequestTicketAccessBanner';

const onPressed = jest.fn();
const approved = {
  order: orderIds.threeTickets,
  status: 'completed',
  number: 3,
  total: 3,
  date: '2025-03-04T12:00:00',
};
/**
 * The request was processed on March 4, 2025, and the estimate falls ten days later, on March 14.
 */
const WHEN = 'Your refund should appear on Card ending in 4242 by Fri, Mar 14, 2025';

beforeEach(() => signIn(people.maya));

// An empty date and an unreadable one ('soon') both drop the arrival sentence. The count then
// stays for a partial refund, but not at 0, and a full refund keeps its title alone.
it.each([
  [{}, WHEN],
  [{ number: 1 }, `1 ticket has been refunded. ${WHEN}`],
  [{ number: 2 }, `2x tickets has been refunded. ${WHEN}`],
  [{ date: '' }, ''],
  [{ date: '', number: 0 }, ''],
  [{ date: 'soon', number: 1 }, '1 ticket has been refunded.'],
])('describes an approved refund with %j', async (fields, text) => {
  await renderInRoot(<RefundRequestTicketAccessBanner {...approved} {...fields} onPressed={onPressed} />);
  const banner = screen.getByHintText('Tap to open Details');
  expect(banner).toHaveTextContent(`Refund approved${text}Details`);
  // The mock is shared by all cases, so it is cleared for the count to cover this press only.
  onPressed.mockClear();
  fireEvent.press(banner);
  expect(onPressed).toHaveBeenCalledTimes(1);
});

it.each([{ status: 'disputed' }, { status: 'refunded' }, { order: 'without a payment method' }])(
  'shows nothing for %j',
  async fields => {
    await renderInRoot(<RefundRequestTicketAccessBanner {...approved} {...fields} onPressed={onPressed} />);
    // The shared card has the button role even when disabled, so finding no button means that no
    // banner was drawn.
    expect(screen.queryByRole('button')).toBeNull();
  },
);

it.each([
  [{ status: 'pending' }, /^Refund requested.*If approved, we’ll refund your original payment method\.$/],
  [{ status: 'completed' }, `Refund approved${WHEN}`],
  [{ status: 'completed', number: 1 }, `Refund approved1 ticket has been refunded. ${WHEN}`],
] as const)('leads nowhere on the details screen with %j', async (fields, text) => {
  await renderInRoot(<RefundRequestDetailsBanner {...approved} {...fields} method="Card ending in 4242" />);
  // Without a press handler the card is still a button, but a disabled one.
  expect(screen.getByRole('button', { disabled: true })).toHaveTextContent(text);
});

it('fills in the text of an event banner', async () => {
  await renderInRoot(
    <EventPostponed date={formatEventDateTime({ local: '2025-03-04T19:30' })} onPressDetails={onPressed} />,
  );
  // The \s also accepts the narrow no-break space that some ICU versions put before PM.
  expect(screen.getByHintText('Tap to open Contact')).toHaveTextContent(
    /new date by Tue, Mar 4, 2025 · 7:30\sPM\./,
  );
});
