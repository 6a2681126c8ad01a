/*
 * Checks both ways in which a tracing failure can end: the client writes it and passes it on,
 * while `fireAndForget` writes it and resolves to nothing. The simulated host records the calls
 * that reach the bridge and can be told to refuse one.
 */
import { host } from 'simulator/host';
import { DevTrackerClient } from './DevTrackerClient';
import { fireAndForget } from './fireAndForget';
import { TraceInfoVariableType } from './TraceInfoVariableType';

const trace = { feature: 'MyTickets', label: 'orders', variable: TraceInfoVariableType.network };
const refusal = new Error('tracing is off');
const consoleError = jest.spyOn(console, 'error');
const consoleLog = jest.spyOn(console, 'log');

beforeEach(() => {
  consoleError.mockReset();
  consoleLog.mockReset();
});

it.each([
  ['startTrace', trace, 'Error starting trace:'],
  ['stopTrace', trace, 'Error stopping trace:'],
  ['stopStartupTrace', 'tickets', 'Error stopping startup trace:'],
  ['abandonTrace', trace, 'Error abandoning trace:'],
  ['startView', { feature: 'Feed', name: 'home' }, 'Error starting view:'],
  ['stopView', { feature: 'Feed', name: 'home' }, 'Error stopping view:'],
  ['logAction', { feature: 'Feed', label: 'load' }, 'Error logging action:'],
] as const)(
  '%s hands its argument on, and writes and passes a failure',
  async (operation, argument, text) => {
    // Taken off its instance, the method has no `this`; the client's methods must go on working
    // without it.
    const call = new DevTrackerClient()[operation] as (argument: unknown) => Promise<unknown>;
    await call(argument);
    expect(host.callsOf('DevTrackerBridge', operation)).toStrictEqual([[argument]]);

    host.override('DevTrackerBridge', operation, () => Promise.reject(refusal));
    // `toBe` asks for the very same error object, so wrapping it in another would fail here.
    await expect(call(argument)).rejects.toBe(refusal);
    expect(consoleError).toHaveBeenCalledWith(text, refusal);
  },
);

it('keeps the failure of a report away from its caller', async () => {
  // Throws at once instead of returning a rejected promise, so `fireAndForget` has to catch that
  // too.
  const failing = () => {
    throw refusal;
  };
  await expect(fireAndForget('logOpening', failing)).resolves.toBeUndefined();
  expect(consoleLog).toHaveBeenCalledWith('Logger', ['logOpening', refusal]);
  // The answer must come through, as `beginTrace` ends a trace only if its start gave a true
  // value.
  await expect(fireAndForget('startTrace', async () => 'handle')).resolves.toBe('handle');
});
