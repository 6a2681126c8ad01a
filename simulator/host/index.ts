import { SimulatedHost } from './SimulatedHost';

export { type Container, frontOf, type Screens, type Tab } from './HostNavigation';
export type { HostState, SimulatedUser } from './HostState';
export type { HostCall } from './SimulatedHost';
export { SimulatedHost };

/** The one host of this script runtime. */
export const host = new SimulatedHost();
