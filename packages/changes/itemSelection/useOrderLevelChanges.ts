import { useFeatureFlag } from 'attendee-common';

/** Whether several tickets of an order may be selected. */
export function useOrderLevelChanges() {
  return useFeatureFlag({ flagKey: 'enable_order_level_changes', defaultValue: false });
}
