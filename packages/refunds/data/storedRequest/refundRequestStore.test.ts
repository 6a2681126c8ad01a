import { renderHook } from '@testing-library/react-native';
import { storage } from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { people } from 'simulator/services';
import { getKey, getRefundDetails, updateRefundRequestDetails } from './refundRequestStore';
import { refundRequestById, refundRequestFull, useReviewRefundRequest } from './useReviewRefundRequest';

beforeEach(() => signIn(people.maya));
afterEach(() => jest.restoreAllMocks());

it.each([
  ['removes another version', '{"v":2,"data":{}}', null],
  ['leaves unreadable text in place', '{', '{'],
])('%s', async (_, text, left) => {
  await storage.set(getKey('7'), text);
  expect(await getRefundDetails('7')).toBeUndefined();
  expect(await storage.get(getKey('7'))).toBe(left);
});

it('reads each field of a stored request by itself', async () => {
  const summary = {
    types: { 3: { name: 'Door', number: 2, total: '$20' } },
    subtotal: '$20',
    fee: '',
    total: '$20',
  };
  const good = { id: 9, order: '7', total: 2, payment: { name: 'Maya' }, summary };
  const store = (data: object) => storage.set(getKey('7'), JSON.stringify({ v: 1, data }));
  await store({ ...good, number: '2', reason: {}, payment: { name: 'Maya', email: 5 } });
  expect(await getRefundDetails('7')).toEqual(good);
  await store({ order: '7', payment: 'Maya', summary: { ...summary, types: { 3: null } } });
  expect(await getRefundDetails('7')).toEqual({ order: '7' });
});

it('merges changes, and writes only when something has changed', async () => {
  await updateRefundRequestDetails({ order: '7', reason: 'Ill', payment: { name: 'Maya' } });
  const set = jest.spyOn(storage, 'setForSession');
  await updateRefundRequestDetails({ payment: { name: 'Maya' }, order: '7' });
  expect(set).not.toHaveBeenCalled();
  await updateRefundRequestDetails({ order: '7', reason: undefined, status: 'denied' });
  expect(await getRefundDetails('7')).toEqual({ order: '7', status: 'denied', payment: { name: 'Maya' } });
});

it('shows a stored request only when enabled, and only to its user', async () => {
  const details = { order: '7', status: 'pending' };
  const merging = renderHook(() => useReviewRefundRequest(refundRequestFull({ ...details }), true));
  await pass();
  expect(merging.result.current).toEqual(details);
  merging.unmount();

  const { result, rerender } = renderHook(
    (enabled: boolean) => useReviewRefundRequest(refundRequestById('7'), enabled),
    { initialProps: false },
  );
  await pass();
  expect(result.current).toBeUndefined();
  rerender(true);
  await pass();
  expect(result.current).toEqual(details);

  await signOut();
  await pass();
  expect(result.current).toBeUndefined();
  expect(await storage.getAllKeys()).not.toContain(getKey('7'));
});
