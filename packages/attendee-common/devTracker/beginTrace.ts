import { DevTrackerClient, type TraceInfo } from './DevTrackerClient';
import { fireAndForget } from './fireAndForget';

const tracker = new DevTrackerClient();

/**
 * Starts a trace and answers at once. Its end reaches the host after its start, and only if the host did start it.
 * `const trace = beginTrace(…)`, then `trace.stop()` after a success or `trace.abandon()` after a failure.
 */
export function beginTrace(trace: TraceInfo) {
  const running = fireAndForget('beginTrace', () => tracker.startTrace(trace));
  const end = (operation: 'stopTrace' | 'abandonTrace') => {
    fireAndForget(operation, async () => {
      if (await running) await tracker[operation](trace);
    });
  };
  return { stop: () => end('stopTrace'), abandon: () => end('abandonTrace') };
}
