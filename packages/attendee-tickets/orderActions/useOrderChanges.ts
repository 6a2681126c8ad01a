import { useFeatureFlag } from 'attendee-common';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { isChangeable } from './isChangeable';

/** Whether the tickets of an order can be exchanged for others. */
export function useOrderChanges(order: ClientOrder | undefined): boolean {
  const isEnabled = useOrderChangesFeatureFlag();
  return isEnabled && order !== undefined && isChangeable(order);
}

const useOrderChangesFeatureFlag = () =>
  useFeatureFlag({ flagKey: 'enable_order_changes', defaultValue: false });
