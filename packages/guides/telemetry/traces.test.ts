/*
 * Tests that traces are reported in the right order and never disturb the load they measure.
 * Effects run with the default context, and the calls that reach the host's tracker bridge are the
 * evidence. Where the tracker itself must hang or fail, its client's methods are replaced.
 */
import { DevTrackerClient } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import * as Effect from 'effect/Effect';
import { host } from 'simulator/host';
import { getDefaultContext } from '../data/runtime/getDefaultContext';
import { runAsync } from '../data/runtime/runAsync';
import { captureLog, outcomeOf } from '../data/testing';
import { GUIDE_TTI, stopTrace, traceGuideListView, traceSuggestedGuidesTTI } from './traces';

/**
 * The names of the tracker calls so far, in order.
 */
const reports = () =>
  host.calls.filter(({ module }) => module === 'DevTrackerBridge').map(({ method }) => method);

afterEach(() => jest.restoreAllMocks());

// Here `resume` is called before the task runs at all. The stop must still follow the start, or
// the view would stay open.
it('stops a view that was left before it had started', async () => {
  const [resume, task] = traceGuideListView();
  resume();
  await outcomeOf(task);
  expect(reports()).toEqual(['startView', 'stopView']);
});

// The failure 'down' has to come through unchanged in both cases, and still stop a trace that was
// started.
it.each([
  [true, ['startTrace', 'stopTrace']],
  [false, []],
])('with the first-load flag %s, reports %j around a failing load', async (isFirstLoad, expected) => {
  expect(await outcomeOf(traceSuggestedGuidesTTI(Effect.fail('down'), isFirstLoad))).toEqual({
    error: 'down',
  });
  expect(reports()).toEqual(expected);
});

it.each(['startTrace', 'stopTrace'] as const)("doesn't keep a load waiting for %s", async method => {
  // This promise never settles, so a load that waited for the tracer would never end.
  jest.spyOn(DevTrackerClient.prototype, method).mockReturnValue(new Promise<never>(() => {}));
  const onEnd = jest.fn();
  runAsync(traceSuggestedGuidesTTI(Effect.succeed('guides'), true), getDefaultContext()).then(onEnd);
  await pass();
  expect(onEnd).toHaveBeenCalledWith(expect.objectContaining({ value: 'guides' }));
});

// The task never ends by itself, so the stop can come from the abort alone.
it('stops the trace of an aborted load, and not before', async () => {
  const controller = new AbortController();
  runAsync(traceSuggestedGuidesTTI(Effect.never, true), getDefaultContext(), controller.signal);
  await pass();
  expect(reports()).toEqual(['startTrace']);
  controller.abort();
  await pass();
  expect(reports()).toEqual(['startTrace', 'stopTrace']);
});

it('logs a failing tracer, and fails nothing else', async () => {
  const logged = captureLog();
  jest.spyOn(DevTrackerClient.prototype, 'startTrace').mockRejectedValue('broken');
  jest.spyOn(DevTrackerClient.prototype, 'stopTrace').mockRejectedValue('broken');
  expect(await outcomeOf(traceSuggestedGuidesTTI(Effect.succeed('guides'), true))).toEqual({
    value: 'guides',
  });
  // Called directly because a trace that failed to start isn't stopped by its scope. This call
  // adds the second log line, and exactly two are expected.
  expect(await outcomeOf(stopTrace(GUIDE_TTI))).not.toHaveProperty('error');
  expect(logged()).toEqual([
    expect.stringMatching(/^\[Guides\] \[.+ .+\] 🔴 Encountered error trying to start trace. broken$/),
    expect.stringContaining('Encountered error trying to stop trace. broken'),
  ]);
});
