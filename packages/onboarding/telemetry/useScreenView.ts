import { useEffect } from 'react';
import { trackScreenView } from './telemetry';

/** Reports the screen once, when it's first shown. */
export function useScreenView(screen: string) {
  useEffect(() => trackScreenView({ screen }), [screen]);
}
