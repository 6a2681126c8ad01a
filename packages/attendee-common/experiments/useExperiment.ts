import { useEffect, useState } from 'react';
import { type ExperimentDefinition, ExperimentsClient, type ExperimentValue } from './ExperimentsClient';
import { isExperimentEnabled } from './isExperimentEnabled';

interface Options {
  withoutExposure?: boolean;
  /** A user who isn't eligible is neither looked up nor exposed. */
  isEligible?: boolean;
  /** Says when an answer that comes late may show. Pass a function that keeps its identity. */
  whenLate?: (show: () => void) => void;
}

/**
 * The experiment's value for a screen: its default until the service has answered, however long that takes, and after a
 * failure.
 */
export function useExperimentValue<Value extends ExperimentValue>(
  definition: ExperimentDefinition<Value>,
  options?: Options,
): Value {
  return useAnswer(definition, asItIs, options);
}

export function useExperimentEnabled(definition: ExperimentDefinition, options?: Options): boolean {
  return useAnswer(definition, isExperimentEnabled, options);
}

/** Holds only what the screen reads of the answer, so that one like the default renders nothing. */
function useAnswer<Value extends ExperimentValue, Read>(
  definition: ExperimentDefinition<Value>,
  read: (value: Value) => Read,
  { withoutExposure = false, isEligible = true, whenLate = atOnce }: Options = {},
): Read {
  const [answer, setAnswer] = useState(() => read(definition.defaultValue));

  useEffect(() => {
    if (!isEligible) return undefined;
    let isCurrent = true;
    const show = (found: Value) => {
      if (isCurrent) setAnswer(() => read(found));
    };
    const showLate = (found: Value) => whenLate(() => show(found));
    const request = withoutExposure
      ? ExperimentsClient.getExperimentWithoutExposure(definition, showLate)
      : ExperimentsClient.getExperiment(definition, showLate);
    request.then(show);
    return () => {
      isCurrent = false;
    };
  }, [definition, read, withoutExposure, isEligible, whenLate]);

  return answer;
}

const asItIs = <Value>(value: Value) => value;
const atOnce = (show: () => void) => show();
