import { hostModules } from '../host';
import { timeLimits } from '../timeLimits/timeLimits';
import { withTimeLimit } from '../timeLimits/withTimeLimit';

/** Which environment the build speaks to, and what kind of build it is. */
export const EnvironmentModule = {
  environmentName: async () => hostModules.EnvironmentBridge.environmentName(),
  /** Those who ask can do without: a build that doesn't tell is an ordinary one. */
  buildVariant: async () => withTimeLimit(hostModules.EnvironmentBridge.buildVariant(), timeLimits.lookup),
};
