/*
 * Checks that records written by one hook are read by another, outlast the last mounted screen and
 * go when the session changes. The store lives in its module, so the sign-in before each test also
 * gives it a known user to start from.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEffect } from 'react';
import { host } from 'simulator/host';
import { pass } from '../testing';
import { useCommonDataStore } from './useCommonDataStore';

const maya = { id: '1', name: 'Maya', token: 'token-1' };

beforeEach(async () => {
  host.signIn(maya);
  await pass(10);
});

it('shares records between screens, and runs again what depends on them', () => {
  const seen: unknown[] = [];
  renderHook(() => {
    const { get } = useCommonDataStore();
    useEffect(() => {
      seen.push(get('guide-1'));
    }, [get]);
  });
  const writer = renderHook(() => useCommonDataStore());
  act(() => writer.result.current.set('guide-1', { id: '1' }));
  expect(seen).toEqual([undefined, { id: '1' }]);
});

it('keeps the records while no screen is there, and drops them when the user changes', async () => {
  const first = renderHook(() => useCommonDataStore());
  act(() => first.result.current.set('saved-event-ids', ['7']));
  first.unmount();
  // The same user is confirmed again, which is no change of session, so the records stay.
  host.send('authenticationEvent', true);
  await pass(10);
  expect(renderHook(() => useCommonDataStore()).result.current.get('saved-event-ids')).toEqual(['7']);

  // Taken before the sign-out on purpose: even an outdated `get` looks into the shared map when
  // called, and finds it cleared.
  const olderGet = first.result.current.get;
  host.signOut();
  await pass(10);
  expect(olderGet('saved-event-ids')).toBeUndefined();

  const guest = renderHook(() => useCommonDataStore());
  act(() => guest.result.current.set('following-guides-initialized', true));
  host.signIn(maya);
  await pass(10);
  expect(guest.result.current.get('following-guides-initialized')).toBeUndefined();
});
