import { type ExperimentDefinition, ExperimentsClient, isExperimentEnabled } from 'attendee-common';
import { useEffect, useState } from 'react';
import { atNextVisit } from './nextVisit';

/** `useExperimentEnabled` for what stands above the feed: an answer that comes late waits for the next visit. */
export function useExperimentAboveFeed(definition: ExperimentDefinition): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => {
    let isMounted = true;
    const show = (value: ExperimentDefinition['defaultValue']) => {
      if (isMounted) setIsEnabled(isExperimentEnabled(value));
    };
    ExperimentsClient.getExperiment(definition, late => atNextVisit(() => show(late))).then(show);
    return () => {
      isMounted = false;
    };
  }, [definition]);
  return isEnabled;
}
