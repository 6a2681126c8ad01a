/*
 * Renders the details of a refund request through their outer component and checks what remains of
 * the values that the opener passed in. One part lets the service answer with partial or failed
 * responses, the other follows the cached entry through sign-out.
 */
import { screen } from '@testing-library/react-native';
import { accountQueryClient } from 'attendee-common';
import { pass, renderInRoot, signIn, signOut } from 'attendee-common/testing';
import { people } from 'simulator/services';
import { IntegrableRefundRequestDetails } from '../IntegrableRefundRequestDetails';
import { respond } from '../testing';

/**
 * Complete enough for the status banner: a `number` of 0 still counts as known.
 */
const known = {
  id: '9',
  order: '7',
  total: 2,
  number: 0,
  status: 'denied',
  reason: 'duplicate_order',
  message: 'Bought twice',
  payment: { name: 'Maya', email: 'maya@example.com' },
  processedDate: '2025-03-04',
};

beforeEach(async () => {
  // Both tests use the same order and request, so an entry left by one would show up in the other.
  accountQueryClient.clear();
  await signIn(people.maya);
});
afterEach(() => jest.restoreAllMocks());

// Of the first body only the reason is expected to show; the null message, the status `new` and
// the payment given as a text must leave the known values in place.
it.each([
  [
    'a response',
    { reason: 'Duplicate order', message: null, status: 'new', payment: 'Other' },
    200,
    'Duplicate order',
  ],
  ['a failure', {}, 500, 'duplicate_order'],
])('keeps what %s does not replace', async (_, body, status, reason) => {
  respond('/orders/7/requests/9', body, status);
  await renderInRoot(<IntegrableRefundRequestDetails {...known} />);
  for (const text of [reason, 'Refund declined', 'Bought twice', 'Maya', 'maya@example.com', '9']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});

it('leaves nothing in the cache at sign-out', async () => {
  const { unmount } = await renderInRoot(<IntegrableRefundRequestDetails {...known} />);
  // Has to match the query key that useRefundDetails builds from the order and the request id.
  const cached = () => accountQueryClient.getQueryData(['refund-details', '7', '9']);
  // Proves that there is an entry to lose; otherwise the last check would pass on a cache that was
  // never filled.
  expect(cached()).toMatchObject(known);
  unmount();
  await signOut();
  await pass();
  expect(cached()).toBeUndefined();
});
