import { useIsFocused } from '@react-navigation/native';
import { onUserReturn, useContainerFocus } from 'attendee-common';
import { useEffect } from 'react';
import { trackScreenView } from '../../telemetry/telemetry';

/** One screen view each time the page comes into view. A return from the system's settings changes no focus. */
export function useScreenViewOnFocus(screen: string) {
  const hasStackFocus = useIsFocused();
  const hasContainerFocus = useContainerFocus(true);
  const isVisible = hasStackFocus && hasContainerFocus;

  useEffect(() => {
    if (!isVisible) return undefined;
    trackScreenView({ screen });
    return onUserReturn(() => trackScreenView({ screen }));
  }, [isVisible, screen]);
}
