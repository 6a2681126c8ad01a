/*
 * Draws the reminder with its two or three buttons and keeps no state. LocationReminder passes in
 * what is to be shown, gets the presses through the callbacks and answers them with new props.
 */
import { Button, ButtonIcon, ButtonText, icons } from 'pellucine';
import { useLineLimit } from '../../../components/texts/useLineLimit';
import { useT } from '../../../translations/useT';
import { ReminderSheet } from '../../reminderSheet/ReminderSheet';

interface LocationReminderSheetProps {
  isOpen: boolean;
  onClose: () => void;
  snapPoints?: readonly number[];
  /** The name of the location that the user has. */
  locationName?: string;
  /** The device is being asked where it is. */
  isLocating: boolean;
  onPressCurrentLocation: () => void;
  /**
   * Stays enabled while isLocating is true, so the user needn't wait for the device;
   * LocationReminder then drops the position.
   */
  onPressSearch: () => void;
  /** Without it, "Not now" isn't offered. */
  onPressNotNow?: () => void;
}

/**
 * An empty locationName counts as none, so the search button never stands blank: "Lisbon" is shown
 * as it is, "" becomes "Search for a location".
 */
export function LocationReminderSheet({
  isOpen,
  onClose,
  snapPoints,
  locationName,
  isLocating,
  onPressCurrentLocation,
  onPressSearch,
  onPressNotNow,
}: LocationReminderSheetProps) {
  // useLineLimit further down is a hook too. It may stay inside the JSX only because that button
  // is drawn in every render.
  const t = useT();
  return (
    <ReminderSheet
      isOpen={isOpen}
      onClose={onClose}
      snapPoints={snapPoints}
      title={t('Set your location')}
      text={t("We'll use your location to recommend events and things to do near you.")}
    >
      <Button size="lg" gap="$2" isDisabled={isLocating} onPress={onPressCurrentLocation}>
        <ButtonIcon as={icons.custom.MapLocationCrosshairs} />
        <ButtonText>{t('Current location')}</ButtonText>
      </Button>
      <Button size="lg" variant="outline" onPress={onPressSearch}>
        <ButtonText numberOfLines={useLineLimit(1)}>{locationName || t('Search for a location')}</ButtonText>
      </Button>
      {onPressNotNow && (
        <Button size="lg" variant="link" onPress={onPressNotNow}>
          <ButtonText>{t('Not now')}</ButtonText>
        </Button>
      )}
    </ReminderSheet>
  );
}
