import { useEffect, useState } from 'react';
import { type ExperimentDefinition, ExperimentsClient, type ExperimentValue } from './ExperimentsClient';
import { isExperimentEnabled } from './isExperimentEnabled';

/**
 * The experiment's value for a screen: its default until the service has answered, and after a failure. A user
 * who isn't eligible is neither looked up nor exposed.
 */
export function useExperimentValue<Value extends ExperimentValue>(
  definition: ExperimentDefinition<Value>,
  withoutExposure = false,
  isEligible = true,
): Value {
  const [value, setValue] = useState(definition.defaultValue);

  useEffect(() => {
    if (!isEligible) return undefined;
    let isCurrent = true;
    const answer = withoutExposure
      ? ExperimentsClient.getExperimentWithoutExposure(definition)
      : ExperimentsClient.getExperiment(definition);
    answer.then(found => {
      if (isCurrent) setValue(found);
    });
    return () => {
      isCurrent = false;
    };
  }, [definition, withoutExposure, isEligible]);

  return value;
}

export function useExperimentEnabled(
  definition: ExperimentDefinition,
  withoutExposure = false,
  isEligible = true,
): boolean {
  return isExperimentEnabled(useExperimentValue(definition, withoutExposure, isEligible));
}
