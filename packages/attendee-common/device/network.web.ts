import type { Network } from './network';
import { requireSimulatedDevice } from './simulatedDevice';

export const network: Network = {
  status: () => requireSimulatedDevice().network.status(),
  subscribe: onChange => requireSimulatedDevice().network.subscribe(onChange),
};
