/*
 * Reports load times and screen views to the tracer as effects, so that callers decide when they
 * run. A trace of a load is forked beside it and told of its end through a deferred; a view waits
 * in the same way for the component to go. Failures to stop are logged here and go no further.
 * Starting and stopping take the same info object, by which a pair belongs together.
 */
import { type TraceInfo, TraceInfoVariableType, type ViewInfo } from 'attendee-common';
import * as Deferred from 'effect/Deferred';
import * as Effect from 'effect/Effect';
import { GetDatadog } from '../data/services/GetDatadog';
import { GuidesLogger } from './GuidesLogger';

const FEATURE = 'Guides';

const ttiTrace = (label: string): TraceInfo => ({
  feature: FEATURE,
  label,
  variable: TraceInfoVariableType.timeToInteract,
});

export const GUIDE_TTI = ttiTrace('ReactNativeGuide');
export const SAVED_GUIDES_TTI = ttiTrace('ReactNativeSavedGuides');
const SUGGESTED_GUIDES_TTI = ttiTrace('ReactNativeSuggestedGuides');

/**
 * Yields the trace itself, which `acquireRelease` then hands to `stopTrace`. A failure to start is
 * left to the caller.
 */
export const startTrace = (trace: TraceInfo) =>
  GetDatadog.use(tracer => tracer.startTrace(trace)).pipe(Effect.as(trace));

/**
 * Can't fail, as the release step of `acquireRelease` requires.
 */
export const stopTrace = (trace: TraceInfo) =>
  GetDatadog.use(tracer => tracer.stopTrace(trace)).pipe(logFailureTo('stop trace'));

export const stopStartupTrace = () =>
  GetDatadog.use(tracer => tracer.stopStartupTrace('guides')).pipe(logFailureTo('stop trace'));

export const startView = (view: ViewInfo) =>
  GetDatadog.use(tracer => tracer.startView(view)).pipe(Effect.as(view));

export const stopView = (view: ViewInfo) =>
  GetDatadog.use(tracer => tracer.stopView(view)).pipe(logFailureTo('stop view'));

/** Starts the trace now and stops it when the scope closes. */
export const traceToDatadog = (trace: TraceInfo) => Effect.acquireRelease(startTrace(trace), stopTrace);

/** The trace runs beside the task, so a slow or failing tracer neither delays nor fails it. */
export function traceSuggestedGuidesTTI<Value, Failure, Needs>(
  task: Effect.Effect<Value, Failure, Needs>,
  isFirstLoad: boolean,
): Effect.Effect<Value, Failure, Needs | GetDatadog> {
  // Later loads are returned untouched and need no tracer.
  if (!isFirstLoad) return task;
  return Effect.gen(function* () {
    // Completed when the task ends. If the trace is still starting by then, it finds this done and
    // stops right after its start.
    const ended = yield* Deferred.make<void>();
    const trace = traceToDatadog(SUGGESTED_GUIDES_TTI).pipe(
      Effect.andThen(Deferred.await(ended)),
      Effect.scoped,
      logFailureTo('start trace'),
    );
    // Detached, so an aborted load doesn't interrupt the trace before it has sent its stop. It
    // starts at once, ahead of the task.
    yield* Effect.forkDetach(trace, { startImmediately: true });
    // Runs on success, failure and interruption alike; without it the trace would wait forever.
    return yield* Effect.ensuring(task, Deferred.succeed(ended, undefined));
  });
}

/**
 * The caller runs `task` once and calls `resume` to end it, as `useViewTrace` does on mount and
 * unmount.
 */
export type ViewTrace = [resume: () => void, task: Effect.Effect<void, unknown, GetDatadog>];

/** The task starts the view and stops it once `resume` has been called, even if that was before the start. */
export function traceView(view: ViewInfo): ViewTrace {
  // Made outside an effect because `resume` must work at once, before the task has run.
  const resumed = Deferred.makeUnsafe<void>();
  return [
    () => void Deferred.doneUnsafe(resumed, Effect.void),
    startView(view).pipe(Effect.andThen(Deferred.await(resumed)), Effect.andThen(stopView(view))),
  ];
}

/**
 * Gives a factory, since a deferred can be completed just once and each mount needs its own.
 * Created at module level, the factory keeps its identity, so `useViewTrace` doesn't restart on a
 * render.
 */
const viewTrace = (name: string) => () => traceView({ feature: FEATURE, name });

export const traceGuideListView = viewTrace('ReactNative.GuideListView');
export const traceGuideImmersiveView = viewTrace('ReactNative.GuideImmersiveView');
export const traceSuggestedGuidesCarouselView = viewTrace('ReactNative.SuggestedGuidesCarousel');
export const traceSavedGuidesGridView = viewTrace('ReactNative.SavedGuidesCarousel');

/**
 * Turns a failure into a log line and success into nothing: 'start trace' failing with 'broken'
 * logs "Encountered error trying to start trace. broken".
 */
function logFailureTo(attempt: string) {
  return <Needs>(report: Effect.Effect<unknown, unknown, Needs>) =>
    Effect.match(report, {
      onSuccess: () => {},
      onFailure: error => GuidesLogger.error(`Encountered error trying to ${attempt}. ${error}`),
    });
}
