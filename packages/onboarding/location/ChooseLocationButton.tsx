import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { ROUTES } from '../ROUTES';
import { useLocation } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { ChooseLocationBottomSheet } from './ChooseLocationBottomSheet';

interface ChooseLocationButtonProps {
  isSearching: boolean;
  onSearchingChange: (isSearching: boolean) => void;
}

/** With the sheet that it opens. The place that is picked there is stored once the user has confirmed it. */
export function ChooseLocationButton({ isSearching, onSearchingChange }: ChooseLocationButtonProps) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { setLocation } = useLocation();

  return (
    <>
      <Button
        size="sm"
        variant="outline"
        rounded="$full"
        onPress={() => {
          trackEvent({ action: EVENTS.CHOOSE_LOCATION });
          onSearchingChange(true);
        }}
      >
        <ButtonText>{t('Somewhere else')}</ButtonText>
      </Button>
      <ChooseLocationBottomSheet
        isOpen={isSearching}
        onClose={() => onSearchingChange(false)}
        onChoose={location => {
          setLocation(location);
          onSearchingChange(false);
          linkTo(`/${ROUTES.confirmLocation}`);
        }}
      />
    </>
  );
}
