/*
 * Checks the refund policy of a ticket at three levels: its wording and whether a refund may be
 * asked for, the sums of a refund, and the rendered section with the place its button leads to.
 * The first two call plain functions on orders mapped from simulated platform responses. The third
 * renders the section in a stack navigator with the lookup of the refund service mocked. Both
 * destinations print their route params as JSON, so the tests can compare what was handed over.
 * The clock is set before each test, as deadlines count from now.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MixedNavigationContainer, t } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { addDays, addMinutes } from 'date-fns';
import { ThemeProvider } from 'pellucine';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { type OrderInfo, type RefundItem, useOrderStatus } from 'refunds';
import { buildCosts, buildOrder, dateRecord, noRefunds, refundsUntil } from 'simulator/services';
import { mapOrderResponseToClientData } from '../../data/orders/mapOrderResponseToClientData';
import { isRefundAllowed } from './isRefundAllowed';
import { refundPolicyText } from './refundPolicyText';
import { TicketDetailsAttributesSection } from './TicketDetailsAttributesSection';
import { toRefundInfo } from './toRefundInfo';

// The factory replaces the whole module, so a further runtime import from it would be undefined
// here until it is added.
jest.mock('refunds', () => ({ useOrderStatus: jest.fn(), useIsSubmittingRefund: () => false }));

const NOW = new Date('2026-05-04T12:00:00Z');

const orderOf = (fields: Parameters<typeof buildOrder>[0]) =>
  mapOrderResponseToClientData(buildOrder(fields));
/**
 * The minutes move the start just past or just short of a whole number of days, which is where the
 * deadline flips.
 */
const startingIn = (days: number, minutes = 0) =>
  dateRecord(addMinutes(addDays(NOW, days), minutes), 'America/New_York');

beforeEach(() => jest.setSystemTime(NOW));

describe('the policy', () => {
  const notDefined = { ...noRefunds, refund_policy: 'not_defined', is_refund_request_allowed: true };

  // The text and the permission are computed apart and can differ: '0' and 'a week' still yield a
  // sentence, but Number() makes them 0 and NaN, and neither is greater than 0. An open policy is
  // allowed even at 0 days, because it returns before the days are compared.
  it.each([
    ['with days to spare', refundsUntil('7'), 10, 'Refunds up to 7 days before the event', true],
    ['on the last day', refundsUntil('7'), 7, 'Refunds up to 7 days before the event', true],
    ['a day late', refundsUntil('7'), 6, 'Refunds up to 7 days before the event', false],
    ['of a single day', refundsUntil('1'), 1, 'Refunds up to 1 day before the event', true],
    ['of no days', refundsUntil('0'), 10, 'Refunds up to 0 days before the event', false],
    ['of unreadable days', refundsUntil('a week'), 10, 'Refunds up to a week days before the event', false],
    ['without refunds', noRefunds, 10, 'No refunds', false],
    [
      'that the organizer has left open',
      notDefined,
      0,
      'The organizer will review refund requests on a case-by-case basis',
      true,
    ],
    ['that is missing', undefined, 10, 'Refunds up to 0 days before the event', false],
  ])('%s', (_name, refund_policy, days, text, isAllowed) => {
    // The extra minute keeps the remaining time at no less than the given number of whole days. At
    // 7 days, 7 <= 7 still allows the request; at 6 it fails.
    const order = orderOf({ event: { refund_policy, start: startingIn(days, 1) } });
    expect(refundPolicyText(t, order)).toBe(text);
    expect(isRefundAllowed(order)).toBe(isAllowed);
  });

  it('is over a minute after the last whole day', () => {
    const order = orderOf({ event: { refund_policy: refundsUntil('7'), start: startingIn(7, -1) } });
    expect(isRefundAllowed(order)).toBe(false);
  });
});

