import { useFeatureFlag } from 'attendee-common';

/** Whether single orders come from the tickets service instead of the platform API. */
export const useAttendeeTicketsBFF = (): boolean =>
  useFeatureFlag({ flagKey: 'enable_attendee_tickets_mobile_bff', defaultValue: false });
