import { getFeatureFlag } from 'attendee-common';
import { useEffect, useState } from 'react';

/** Whether single orders come from the tickets service instead of the platform API. */
export function useAttendeeTicketsBFF(): boolean {
  const [enabled, setEnabled] = useState(false);
  useEffect(() => {
    getFeatureFlag('enable_attendee_tickets_mobile_bff').then(setEnabled);
  }, []);
  return enabled;
}
