/*
 * A small outlined button that asks for the location sheet. It reports a screen view when it
 * appears and an event when it is pressed. It opens nothing itself: the press changes the state
 * that ReminderProvider holds, so it has to be rendered inside that provider, or useReminders
 * throws.
 */
import { useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { useEffect } from 'react';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';
import { trackEvent, trackScreenView } from '../../telemetry/telemetry';
import { useReminders } from '../locationReminder/ReminderProvider';

export function AddUserLocationButton() {
  const t = useT();
  const { handleShowLocationReminder } = useReminders();

  // The empty list ties the report to mounting; without it every render would count as another
  // view.
  useEffect(() => trackScreenView({ screen: HEAP_SCREENS.SET_LOCATION_SUGGESTION_PILL_SHOWN }), []);

  return (
    <Button
      variant="outline"
      size="sm"
      alignSelf="flex-start"
      onPress={() => {
        trackEvent({ action: HEAP_EVENTS.SET_LOCATION_SUGGESTION_PILL_CLICKED });
        handleShowLocationReminder();
      }}
    >
      <ButtonText>{t('Add a location')}</ButtonText>
    </Button>
  );
}
