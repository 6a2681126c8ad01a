import { useFeatureFlag } from 'attendee-common';

/** Whether tickets say when their holders are let in. */
export const useCheckInTimeFeatureFlag = () =>
  useFeatureFlag({ flagKey: 'enable_ticket_check_in_time', defaultValue: false });
