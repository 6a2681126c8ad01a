/*
 * Asks the simulated device for the position, and makes a `PositionError` from the code and
 * message of a failure.
 */
import { PositionError } from './PositionError';
import type { Positioning } from './position';
import { requireSimulatedDevice } from './simulatedDevice';

export const position: Positioning = {
  async current(request) {
    try {
      // Without `await`, a rejected promise would leave the function past the `catch`.
      return await requireSimulatedDevice().position.current(request);
    } catch (error) {
      const { code, message } = error as PositionError;
      throw new PositionError(code, message);
    }
  },
};
