import { type QVLocation, useContainerFocus } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { useLocation } from '../location/LocationProvider';
import { useReminders } from '../reminders/ReminderProvider';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

/** Reports the location that the user finds on the tab, and offers the location reminder. */
export function OnLoadLocationTracker() {
  const hasFocus = useContainerFocus(Platform.OS !== 'ios');
  const { location } = useLocation();
  const { showLocationReminderSheet, handleShowLocationReminder } = useReminders();
  const offerReminder = useEffectEvent(handleShowLocationReminder);

  useEffect(() => {
    if (!hasFocus || !location || showLocationReminderSheet) return;
    trackEvent({ action: HEAP_EVENTS.LOCATION_ON_LOAD, params: { location: describe(location) } });
    offerReminder();
  }, [hasFocus, location, showLocationReminderSheet]);

  return null;
}

const describe = ({ coordinates, place_id }: QVLocation) =>
  `latitude: ${rounded(coordinates?.latitude)}, longitude: ${rounded(coordinates?.longitude)}, place_id: ${place_id || 'none'}`;

/** To about a kilometre: analytics need not know where exactly the user is. */
const rounded = (degrees: number | undefined) => (degrees ? Number(degrees.toFixed(2)) : 'none');
