/*
 * Turns the name reported by the native module into a setting, and the setting into a layer.
 * layerForEnvironment runs currentEnvironment on the live bridge and passes the result to choose,
 * whose layer it then builds. If the name can't be fetched, that build fails; there is no fallback
 * setting.
 */
import { EnvironmentModule } from 'attendee-common';
import * as Context from 'effect/Context';
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { tryPromise } from '../runtime/tryPromise';

export const NativeEnvironementSetting = {
  PROD: 'prod',
  STAGE: 'stage',
  QA: 'qa',
  DEV: 'dev',
  MOCK: 'mock',
} as const;

export type NativeEnvironementSetting =
  (typeof NativeEnvironementSetting)[keyof typeof NativeEnvironementSetting];

export class GetEnvironmentBridge extends Context.Service<
  GetEnvironmentBridge,
  { currentEnvironment: Effect.Effect<NativeEnvironementSetting, unknown> }
>()('GetEnvironmentBridge') {}

export const LiveEnvironmentBridge = Layer.succeed(GetEnvironmentBridge, {
  currentEnvironment: tryPromise(async () => {
    const name = await EnvironmentModule.environmentName();
    // Case doesn't matter: "PROD" gives PROD. A name without an entry in the map gives MOCK.
    return SETTING_BY_NAME.get(name.toLowerCase()) ?? NativeEnvironementSetting.MOCK;
  }),
});

/** A layer that asks the host for its environment each time it is built. */
export const layerForEnvironment = <Service, Needs>(
  choose: (setting: NativeEnvironementSetting) => Layer.Layer<Service, never, Needs>,
) =>
  Layer.unwrap(GetEnvironmentBridge.use(bridge => Effect.map(bridge.currentEnvironment, choose))).pipe(
    Layer.provide(LiveEnvironmentBridge),
  );

/**
 * Read when the task runs, after the module has loaded, so it can stand below the code that uses
 * it.
 */
const SETTING_BY_NAME = new Map<string, NativeEnvironementSetting>([
  ['prod', NativeEnvironementSetting.PROD],
  ['qa', NativeEnvironementSetting.QA],
  ['stag', NativeEnvironementSetting.STAGE],
  ['dev', NativeEnvironementSetting.DEV],
]);
