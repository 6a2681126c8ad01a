/*
 * Draws the button that asks for the device's place, with a spinner in place of its icon while
 * that is looked up.
 */
import { useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonSpinner, ButtonText, icons } from 'pellucine';

interface CurrentLocationButtonProps {
  /**
   * Also disables the button, so a second press can't start another lookup.
   */
  isLocating: boolean;
  onPress: () => void;
}

export function CurrentLocationButton({ isLocating, onPress }: CurrentLocationButtonProps) {
  const t = useT();
  return (
    <Button
      size="sm"
      rounded="$full"
      gap="$2"
      accessibilityLabel={t('Current location')}
      accessibilityState={{ busy: isLocating }}
      isDisabled={isLocating}
      onPress={onPress}
    >
      {isLocating ? <ButtonSpinner /> : <ButtonIcon as={icons.custom.MapLocationCrosshairs} />}
      <ButtonText>{t('Current location')}</ButtonText>
    </Button>
  );
}
