import type { HostEventName, HostEventPayload, HostModules } from 'attendee-common/host';
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { createHostModules } from './createHostModules';
import { type HostState, initialHostState } from './HostState';

type ModuleName = keyof HostModules;
type MethodName<M extends ModuleName> = Extract<keyof NonNullable<HostModules[M]>, string>;

export interface HostCall {
  module: string;
  method: string;
  args: unknown[];
}

/**
 * The native host application's place: answers every module call from one state, records the calls,
 * and sends the host's events. Serves the browser and the component tests alike.
 */
export class SimulatedHost {
  state: HostState = initialHostState();
  calls: HostCall[] = [];
  private overrides = new Map<string, (...args: never[]) => unknown>();

  /** Puts the host's modules where the app looks for them. */
  install() {
    Object.assign(NativeModules, this.recorded(createHostModules(this)));
  }

  /** Back to a fresh phone; modules stay installed. */
  reset() {
    this.state = initialHostState();
    this.calls = [];
    this.overrides.clear();
  }

  send<Name extends HostEventName>(eventName: Name, payload: HostEventPayload<Name>) {
    DeviceEventEmitter.emit(eventName, payload);
  }

  /** Lets one call answer differently, for example with a rejection, until the next reset. */
  override<M extends ModuleName>(module: M, method: MethodName<M>, answer: (...args: never[]) => unknown) {
    this.overrides.set(`${module}.${method}`, answer);
  }

  restore<M extends ModuleName>(module: M, method: MethodName<M>) {
    this.overrides.delete(`${module}.${method}`);
  }

  /** The arguments of each call of one method, oldest first. */
  callsOf<M extends ModuleName>(module: M, method: MethodName<M>): unknown[][] {
    return this.calls.filter(call => call.module === module && call.method === method).map(call => call.args);
  }

  private recorded(modules: HostModules) {
    return Object.fromEntries(
      Object.entries(modules).map(([module, methods]) => [
        module,
        Object.fromEntries(
          Object.entries(methods as Record<string, (...args: unknown[]) => unknown>).map(
            ([method, answer]) => [
              method,
              (...args: unknown[]) => {
                this.calls.push({ module, method, args });
                const override = this.overrides.get(`${module}.${method}`) as typeof answer | undefined;
                return (override ?? answer)(...args);
              },
            ],
          ),
        ),
      ]),
    );
  }
}
