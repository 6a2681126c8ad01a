import { useIsFocused } from '@react-navigation/native';
import { useContainerFocus } from 'attendee-common';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { trackScreenView } from '../../telemetry/telemetry';

/** One screen view each time the page comes into view. A return from the system's settings changes no focus. */
export function useScreenViewOnFocus(screen: string | undefined) {
  const hasStackFocus = useIsFocused();
  const hasContainerFocus = useContainerFocus(true);
  const [isInBackground, setIsInBackground] = useState(false);
  const isVisible = hasStackFocus && hasContainerFocus && !isInBackground;

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state =>
      setIsInBackground(state === 'background'),
    );
    return () => subscription.remove();
  }, []);

  useEffect(() => {
    if (isVisible && screen) trackScreenView({ screen });
  }, [isVisible, screen]);
}
