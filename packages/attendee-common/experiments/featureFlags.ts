import { hostModules } from '../host';
import { asBoolean } from '../outsideData/readers';
import { answerInTime } from './answerInTime';

type OnLate = (isOn: boolean) => void;

/**
 * Reads a feature flag. Any failure, or an answer that is no boolean, gives the default. So does a host that takes too
 * long, whose answer goes to `onLate` when it comes.
 */
export const getFeatureFlag = (key: string, defaultValue = false, onLate?: OnLate): Promise<boolean> =>
  orDefault(defaultValue, () => hostModules.FeatureFlagBridge.getFeatureFlag(key, defaultValue), onLate);

/** Reads a feature flag that depends on the user or the place. */
export const getFeatureFlagWithAttributes = (
  key: string,
  trafficType: 'user' | 'anonymous',
  defaultValue = false,
  attributes: Record<string, unknown> = {},
  onLate?: OnLate,
): Promise<boolean> =>
  orDefault(
    defaultValue,
    () =>
      hostModules.FeatureFlagBridge.getFeatureFlagWithAttributes(key, trafficType, defaultValue, attributes),
    onLate,
  );

async function orDefault(
  defaultValue: boolean,
  ask: () => Promise<unknown>,
  onLate?: OnLate,
): Promise<boolean> {
  const read = (answer: unknown) => asBoolean(answer) ?? defaultValue;
  try {
    return read(await answerInTime(ask(), answer => onLate?.(read(answer))));
  } catch {
    return defaultValue;
  }
}
