import type { Locales } from './locales';
import { requireSimulatedDevice } from './simulatedDevice';

export const locales: Locales = {
  preferred: () => requireSimulatedDevice().locales.preferred(),
  country: () => requireSimulatedDevice().locales.country(),
  timeZone: () => requireSimulatedDevice().locales.timeZone(),
  uses24HourClock: () => requireSimulatedDevice().locales.uses24HourClock(),
  usesMetricSystem: () => requireSimulatedDevice().locales.usesMetricSystem(),
};
