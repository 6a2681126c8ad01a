import type { Positioning } from './position';
import { requireSimulatedDevice } from './simulatedDevice';

export const position: Positioning = {
  current: request => requireSimulatedDevice().position.current(request),
};
