import { hostModules } from '../host';
import { asBoolean } from '../outsideData/readers';

/** A remote switch. Any failure, or an answer that is neither on nor off, gives the default. */
export const getFeatureFlag = (key: string, defaultValue = false): Promise<boolean> =>
  orDefault(defaultValue, () => hostModules.FeatureFlagBridge.getFeatureFlag(key, defaultValue));

/** A remote switch that depends on who asks, and where. */
export const getFeatureFlagWithAttributes = (
  key: string,
  trafficType: 'user' | 'anonymous',
  defaultValue = false,
  attributes: Record<string, unknown> = {},
): Promise<boolean> =>
  orDefault(defaultValue, () =>
    hostModules.FeatureFlagBridge.getFeatureFlagWithAttributes(key, trafficType, defaultValue, attributes),
  );

async function orDefault(defaultValue: boolean, ask: () => Promise<unknown>): Promise<boolean> {
  try {
    return asBoolean(await ask()) ?? defaultValue;
  } catch {
    return defaultValue;
  }
}
