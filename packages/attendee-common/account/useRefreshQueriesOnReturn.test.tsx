/*
 * Mounts a query in a root, moves the app or the root out of sight and back, and counts the
 * requests. `show` leaves the root focused with its first load done, and `beAway` allows time for
 * a refresh before the test looks.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { MixedNavigationContainer } from '../navigation/MixedNavigationContainer';
import { leaveApp, pass, returnToApp, sendFocus, setConnected } from '../testing';
import { accountQueryClient, useAccountQuery } from './useAccountQuery';

const MINUTE = 60_000;
const request = jest.fn<Promise<string>, []>();

beforeEach(() => {
  // The tests share this cache and the mock. `mockReset` also sets the call count to zero, so the
  // first answer is `load 1` each time.
  accountQueryClient.clear();
  request.mockReset().mockImplementation(async () => `load ${request.mock.calls.length}`);
});

/** A query of a root that is in front. Each load takes a second. */
async function show(options: { staleTime?: number; refetchOnWindowFocus?: boolean } = {}) {
  const states: string[] = [];
  const { result } = renderHook(
    () => {
      const { data, status } = useAccountQuery({
        queryKey: ['shown'],
        queryFn: () => new Promise<void>(resolve => setTimeout(resolve, 1000)).then(request),
        retry: false,
        ...options,
      });
      states.push(`${status} ${data}`);
      return data;
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <MixedNavigationContainer identifier="tab">{children}</MixedNavigationContainer>
      ),
    },
  );
  sendFocus('tab', true);
  await pass(1100);
  // Drops the renders of the first load, so that `states` holds what a later refresh puts on the
  // screen.
  states.length = 0;
  return { result, states };
}

async function beAway(milliseconds: number) {
  leaveApp();
  await returnToApp(milliseconds);
  await pass(1100);
}

it('refreshes what is older than a minute, and shows it meanwhile', async () => {
  const { states } = await show();
  await beAway(MINUTE / 2);
  expect(request).toHaveBeenCalledTimes(1);
  await beAway(MINUTE / 2);
  // A `pending undefined` among them would mean that the old data was dropped during the refresh.
  expect(new Set(states)).toEqual(new Set(['success load 2']));
});

it('keeps what it shows when the refresh fails, and repeats that once there is a network', async () => {
  const { result } = await show();
  request.mockRejectedValueOnce(new Error('no network'));
  await setConnected(false);
  await beAway(MINUTE);
  expect(result.current).toBe('load 1');
  await setConnected(true);
  await pass(1100);
  expect(result.current).toBe('load 3');
  await setConnected(false);
  // Age doesn't count on reconnect, as `hasFailed` looks at the error status alone. It stays at
  // three requests: the first load, the failure and its repeat.
  await pass(MINUTE);
  await setConnected(true);
  await pass(1100);
  expect(request).toHaveBeenCalledTimes(3);
});

it('refreshes a root that is out of sight only when the user comes back to it', async () => {
  const { result } = await show();
  sendFocus('tab', false);
  await beAway(MINUTE);
  expect(request).toHaveBeenCalledTimes(1);
  sendFocus('tab', true);
  await pass(1100);
  expect(result.current).toBe('load 2');
});

// Each stops the refresh in its own way: with an infinite `staleTime` the data is never stale,
// even though `isOld` returns true, and `false` replaces `isOld` itself.
it.each([{ staleTime: Number.POSITIVE_INFINITY }, { refetchOnWindowFocus: false }])(
  'reads once for a flow with %j',
  async options => {
    await show(options);
    await beAway(MINUTE * 60);
    expect(request).toHaveBeenCalledTimes(1);
  },
);
