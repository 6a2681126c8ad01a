/*
 * Shows the user's location as a settings row, and a press on the row opens the location reminder
 * sheet. A single local flag decides whether the sheet is open, and the sheet gets handlers to set
 * and clear it.
 */
import { LocationReminder, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { useState } from 'react';
import { getLocationLabel } from '../accountTab/card/getLocationLabel';
import { useUserLocation } from '../data/userProfile/useUserLocation';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { SettingsRow } from './SettingsRow';

export function LocationPicker() {
  const t = useT();
  const { data: location } = useUserLocation();
  const [isReminderShown, setIsReminderShown] = useState(false);

  // Passed to the row and to the sheet alike, so an opening from either side is tracked.
  function openReminder() {
    trackEvent({ action: HEAP_EVENTS.EDIT_LOCATION_CLICK });
    setIsReminderShown(true);
  }

  return (
    <>
      <SettingsRow
        label={t('Location')}
        value={getLocationLabel(location)}
        icon={icons.custom.MapLocationCrosshairs}
        onPress={openReminder}
      />
      <LocationReminder
        showLocationReminderSheet={isReminderShown}
        handleOpenLocationReminderSheet={openReminder}
        handleCloseLocationReminderSheet={() => setIsReminderShown(false)}
        showNotNowButton={false}
      />
    </>
  );
}
