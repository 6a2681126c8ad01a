import { Logger, whileSameAccount } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { requestOrders } from '../orderApi/requestOrders';
import type { OrderResponse } from '../orders/OrderResponse';
import { CacheResult, NetworkResult, type OrderPagination, OrderType } from '../orders/orderTypes';
import { clearOrdersInStore, fetchOrdersFromStore, setOrdersToStore, setOrderToStore } from './orderCopies';
import { withSavedMeanwhile } from './withSavedMeanwhile';

interface LegacyOrderPage {
  orders: OrderResponse[];
  pagination: OrderPagination;
  storageResult: CacheResult;
  networkResult: NetworkResult;
}

/**
 * A page of a list, and its copies for the time without a network. Past orders that are saved are not asked for
 * again unless the user pulls (`force`). `showSaved` runs when the platform lets the user wait.
 */
export async function fetchOrdersFromNetwork(
  orderType: OrderType,
  pagination?: OrderPagination,
  force = false,
  showSaved = async () => {},
): Promise<LegacyOrderPage> {
  logAction(LogActions.FetchOrders);
  const saved = await fetchOrdersFromStore(orderType);
  if (saved.length > 0 && orderType === OrderType.PAST && !force) {
    return savedPage(saved, NetworkResult.Skipped);
  }
  try {
    const request = whileSameAccount(requestOrders(orderType, pagination));
    const page = await withSavedMeanwhile(request, showSaved);
    const listed = setOrdersToStore(page.orders, orderType);
    prewarmDetails(page.orders);
    await listed;
    // Only now: until the new page is here, the old copies are all that the user has.
    if (force) await clearOrdersInStore(orderType, page);
    logAction(getSuccessLogAction(LogActions.FetchOrders));
    return {
      orders: page.orders,
      pagination: { has_more_items: page.orders.length > 0 },
      storageResult: CacheResult.Miss,
      networkResult: NetworkResult.Success,
    };
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FetchOrders), { error, orderType });
    if (saved.length === 0) throw error;
    return savedPage(saved, NetworkResult.Error);
  }
}

const savedPage = (orders: OrderResponse[], networkResult: NetworkResult): LegacyOrderPage => ({
  orders,
  pagination: { has_more_items: true },
  storageResult: CacheResult.Hit,
  networkResult,
});

/** The tickets of a list open without a network, too. */
async function prewarmDetails(orders: OrderResponse[]) {
  try {
    await setOrderToStore(...orders);
  } catch (error) {
    Logger.log('Logger', 'Pre-warm detail cache failed', error);
  }
}
