import { hostModules } from '../host';

/** Which environment the build speaks to, and what kind of build it is. */
export const EnvironmentModule = {
  environmentName: async () => hostModules.EnvironmentBridge.environmentName(),
  buildVariant: async () => hostModules.EnvironmentBridge.buildVariant(),
};
