import { DevTrackerClient } from 'attendee-common';
import * as Effect from 'effect/Effect';
import { host } from 'simulator/host';
import { captureLog, outcomeOf } from '../data/testing';
import { GUIDE_TTI, stopTrace, traceGuideListView, traceSuggestedGuidesTTI } from './traces';

const reports = () =>
  host.calls.filter(({ module }) => module === 'DevTrackerBridge').map(({ method }) => method);

afterEach(() => jest.restoreAllMocks());

it('stops a view that was left before it had started', async () => {
  const [resume, task] = traceGuideListView();
  resume();
  await outcomeOf(task);
  expect(reports()).toEqual(['startView', 'stopView']);
});

it.each([
  [true, ['startTrace', 'stopTrace']],
  [false, []],
])('with the first-load flag %s, reports %j around a failing load', async (isFirstLoad, expected) => {
  expect(await outcomeOf(traceSuggestedGuidesTTI(Effect.fail('down'), isFirstLoad))).toEqual({
    error: 'down',
  });
  expect(reports()).toEqual(expected);
});

it('logs a failing tracer, and fails nothing else', async () => {
  const logged = captureLog();
  jest.spyOn(DevTrackerClient.prototype, 'startTrace').mockRejectedValue('broken');
  jest.spyOn(DevTrackerClient.prototype, 'stopTrace').mockRejectedValue('broken');
  expect(await outcomeOf(traceSuggestedGuidesTTI(Effect.succeed('guides'), true))).toEqual({
    value: 'guides',
  });
  expect(await outcomeOf(stopTrace(GUIDE_TTI))).not.toHaveProperty('error');
  expect(logged()).toEqual([
    expect.stringMatching(/^\[Guides\] \[.+ .+\] 🔴 Encountered error trying to start trace. broken$/),
    expect.stringContaining('Encountered error trying to stop trace. broken'),
  ]);
});
