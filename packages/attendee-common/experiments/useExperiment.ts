import { useEffect, useState } from 'react';
import { Logger } from '../logger/Logger';
import { type ExperimentDefinition, ExperimentsClient, type ExperimentValue } from './ExperimentsClient';

/** The experiment's value for a screen: its default until the service has answered, and after a failure. */
export function useExperimentValue<Value extends ExperimentValue>(
  definition: ExperimentDefinition<Value>,
  withoutExposure = false,
): Value {
  const [value, setValue] = useState(definition.defaultValue);

  useEffect(() => {
    let isCurrent = true;
    const answer = withoutExposure
      ? ExperimentsClient.getExperimentWithoutExposure(definition)
      : ExperimentsClient.getExperiment(definition);
    answer.then(
      found => {
        if (isCurrent) setValue(found);
      },
      error => Logger.log('Logger', `Error getting experiment value ${definition.key}`, error),
    );
    return () => {
      isCurrent = false;
    };
  }, [definition, withoutExposure]);

  return value;
}

/** The service gives the flag as a truth value or as text, in any case. */
export function useExperimentEnabled(definition: ExperimentDefinition, withoutExposure = false): boolean {
  const { enabled } = useExperimentValue(definition, withoutExposure);
  return String(enabled).toLowerCase() === 'true';
}
