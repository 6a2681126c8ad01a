import { useEffect, useState } from 'react';
import { Logger } from '../../../logger/Logger';
import { useRetryOnReturn } from '../../../navigation/useRetryOnReturn';
import { getAutocompletedLocations, type Prediction } from '../places/getAutocompletedLocations';

/** Fewer characters would find half the world. */
export const SHORTEST_SEARCH = 3;
const PAUSE_MS = 500;

interface Answer {
  text: string;
  hasFailed: boolean;
  predictions: Prediction[];
}

const NOTHING: Answer = { text: '', hasFailed: false, predictions: [] };

/** The last suggestions that arrived for a typed text, and how the lookup of the current text stands. */
export function useAutocompletedLocations(text: string) {
  const [answer, setAnswer] = useState(NOTHING);
  const [attempt, setAttempt] = useState(0);
  const isWaiting = answer.text !== text;
  const hasFailed = !isWaiting && answer.hasFailed;

  function tryAgain() {
    setAnswer(last => ({ ...last, text: '' }));
    setAttempt(attempt + 1);
  }
  useRetryOnReturn(hasFailed, tryAgain);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt looks up the same text
  useEffect(() => {
    let isCurrent = true;
    const lookUp = async () => {
      if (text.length < SHORTEST_SEARCH) return;
      try {
        const predictions = await getAutocompletedLocations(text);
        if (isCurrent) setAnswer({ text, hasFailed: false, predictions });
      } catch (error) {
        Logger.log('[useAutocompletedLocations] updateAutocompletedLocations: ', error);
        if (isCurrent) setAnswer(last => ({ ...last, text, hasFailed: true }));
      }
    };
    const timer = setTimeout(lookUp, PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, attempt]);

  return { autocompletedLocations: answer.predictions, isWaiting, hasFailed, tryAgain };
}
