import { SimulatedHost } from './SimulatedHost';

export { frontOf, type Screens } from './HostNavigation';
export type { HostState } from './HostState';
export type { HostCall } from './SimulatedHost';

/** The one host of this script runtime. */
export const host = new SimulatedHost();
