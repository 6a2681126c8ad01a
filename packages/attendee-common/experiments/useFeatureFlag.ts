import { useEffect, useState } from 'react';
import { getFeatureFlag } from './featureFlags';

interface Flag {
  flagKey: string;
  /** Until the answer is there, however long that takes, and after a failure. */
  defaultValue: boolean;
}

export function useFeatureFlag({ flagKey, defaultValue }: Flag): boolean {
  const [value, setValue] = useState(defaultValue);
  useEffect(() => {
    let isCurrent = true;
    const show = (answer: boolean) => {
      if (isCurrent) setValue(answer);
    };
    getFeatureFlag(flagKey, defaultValue, show).then(show);
    return () => {
      isCurrent = false;
    };
  }, [flagKey, defaultValue]);
  return value;
}
