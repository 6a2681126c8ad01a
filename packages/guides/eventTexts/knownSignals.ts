import { UrgencyStatusSignal } from '../data/model/constants';

/** A copy without the signals that this version of the app has no pill for. */
export const knownSignals = (signals: readonly UrgencyStatusSignal[] = []) =>
  signals.filter(signal => Object.values(UrgencyStatusSignal).includes(signal));
