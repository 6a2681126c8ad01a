import { useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonSpinner, ButtonText, icons } from 'pellucine';
import { useSingleRun } from '../useSingleRun';
import { useChooseCurrentLocation } from './useChooseCurrentLocation';

export function CurrentLocationButton({ isSearching }: { isSearching: boolean }) {
  const t = useT();
  const { run, isRunning } = useSingleRun(useChooseCurrentLocation({ isSearching }));
  return (
    <Button
      size="sm"
      rounded="$full"
      gap="$2"
      accessibilityLabel={t('Current location')}
      accessibilityState={{ busy: isRunning }}
      isDisabled={isRunning}
      onPress={run}
    >
      {isRunning ? <ButtonSpinner /> : <ButtonIcon as={icons.custom.MapLocationCrosshairs} />}
      <ButtonText>{t('Current location')}</ButtonText>
    </Button>
  );
}
