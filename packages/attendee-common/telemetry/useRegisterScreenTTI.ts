import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import type { TraceInfo } from '../devTracker/DevTrackerClient';
import { useStableCallback } from '../navigation/useStableCallback';
import { createTracer } from './createTracer';

const tracer = createTracer();

/** Times a screen that has nothing to load: from its first focus to the next frame, once per mount. */
export function useRegisterScreenTTI(trace: TraceInfo) {
  const measured = useRef(false);

  useFocusEffect(
    useStableCallback(() => {
      if (measured.current) return;
      measured.current = true;
      tracer.startTrace(trace);
      requestAnimationFrame(() => tracer.stopTrace(trace));
    }),
  );
}
