import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ViewInfo } from '../devTracker/DevTrackerClient';
import { createTracer } from './createTracer';

const tracer = createTracer();

/** Runs the view while the screen has focus in its stack. The host's tab focus plays no part. */
export function useViewTracing(viewInfo: ViewInfo | undefined) {
  const feature = viewInfo?.feature;
  const name = viewInfo?.name;

  // A new identity would restart the view, so it depends on the values and not on the object.
  useFocusEffect(
    useCallback(() => {
      if (feature === undefined || name === undefined) return;
      tracer.startView({ feature, name });
      return () => void tracer.stopView({ feature, name });
    }, [feature, name]),
  );
}
