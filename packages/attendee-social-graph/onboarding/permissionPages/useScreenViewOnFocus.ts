import { onUserReturn, useIsInView } from 'attendee-common';
import { useEffect } from 'react';
import { trackScreenView } from '../../telemetry/telemetry';

/** One screen view each time the page comes into view. A return from the system's settings changes no focus. */
export function useScreenViewOnFocus(screen: string) {
  const isInView = useIsInView();
  useEffect(() => {
    if (!isInView) return undefined;
    trackScreenView({ screen });
    return onUserReturn(() => trackScreenView({ screen }));
  }, [isInView, screen]);
}
