import { EnvironmentModule } from '../environment/EnvironmentModule';
import { hostModules } from '../host';
import { Logger } from '../logger/Logger';
import { answerInTime } from './answerInTime';
import type { AnalyticsAction, AnalyticsArea, AnalyticsCategory, AnalyticsObject } from './taxonomy';

export interface ExperimentDefinition<Value extends ExperimentValue = ExperimentValue> {
  key: string;
  /** By then the experiment should have left the app. */
  dueDate: Date;
  defaultValue: Value;
}

export type ExperimentValue = Record<string, unknown>;

type Metadata = Record<string, unknown>;

/**
 * The experiment service, through the host. A beta build neither asks it nor tells it anything.
 * A lookup never rejects: an experiment that can't be read has its default value. So has one whose answer takes too long,
 * which goes to `onLate` when it comes.
 */
export const ExperimentsClient = {
  /** Counts as an exposure: the user is about to meet the experiment. */
  getExperiment: <Value extends ExperimentValue>(
    definition: ExperimentDefinition<Value>,
    onLate?: (value: Value) => void,
  ): Promise<Value> => lookUp(definition, key => hostModules.StatsigClientBridge.getExperiment(key), onLate),

  getExperimentWithoutExposure: <Value extends ExperimentValue>(
    definition: ExperimentDefinition<Value>,
    onLate?: (value: Value) => void,
  ): Promise<Value> =>
    lookUp(definition, key => hostModules.StatsigClientBridge.getExperimentWithoutExposure(key), onLate),

  async setUserProperties(properties: Record<string, string>): Promise<void> {
    if (await isBetaBuild()) return;
    await hostModules.StatsigClientBridge.setUserProperties(properties);
  },

  async manuallyExposeToExperiment({ key }: ExperimentDefinition): Promise<void> {
    if (await isBetaBuild()) return;
    await hostModules.StatsigClientBridge.manuallyExposeToExperiment(key);
  },

  /** `_experiments` only tells the reader which ones the event concerns. It isn't sent. */
  async logEvent(
    category: AnalyticsCategory,
    area: AnalyticsArea,
    action: AnalyticsAction,
    object: AnalyticsObject,
    metadata: Metadata,
    _experiments?: readonly ExperimentDefinition[],
  ): Promise<unknown> {
    if (await isBetaBuild()) return undefined;
    return hostModules.StatsigClientBridge.logEvent(category, area, action, object, metadata);
  },

  async logActionEvent(
    action: string,
    metadata: Metadata,
    _experiments?: readonly ExperimentDefinition[],
  ): Promise<unknown> {
    if (await isBetaBuild()) return undefined;
    return hostModules.StatsigClientBridge.logActionEvent(action, metadata);
  },

  /** How the service names this device; empty when it has no name for it, or can't be asked. */
  async stableID(): Promise<string> {
    try {
      return (await answerInTime(hostModules.StatsigClientBridge.getStableID())) ?? '';
    } catch (error) {
      Logger.log('Logger', 'Error getting the stable id', error);
      return '';
    }
  },
};

async function lookUp<Value extends ExperimentValue>(
  { key, dueDate, defaultValue }: ExperimentDefinition<Value>,
  ask: (key: string) => Promise<ExperimentValue | null | undefined>,
  onLate?: (value: Value) => void,
): Promise<Value> {
  const read = (found: ExperimentValue | null | undefined): Value => ({ ...defaultValue, ...found });
  if (dueDate.getTime() < Date.now()) {
    console.warn(`Experiment ${key} passed its due date, please check if needs a cleanup`);
  }
  if (await isBetaBuild()) return read(undefined);
  try {
    return read(await answerInTime(ask(key), found => onLate?.(read(found))));
  } catch (error) {
    Logger.log('Logger', `Error getting experiment value ${key}`, error);
    return read(undefined);
  }
}

let isBeta: boolean | undefined;

/** A build's variant never changes, so what the first answer or failure gave holds. */
async function isBetaBuild(): Promise<boolean> {
  isBeta ??= await EnvironmentModule.buildVariant().then(
    variant => variant === 'beta',
    () => false,
  );
  return isBeta;
}
