import { NativeModules } from 'react-native';
import { timeLimits } from '../timeLimits/timeLimits';
import { withTimeLimit } from '../timeLimits/withTimeLimit';
import type { HostModules } from './HostContract';

/**
 * The host's modules under their names. Read a module when it is called: the host may add it late.
 * A call that the host doesn't answer in time rejects with a `TimeoutError`.
 */
export const hostModules = new Proxy(NativeModules as unknown as HostModules, {
  get: (modules, name: keyof HostModules) => limited(modules[name], LIMITS[name]),
});

/**
 * The user may think as long as they like, and a flag's answer counts however late it comes. `platformApi` limits its
 * requests itself.
 */
const NO_LIMIT = Number.POSITIVE_INFINITY;

/** Modules whose calls may take longer than a request. */
const LIMITS: { [Name in keyof HostModules]?: number } = {
  HTTPClientBridge: NO_LIMIT,
  FeatureFlagBridge: NO_LIMIT,
  StatsigClientBridge: NO_LIMIT,
  ContactBook: timeLimits.upload,
  NotificationPermissionBridge: NO_LIMIT,
  QualtricsBridge: NO_LIMIT,
  CalendarBridge: NO_LIMIT,
  EventShareBridge: NO_LIMIT,
  OrganizerShareBridge: NO_LIMIT,
  CollectionShareBridge: NO_LIMIT,
};

function limited<Module extends object | undefined>(
  module: Module,
  limit: number = timeLimits.request,
): Module {
  if (!module || limit === NO_LIMIT) return module;
  return new Proxy(module, {
    get(target, name) {
      const member = Reflect.get(target, name);
      if (typeof member !== 'function') return member;
      return (...args: unknown[]) => {
        const answer = member.apply(target, args);
        return typeof answer?.then === 'function' ? withTimeLimit(answer, limit) : answer;
      };
    },
  });
}
