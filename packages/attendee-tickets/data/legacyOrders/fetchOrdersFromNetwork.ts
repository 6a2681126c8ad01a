import { Logger, whileSameAccount } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { requestOrders } from '../orderApi/requestOrders';
import type { ClientOrder } from '../orders/ClientOrder';
import { idOfResponse, mapOrderResponses } from '../orders/mapOrderResponses';
import type { OrderResponse } from '../orders/OrderResponse';
import { CacheResult, type LoadedPage, NetworkResult, OrderType } from '../orders/orderTypes';
import { type OrderPage, requireReadable } from '../orders/readOrderPage';
import { latestList, type RequestedOrderPage, requestOrderPage } from '../orders/requestOrderPage';
import {
  clearOrdersInStore,
  fetchOrdersFromStore,
  removeWithdrawnCopies,
  setOrdersToStore,
  setOrderToStore,
  withSavedParts,
} from './orderCopies';
import { withSavedMeanwhile } from './withSavedMeanwhile';

interface LegacyOrderPage extends LoadedPage {
  /** Missing when the orders are saved ones. */
  fetched?: RequestedOrderPage;
}

/**
 * The first page of a list, and its copies for the time without a network. `showSaved` runs when the platform lets
 * the user wait, and for past orders at once unless the user pulls (`force`).
 */
export async function fetchOrdersFromNetwork(
  orderType: OrderType,
  force = false,
  showSaved = async (_orders: ClientOrder[]) => {},
): Promise<LegacyOrderPage> {
  logAction(LogActions.FetchOrders);
  const listBefore = latestList(orderType);
  const saved = await whileSameAccount(fetchOrdersFromStore(orderType));
  try {
    const request = whileSameAccount(requestOrderPage(orderType, () => requestCompleteOrders(orderType)));
    const patienceMs = orderType === OrderType.PAST && !force ? 0 : undefined;
    const page = await withSavedMeanwhile(request, () => showSaved(mapOrderResponses(saved)), patienceMs);
    const responses = page.isOutdated() ? [] : page.responses;
    const listed = setOrdersToStore(responses, orderType);
    prewarmDetails(responses);
    await whileSameAccount(listed);
    // Only now: until the new page is here, the old copies are all that the user has.
    if (page.isComplete) await removeWithdrawnCopies(orderType, page.listedIds, page.isOutdated);
    if (force && page.isComplete && orderType === OrderType.UPCOMING)
      await clearOrdersInStore(page.listedIds);
    const orders = requireReadable(withSavedForDamaged(page, saved), page);
    logAction(getSuccessLogAction(LogActions.FetchOrders));
    return {
      orders,
      pagination: { has_more_items: page.listedIds.length > 0 },
      storageResult: CacheResult.Miss,
      networkResult: NetworkResult.Success,
      fetched: page,
    };
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FetchOrders), { error, orderType });
    // Read again only if an earlier request has brought a newer list since: a slow phone takes long.
    const hasNewer = latestList(orderType) !== listBefore;
    const orders = mapOrderResponses(hasNewer ? await fetchOrdersFromStore(orderType) : saved);
    if (orders.length === 0) throw error;
    return {
      orders,
      pagination: { has_more_items: true },
      storageResult: CacheResult.Hit,
      networkResult: NetworkResult.Error,
    };
  }
}

async function requestCompleteOrders(orderType: OrderType) {
  const page = await whileSameAccount(requestOrders(orderType));
  return { ...page, orders: await Promise.all(page.orders.map(withSavedParts)) };
}

/** An order that came damaged keeps its place in the list, as it was saved. */
function withSavedForDamaged({ orders, damagedIds, listedIds }: OrderPage, saved: OrderResponse[]) {
  const standIns = mapOrderResponses(saved.filter(copy => damagedIds.includes(idOfResponse(copy) ?? '')));
  if (standIns.length === 0) return orders;
  return [...orders, ...standIns].sort(
    (one, other) => listedIds.indexOf(one.id) - listedIds.indexOf(other.id),
  );
}

/** The tickets of a list open without a network, too. */
async function prewarmDetails(orders: OrderResponse[]) {
  try {
    await setOrderToStore(...orders);
  } catch (error) {
    Logger.log('Logger', 'Pre-warm detail cache failed', error);
  }
}
