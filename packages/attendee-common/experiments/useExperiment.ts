import { useEffect, useState } from 'react';
import { Logger } from '../logger/Logger';
import { type ExperimentDefinition, ExperimentsClient, type ExperimentValue } from './ExperimentsClient';
import { isExperimentEnabled } from './isExperimentEnabled';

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

export function useExperimentEnabled(definition: ExperimentDefinition, withoutExposure = false): boolean {
  return isExperimentEnabled(useExperimentValue(definition, withoutExposure));
}
