/*
 * Turns the asynchronous check of the first step into component state, and checks again when
 * `skipToSuggestions` changes.
 */
import { useEffect, useState } from 'react';
import { getOnboardingInitialRoute, type OnboardingInitialRoute } from './getOnboardingInitialRoute';

/** `initialRoute` is undefined until the first step is known. */
export function useOnboardingInitialRoute({ skipToSuggestions }: { skipToSuggestions: boolean }) {
  const [initialRoute, setInitialRoute] = useState<OnboardingInitialRoute>();

  useEffect(() => {
    // Lowered by the cleanup, so an answer from an earlier run or after an unmount is ignored.
    let isLatest = true;
    getOnboardingInitialRoute(skipToSuggestions).then(route => {
      if (isLatest) setInitialRoute(route);
    });
    return () => {
      isLatest = false;
    };
  }, [skipToSuggestions]);

  return { initialRoute };
}