describe('the sum of a refund', () => {
  // Amounts are in the currency's smallest unit. Two tickets at 2500 make 5000, written as $50.00,
  // ¥5,000 or KWD 5.000, since these currencies have two, no and three decimals. The expected KWD
  // texts hold a no-break space. A fee of zero becomes an empty text, not $0.00.
  it.each([
    ['USD', 2500, { subtotal: '$50.00', fee: '$4.00', total: '$54.00' }, '$50.00'],
    ['JPY', 2500, { subtotal: '¥5,000', fee: '¥400', total: '¥5,400' }, '¥5,000'],
    [
      'KWD',
      2500,
      { subtotal: 'KWD\u00a05.000', fee: 'KWD\u00a00.400', total: 'KWD\u00a05.400' },
      'KWD\u00a05.000',
    ],
    ['USD', 0, { subtotal: '$0.00', fee: '', total: '$0.00' }, '$0.00'],
  ])('is written in %s, at a price of %i', (currency, price, sums, ofClass) => {
    const costs = buildCosts(price, currency);
    const order = orderOf({ costs, attendees: [{ costs }, { costs }, { costs }] });
    const [first, , third] = order.attendees;
    // The second ticket is left out and the unknown id matches nothing, so the class counts 2 of
    // the 3 tickets.
    expect(toRefundInfo(order, [`${first?.id}`, `${third?.id}`, 'unknown'])).toEqual({
      ...sums,
      types: { [`${first?.ticketClassId}`]: { name: first?.ticketClassName, number: 2, total: ofClass } },
    });
  });
});

