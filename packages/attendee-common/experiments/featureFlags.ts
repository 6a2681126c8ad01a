import { hostModules } from '../host';

/** A remote switch. Any failure gives the default. */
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

async function orDefault(defaultValue: boolean, ask: () => Promise<boolean>): Promise<boolean> {
  try {
    return await ask();
  } catch {
    return defaultValue;
  }
}
