import { useState } from 'react';
import type { TraceInfo } from '../devTracker/DevTrackerClient';
import { createTracer } from './createTracer';

const tracer = createTracer();

/**
 * A trace that a component starts and ends itself. Each start is ended at most once, and only if the host
 * accepted it; an end that comes while the start is pending is sent right after it.
 * The functions keep their identity, and the trace of the first render.
 */
export function useDevTracing({ traceInfo }: { traceInfo: TraceInfo }) {
  const [controls] = useState(() => createControls(traceInfo));
  return controls;
}

function createControls(trace: TraceInfo) {
  let running: Promise<boolean> | undefined;

  async function end(operation: 'stopTrace' | 'abandonTrace') {
    const started = running;
    running = undefined;
    if (await started) await tracer[operation](trace);
  }

  return {
    async start() {
      running = tracer.startTrace(trace);
      await running;
    },
    stopIfNeeded: () => end('stopTrace'),
    abandonIfNeeded: () => end('abandonTrace'),
  };
}