describe('the section', () => {
  const Stack = createNativeStackNavigator();
  const Destination = ({ route }: { route: { params?: object } }) => (
    <Text>{JSON.stringify(route.params)}</Text>
  );
  // The slash in the id would show up a link that doesn't encode its query: the form has to
  // receive the id unchanged.
  const order = orderOf({
    id: '71/2',
    attendees: [{}, {}],
    event: { refund_policy: refundsUntil('7'), start: startingIn(30) },
  });
  // An item carries just the id and base price, the fields that decide whether a single ticket is
  // refunded in full.
  const itemOf = (id: string, { value, currency } = order.costs.basePrice) =>
    ({ id, costs: { basePrice: { value, currency } } }) as RefundItem;
  const [item, otherItem] = order.attendees.map(({ id, costs }) => itemOf(id, costs.basePrice));

  async function open(
    status: Partial<ReturnType<typeof useOrderStatus>> = {},
    props: Partial<ComponentProps<typeof TicketDetailsAttributesSection>> = {},
  ) {
    // Unless a test says otherwise, the lookup has ended, and asking again yields the same
    // response as before. With loading set, hasEnded turns false, and that is what hides the
    // section.
    const lookup = { loading: false, hasEnded: !status.loading, retry: async () => status.response };
    jest.mocked(useOrderStatus).mockReturnValue({ ...lookup, ...status });
    render(
      <ThemeProvider>
        <MixedNavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="TicketDetails">
              {() => (
                <TicketDetailsAttributesSection
                  orderDetail={order}
                  isFree={false}
                  shouldHideInSharedImage={false}
                  {...props}
                />
              )}
            </Stack.Screen>
            <Stack.Screen name="RequestRefund" component={Destination} />
            <Stack.Screen name="RefundRequest" component={Destination} />
          </Stack.Navigator>
        </MixedNavigationContainer>
      </ThemeProvider>,
    );
    await pass();
  }

  async function requestRefund(response?: OrderInfo, orderDetail = order) {
    await open({ response }, { orderDetail });
    fireEvent.press(screen.getByRole('button', { name: 'Request refund' }));
    await pass();
    // The destination's params are the only text that starts with a brace. If nothing was opened,
    // getByText throws and the test fails here.
    return JSON.parse(screen.getByText(/^{/).props.children);
  }

  // The first case is hidden by the running lookup. The other three return before the lookup hook
  // is even mounted.
  it.each([
    ['while the refund service is asked', { loading: true }, {}],
    ['for a free order', {}, { isFree: true }],
    ['in the picture of a ticket', {}, { shouldHideInSharedImage: true }],
    ['for a gifted ticket', {}, { orderDetail: { ...order, isGiftedTicket: true } }],
  ])('is left out %s', async (_name, status, props) => {
    await open(status, props);
    expect(screen.queryByText('Refund policy')).toBeNull();
  });

  // The request takes away the button, while the policy itself stays on show.
  it('offers no second request', async () => {
    const requested = orderOf({ refund_requests: [{}], event: { start: startingIn(30) } });
    await open({}, { orderDetail: requested });
    screen.getByText('Refund policy');
    expect(screen.queryByText('Request refund')).toBeNull();
  });

  // Eligible but without items. The tests below spread it and put in the items they need.
  const status = { id: order.id, displaySummary: true, eligible: true, items: [] };

  // No response and a refusal end alike, since both leave status?.eligible falsy.
  it.each([undefined, { ...status, eligible: false }])(
    'leads to our own form when the refund service answers %j',
    async response => {
      expect(await requestRefund(response)).toEqual({ order_id: '71/2' });
    },
  );

  it('names no deadline where the organizer decides case by case', async () => {
    const event = {
      refund_policy: { ...noRefunds, refund_policy: 'not_defined', is_refund_request_allowed: true },
      start: startingIn(30),
    };
    const undecided = orderOf({ event });
    expect(await requestRefund({ ...status, items: [item as RefundItem] }, undecided)).toMatchObject({
      policy: 'The organizer will review refund requests on a case-by-case basis',
    });
  });

  it('leads to the choice of the tickets when there are several', async () => {
    const items = [item, otherItem] as RefundItem[];
    // Two items skip the summary, so neither refund nor selected is passed. The start is 30 days
    // after May 4 at 12:00 UTC, hence June 3 at 8:00 AM in New York, and 7 days before that gives
    // May 27.
    expect(await requestRefund({ ...status, items })).toEqual({
      order: order.id,
      event: {
        title: order.event.title,
        image: order.event.logoUrl,
        date: 'June 3, 2026 · 8:00 AM',
        order: order.id,
      },
      items,
      displaySummary: true,
      payment: { name: order.name, email: order.email },
      policy: 'Refunds available until May 27',
    });
  });

  // Neither branch applies here: the order is eligible, so our own form is not opened, and the
  // flow would have nothing to choose from.
  it('opens nothing for an eligible order without tickets to refund', async () => {
    await open({ response: status });
    fireEvent.press(screen.getByRole('button', { name: 'Request refund' }));
    await pass();
    expect(screen.queryByText(/^{/)).toBeNull();
  });

  // Without a matching attendee there is no paid price to compare with, so the flow starts at the
  // item selection.
  it('does not sum up a single ticket that the order lacks', async () => {
    const params = await requestRefund({ ...status, items: [itemOf('transferred')] });
    expect(params).not.toHaveProperty('refund');
    expect(params).not.toHaveProperty('skipItemSelection');
  });

  // An undefined price differs from the service's amount. Summing it up would count it as 0.
  it('does not sum up a single ticket whose price the order lacks', async () => {
    const attendees = order.attendees.map(attendee => ({
      ...attendee,
      costs: { ...attendee.costs, basePrice: { ...attendee.costs.basePrice, value: undefined } },
    }));
    const params = await requestRefund({ ...status, items: [item as RefundItem] }, { ...order, attendees });
    expect(params).not.toHaveProperty('refund');
  });

  // The id and currency match and only the amount differs, so this covers the comparison of the
  // values alone.
  it('does not sum up a single ticket that is refunded in part', async () => {
    const { currency, value = 0 } = order.attendees[0]?.costs.basePrice ?? order.costs.basePrice;
    const half = itemOf(`${item?.id}`, { ...order.costs.basePrice, currency, value: value / 2 });
    expect(await requestRefund({ ...status, items: [half] })).not.toHaveProperty('refund');
  });

  // The item's price and currency equal what was paid, so the sums of the order can be shown and
  // the selection skipped.
  it('leads on to the reason when only one ticket can be refunded', async () => {
    expect(await requestRefund({ ...status, items: [item as RefundItem] })).toMatchObject({
      refund: toRefundInfo(order, [`${item?.id}`]),
      selected: [{ attendeeId: item?.id }],
      skipItemSelection: true,
    });
  });
});
