import { useEffect, useState } from 'react';
import { trackScreenView } from '../../../analytics/trackEvent';
import { useLatest } from '../../../interaction/useLatest';
import {
  HEAP_EVENTS,
  HEAP_SCREENS,
  LOCATION_PICK_METHOD_PARAMS,
  trackLocationPick,
  trackReminderEvent,
} from '../locationAnalytics';
import { findCurrentLocation } from '../position/findCurrentLocation';
import type { QVLocation } from '../QVLocation';
import { LocationSearch } from '../search/LocationSearch';
import { setSelectedLocation } from '../setSelectedLocation';
import { UserLocation } from '../UserLocation';
import { LocationReminderSheet } from './LocationReminderSheet';

interface LocationReminderProps {
  showLocationReminderSheet: boolean;
  /** The search was closed without a choice, and the reminder is to be shown again. */
  handleOpenLocationReminderSheet: () => void;
  /** The reminder is to be closed: the user has dismissed it, or has chosen a location. */
  handleCloseLocationReminderSheet: () => void;
  /** Called with the chosen location, which the host announces as well. */
  onChoose?: (location: QVLocation) => void;
  showNotNowButton?: boolean;
  /** Heights of the reminder in percent of the screen; without them it is as high as its content. */
  customSnapPoints?: readonly number[];
}

/** "Set your location", with the search that it leads to. What the user chooses is stored for the whole app. */
export function LocationReminder({
  showLocationReminderSheet,
  handleOpenLocationReminderSheet,
  handleCloseLocationReminderSheet,
  onChoose,
  showNotNowButton = true,
  customSnapPoints,
}: LocationReminderProps) {
  const [location, setLocation] = useState<QVLocation>();
  const [isSearching, setIsSearching] = useState(false);
  const [isLocating, setIsLocating] = useState(false);
  const positions = useLatest();

  useEffect(() => {
    UserLocation.get().then(stored => setLocation(chosen => chosen ?? stored));
    return UserLocation.subscribe(setLocation);
  }, []);

  useEffect(() => {
    if (showLocationReminderSheet) trackScreenView(HEAP_SCREENS.LOCATION_REMINDER);
  }, [showLocationReminderSheet]);

  /** A position that is found only now would undo what the user has decided since. */
  function stopLocating() {
    positions.drop();
    setIsLocating(false);
  }

  function close() {
    stopLocating();
    handleCloseLocationReminderSheet();
  }

  function handleLocationChange(chosen: QVLocation) {
    setSelectedLocation(chosen);
    onChoose?.(chosen);
    setLocation(chosen);
    setIsSearching(false);
    close();
  }

  async function chooseCurrentLocation() {
    trackLocationPick(LOCATION_PICK_METHOD_PARAMS.NEARBY);
    const attempt = positions.start();
    setIsLocating(true);
    const current = await findCurrentLocation();
    if (!attempt.isLatest()) return;
    setIsLocating(false);
    if (current) handleLocationChange(current);
  }

  return (
    <>
      <LocationReminderSheet
        isOpen={showLocationReminderSheet}
        snapPoints={customSnapPoints}
        locationName={location?.name}
        isLocating={isLocating}
        onPressCurrentLocation={chooseCurrentLocation}
        onPressSearch={() => {
          trackReminderEvent(HEAP_EVENTS.CHOOSE_LOCATION, { previous_page: HEAP_SCREENS.LOCATION_REMINDER });
          stopLocating();
          setIsSearching(true);
        }}
        onPressNotNow={
          showNotNowButton
            ? () => {
                trackReminderEvent(HEAP_EVENTS.MAYBE_LATER);
                close();
              }
            : undefined
        }
        onClose={() => {
          trackReminderEvent(HEAP_EVENTS.MODAL_CANCEL);
          close();
        }}
      />
      <LocationSearch
        isOpen={isSearching}
        onChoose={handleLocationChange}
        onClose={() => {
          setIsSearching(false);
          handleOpenLocationReminderSheet();
        }}
      />
    </>
  );
}
