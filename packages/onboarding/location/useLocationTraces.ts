import { useViewTracing } from 'attendee-common';
import { useEffect } from 'react';
import { telemetry } from '../telemetry/telemetry';

/** Times the first step until it's drawn, which also ends the start of the onboarding, and traces its view. */
export function useLocationTraces() {
  useViewTracing(VIEW);

  useEffect(() => {
    telemetry.startTrace(TIME_TO_INTERACT);
    requestAnimationFrame(() => {
      telemetry.stopStartupTrace('onboarding');
      telemetry.stopTrace(TIME_TO_INTERACT);
    });
  }, []);
}

const VIEW = telemetry.view('ReactNative.Onboarding');
const TIME_TO_INTERACT = telemetry.ttiTrace('ReactLocation');
