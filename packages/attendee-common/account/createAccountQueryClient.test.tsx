/*
 * Runs queries and mutations as one user, changes the session and checks what the cache still
 * holds. Hook tests use the module-level `accountQueryClient`, which outlives a single test, while
 * others build their own client; each client listens for session changes by itself. Timers are
 * moved on by hand, so retries and late answers come as a test lets time pass.
 */
import { useMutation } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { pass, setConnected, signIn, signOut } from '../testing';
import { TimeoutError } from '../timeLimits/withTimeLimit';
import { createAccountQueryClient } from './createAccountQueryClient';
import { accountQueryClient, useAccountQuery } from './useAccountQuery';

const maya = { id: '1', name: 'Maya', token: 'token-1' };
const jonas = { id: '2', name: 'Jonas', token: 'token-2' };

beforeEach(() => signIn(maya));

const useSaved = (enabled = true, queryFn = async () => `saved by ${host.state.user?.name}`) =>
  useAccountQuery({ queryKey: ['saved'], queryFn, enabled, retry: false });

it("shows the next user's data on a screen that stays", async () => {
  const { result } = renderHook(() => useSaved());
  await pass(10);
  expect(result.current.data).toBe('saved by Maya');
  await signIn(jonas);
  expect(result.current.data).toBe('saved by Jonas');
});

it('keeps what is the same for everybody', async () => {
  const client = createAccountQueryClient();
  const queryFn = async () => 'fetched';
  // The `meta` decides: `empty` skips this query and resets the other, which stays in the cache
  // without data.
  await client.fetchQuery({ queryKey: ['catalogue'], queryFn, meta: { isPublic: true } });
  await client.fetchQuery({ queryKey: ['orders'], queryFn });
  await signOut();
  expect([client.getQueryData(['catalogue']), client.getQueryData(['orders'])]).toEqual([
    'fetched',
    undefined,
  ]);
});

it('asks nothing for a guest once the screen has switched its query off', async () => {
  const queryFn = jest.fn(async () => 'x');
  const { rerender, result } = renderHook((signedIn: boolean) => useSaved(signedIn, queryFn), {
    initialProps: true,
  });
  await pass(10);
  // Nothing is awaited between this event and the rerender. `empty` refetches active pending
  // queries from a timer, and by then the query must be disabled, or `queryFn` would run a second
  // time.
  act(() => host.send('authenticationStateEvent', { isAuthenticated: false }));
  rerender(false);
  await pass(10);
  expect(queryFn).toHaveBeenCalledTimes(1);
  expect(result.current.data).toBeUndefined();
});

// With the default of 3 retries, `failures < retries` holds for 0, 1 and 2, which makes 4
// attempts. The library's waits of 1, 2 and 4 seconds fit into the 10 seconds that pass below.
it.each([
  [new Error('busy'), 4],
  [new TimeoutError(), 1],
])('after "%s" gives up at attempt %d', async (failure, attempts) => {
  const queryFn = jest.fn(() => Promise.reject(failure));
  const { result } = renderHook(() => useAccountQuery({ queryKey: ['saved'], queryFn }));
  await pass(10_000);
  expect(result.current.error).toBe(failure);
  expect(queryFn).toHaveBeenCalledTimes(attempts);
});

it('tells at once of a failure without a network, and tries again when that is back', async () => {
  await setConnected(false);
  // The query runs offline because of `networkMode: 'always'`, and the retry rule gives up at once
  // there, so the error shows within 10 ms.
  const queryFn = jest.fn(async () => 'fetched').mockRejectedValueOnce(new Error('offline'));
  const { result } = renderHook(() => useAccountQuery({ queryKey: ['saved'], queryFn }));
  await pass(10);
  expect(result.current.isError).toBe(true);
  await setConnected(true);
  await pass(10);
  expect(result.current.data).toBe('fetched');
});

it('cancels what runs and drops its late answer', async () => {
  const client = createAccountQueryClient();
  let signal: AbortSignal | undefined;
  const fetching = client.fetchQuery({
    queryKey: ['orders'],
    queryFn: context => {
      signal = context.signal;
      return new Promise(resolve => setTimeout(resolve, 1000, 'orders of Maya'));
    },
  });
  // Attached before the sign-out, which rejects the fetch: without a handler by then, the
  // rejection would count as unhandled.
  const cancelled = expect(fetching).rejects.toThrow();
  await signOut();
  await jest.advanceTimersByTimeAsync(1000);
  await cancelled;
  expect(signal?.aborted).toBe(true);
  expect(client.getQueryData(['orders'])).toBeUndefined();
});

it("undoes what a former user's late change writes", async () => {
  const { result } = renderHook(() =>
    useMutation(
      {
        // Settles after Jonas has signed in. The mutation was pending and not paused at the
        // change, so the client remembers it and empties the cache again once `onError` has
        // written.
        mutationFn: () => new Promise((_resolve, reject) => setTimeout(reject, 1000, new Error('too late'))),
        onError: () => accountQueryClient.setQueryData(['followed'], ['friend of Maya']),
      },
      accountQueryClient,
    ),
  );
  act(() => result.current.mutate());
  await pass(10);
  await signIn(jonas);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.isError).toBe(true);
  expect(accountQueryClient.getQueryData(['followed'])).toBeUndefined();
});

it('never sends a change that a former user has left waiting behind another', async () => {
  const save = jest.fn((_change: string) => new Promise(resolve => setTimeout(resolve, 1000, 'saved')));
  const { result } = renderHook(() =>
    useMutation({ mutationFn: save, scope: { id: 'one after the other' } }, accountQueryClient),
  );
  act(() => result.current.mutate('off'));
  // Shares its scope with the first, so it is paused until that one ends. The session change
  // removes it from the mutation cache, though the two seconds below would suffice for both.
  act(() => result.current.mutate('on'));
  await pass(10);
  await signIn(jonas);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(save.mock.calls.map(([change]) => change)).toEqual(['off']);
});

it('retries also while the phone calls itself offline, unless a feature says otherwise', () => {
  const client = createAccountQueryClient({
    defaultOptions: { queries: { retry: 1 }, mutations: { networkMode: 'online' } },
  });
  // Options are merged one by one: `retry: 1` replaces the retry function and leaves `networkMode`
  // as it was.
  expect(client.getDefaultOptions()).toMatchObject({
    queries: { networkMode: 'always', retry: 1 },
    mutations: { networkMode: 'online' },
  });
});
