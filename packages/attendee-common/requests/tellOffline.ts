import { network } from '../device/network';
import { OfflineError, statusOf } from './RequestError';

/**
 * Settles like the request, but rejects with an `OfflineError` if the phone was offline all the while. The request is
 * tried in any case: a phone can call itself offline while it isn't.
 */
export async function tellOffline<Result>(send: () => Promise<Result>): Promise<Result> {
  const before = network.status();
  try {
    return await send();
  } catch (error) {
    const hasStayedOffline = before.isConnected === false && network.status() === before;
    throw hasStayedOffline && statusOf(error) === undefined ? new OfflineError() : error;
  }
}
