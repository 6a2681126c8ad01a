import { useEffect } from 'react';
import { trackScreenView } from '../../telemetry/telemetry';
import { useViewDevTracingContext } from '../../telemetry/ViewDevTracingProvider';

/** For a step that is interactive as soon as it mounts: sends its screen view and stops its TTI trace. */
export function useStepShown(screen: string) {
  const { stopTtiIfNeeded } = useViewDevTracingContext();

  useEffect(() => {
    trackScreenView({ screen });
  }, [screen]);

  useEffect(() => {
    stopTtiIfNeeded();
  }, [stopTtiIfNeeded]);
}
