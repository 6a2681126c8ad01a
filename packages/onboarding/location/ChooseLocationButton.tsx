/*
 * Draws the button for choosing another place and owns the open state of the search sheet. A
 * chosen place goes into the onboarding's state, and the user is led to the confirmation.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useMixedLinkTo, useStableCallback, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { useState } from 'react';
import { ROUTES } from '../ROUTES';
import { useLocation } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { ChooseLocationBottomSheet } from './ChooseLocationBottomSheet';

/** With the sheet that it opens. The place that is picked there is stored once the user has confirmed it. */
export function ChooseLocationButton({ onOpen }: { onOpen: () => void }) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { setLocation } = useLocation();
  const [isSearching, setIsSearching] = useState(false);

  // The sheet would cover the next step, too.
  useFocusEffect(useStableCallback(() => () => setIsSearching(false)));

  return (
    <>
      <Button
        size="sm"
        variant="outline"
        rounded="$full"
        onPress={() => {
          trackEvent({ action: EVENTS.CHOOSE_LOCATION });
          // Comes before the sheet opens, so that the parent can call off work that would lead the
          // user away from the search.
          onOpen();
          setIsSearching(true);
        }}
      >
        <ButtonText>{t('Somewhere else')}</ButtonText>
      </Button>
      <ChooseLocationBottomSheet
        isOpen={isSearching}
        onClose={() => setIsSearching(false)}
        onChoose={location => {
          // Has to be set before the navigation, because the confirmation step passes straight on
          // when there is no place.
          setLocation(location);
          setIsSearching(false);
          linkTo(`/${ROUTES.confirmLocation}`);
        }}
      />
    </>
  );
}
