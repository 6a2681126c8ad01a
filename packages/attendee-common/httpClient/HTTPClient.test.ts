/*
 * Replaces methods of the simulated host's bridge to check what the client passes in and hands
 * back.
 */
import { host } from 'simulator/host';
import { HTTPClient } from './HTTPClient';

it('leaves an absent parameter out of the request', async () => {
  host.override('HTTPClientBridge', 'get', async () => ({}));
  await new HTTPClient().get('users/me/orders/', {
    time_filter: 'past',
    continuation: undefined,
    expand: '',
  });
  // `toEqual` would also accept `continuation: undefined`; the strict form demands that the key is
  // gone.
  expect(host.callsOf('HTTPClientBridge', 'get')).toStrictEqual([
    ['users/me/orders/', { time_filter: 'past', expand: '' }],
  ]);
});

it("passes the host's failure on as it is", async () => {
  const failure = Object.assign(new Error('Not found'), { status: 404 });
  host.override('HTTPClientBridge', 'post', () => Promise.reject(failure));
  // `toBe` compares identity, so a wrapped or copied error fails even with the same message and
  // status.
  await expect(new HTTPClient().post('orders/1/cancel/', {})).rejects.toBe(failure);
});
