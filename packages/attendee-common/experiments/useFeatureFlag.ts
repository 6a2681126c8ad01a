import { useEffect, useState } from 'react';
import { getFeatureFlag } from './featureFlags';

interface Flag {
  flagKey: string;
  /** Until the answer is there, and after a failure. */
  defaultValue: boolean;
}

export function useFeatureFlag({ flagKey, defaultValue }: Flag): boolean {
  const [value, setValue] = useState(defaultValue);
  useEffect(() => {
    let isCurrent = true;
    getFeatureFlag(flagKey, defaultValue).then(answer => {
      if (isCurrent) setValue(answer);
    });
    return () => {
      isCurrent = false;
    };
  }, [flagKey, defaultValue]);
  return value;
}
