/*
 * Lets tasks report traces and views through a DevTrackerClient. The methods return effects, so a
 * report goes out when a task runs it. A rejected report fails with the original error, which the
 * task has to handle if it should go on regardless.
 */
import { DevTrackerClient, type TraceInfo, type ViewInfo } from 'attendee-common';
import * as Context from 'effect/Context';
import type * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { tryPromise } from '../runtime/tryPromise';

type Report = Effect.Effect<unknown, unknown>;

export class GetDatadog extends Context.Service<
  GetDatadog,
  {
    startTrace(trace: TraceInfo): Report;
    stopTrace(trace: TraceInfo): Report;
    stopStartupTrace(feature: string): Report;
    abandonTrace(trace: TraceInfo): Report;
    startView(view: ViewInfo): Report;
    stopView(view: ViewInfo): Report;
  }
>()('GetDatadog') {}

/**
 * Layer.sync creates the tracker when the layer is built, not at import. runAsync builds the
 * services anew for a run, so keep nothing here that must last from a start to its stop.
 */
export const LiveDatadogService = Layer.sync(GetDatadog, () => {
  const tracker = new DevTrackerClient();
  return {
    startTrace: trace => tryPromise(() => tracker.startTrace(trace)),
    stopTrace: trace => tryPromise(() => tracker.stopTrace(trace)),
    stopStartupTrace: feature => tryPromise(() => tracker.stopStartupTrace(feature)),
    abandonTrace: trace => tryPromise(() => tracker.abandonTrace(trace)),
    startView: view => tryPromise(() => tracker.startView(view)),
    stopView: view => tryPromise(() => tracker.stopView(view)),
  };
});
