import { useEffect, useState } from 'react';
import { type ExperimentDefinition, ExperimentsClient, type ExperimentValue } from './ExperimentsClient';
import { isExperimentEnabled } from './isExperimentEnabled';

/**
 * The experiment's value for a screen: its default until the service has answered, however long that takes, and after a
 * failure. A user who isn't eligible is neither looked up nor exposed.
 */
export function useExperimentValue<Value extends ExperimentValue>(
  definition: ExperimentDefinition<Value>,
  withoutExposure = false,
  isEligible = true,
): Value {
  return useAnswer(definition, asItIs, withoutExposure, isEligible);
}

export function useExperimentEnabled(
  definition: ExperimentDefinition,
  withoutExposure = false,
  isEligible = true,
): boolean {
  return useAnswer(definition, isExperimentEnabled, withoutExposure, isEligible);
}

/** Holds only what the screen reads of the answer, so that one like the default renders nothing. */
function useAnswer<Value extends ExperimentValue, Read>(
  definition: ExperimentDefinition<Value>,
  read: (value: Value) => Read,
  withoutExposure: boolean,
  isEligible: boolean,
): Read {
  const [answer, setAnswer] = useState(() => read(definition.defaultValue));

  useEffect(() => {
    if (!isEligible) return undefined;
    let isCurrent = true;
    const show = (found: Value) => {
      if (isCurrent) setAnswer(() => read(found));
    };
    const request = withoutExposure
      ? ExperimentsClient.getExperimentWithoutExposure(definition, show)
      : ExperimentsClient.getExperiment(definition, show);
    request.then(show);
    return () => {
      isCurrent = false;
    };
  }, [definition, read, withoutExposure, isEligible]);

  return answer;
}

const asItIs = <Value>(value: Value) => value;
