import { useViewTracing } from 'attendee-common';
import { useEffect, useLayoutEffect, useState } from 'react';
import { telemetry } from '../telemetry/telemetry';
import { useDevTracingContext } from './DevTracingProvider';

const FIRST_RENDER_TRACE = telemetry.ttiTrace('ReactSocialGraph');
const VIEW = telemetry.view('ReactNative.SocialGraph');

export function useFriendsTraces() {
  const { start } = useDevTracingContext();
  // It measures the first render, so it can't wait for an effect.
  useState(() => telemetry.startTrace(FIRST_RENDER_TRACE));
  useViewTracing(VIEW);

  // Before the tabs' effects: with cached lists they end the trace at once.
  useLayoutEffect(() => {
    start();
  }, [start]);

  useEffect(() => {
    // With a hyphen, unlike the startup trace that the rest of the feature stops.
    telemetry.stopStartupTrace('social-graph');
    telemetry.stopTrace(FIRST_RENDER_TRACE);
  }, []);
}
