/*
 * Checks that mutations and paged queries bound to an account lose their state, and ignore late
 * responses, when the user changes. Requests take a second of fake time, and the tests switch from
 * Maya to Jonas after a response or while one is still due. A result names its user, which shows
 * whose request it came from.
 */
import { act, renderHook } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { pass, signIn } from '../testing';
import { useAccountInfiniteQuery } from './useAccountInfiniteQuery';
import { useAccountMutation } from './useAccountMutation';

const { maya, jonas } = people;

/** Responds after a second, for the user who sent the request. */
const request = (what: string) =>
  new Promise<string>(resolve => setTimeout(resolve, 1000, `${what} of ${host.state.user?.id}`));

beforeEach(() => signIn(maya));

describe('useAccountMutation', () => {
  async function mutate() {
    const onSuccess = jest.fn();
    const { result } = renderHook(() => useAccountMutation({ mutationFn: request, onSuccess }));
    let outcome: Promise<unknown> | undefined;
    act(() => {
      // The `catch` is attached at once, so a rejection during the change of user is handled
      // before the test awaits it, and its name can be compared.
      outcome = result.current.mutateAsync('refund').catch(error => error.name);
    });
    // The request has started but is still 990 ms from its response, so a test can change the user
    // before or after it.
    await pass(10);
    return { result, onSuccess, outcome };
  }

  it('returns its result until the user changes', async () => {
    const { result, onSuccess } = await mutate();
    await pass(1000);
    expect(result.current.data).toBe(`refund of ${maya.id}`);
    expect(onSuccess).toHaveBeenCalledTimes(1);
    await signIn(jonas);
    expect(result.current).toMatchObject({ status: 'idle', data: undefined, variables: undefined });
  });

  it("drops a former user's late response", async () => {
    const { result, onSuccess, outcome } = await mutate();
    await signIn(jonas);
    await pass(1000);
    expect(onSuccess).not.toHaveBeenCalled();
    expect(await outcome).toBe('AccountChangedError');
    expect(result.current).toMatchObject({ status: 'idle', data: undefined });
  });
});

it("starts a paged query over for the next user, without the former's late page", async () => {
  const { result } = renderHook(
    () =>
      ({
        ...useAccountInfiniteQuery({
          queryKey: ['pages'],
          queryFn: ({ pageParam }) => request(`page ${pageParam}`),
          initialPageParam: 1,
          getNextPageParam: (_page, pages) => pages.length + 1,
        }),
      }) as const,
  );
  await pass(1100);
  expect(result.current.data?.pages).toEqual([`page 1 of ${maya.id}`]);
  act(() => void result.current.fetchNextPage());
  // Maya's second page is due 1000 ms after it was asked for, and the user changes halfway. At
  // 1100 ms her page would be in, while Jonas's first, begun at about 500 ms, is still out and
  // comes at about 1500 ms.
  await pass(500);
  await signIn(jonas);
  await pass(600);
  expect(result.current.data).toBeUndefined();
  await pass(600);
  expect(result.current.data?.pages).toEqual([`page 1 of ${jonas.id}`]);
});
