import { useEffect, useState } from 'react';
import { Logger } from '../../../logger/Logger';
import { getAutocompletedLocations, type Prediction } from '../places/getAutocompletedLocations';

/** Fewer characters would find half the world. */
export const SHORTEST_SEARCH = 3;
const PAUSE_MS = 500;

/** The last suggestions that arrived for a typed text, and whether the lookup of the current text has ended. */
export function useAutocompletedLocations(text: string) {
  const [answer, setAnswer] = useState<{ text: string; predictions: Prediction[] }>({
    text: '',
    predictions: [],
  });

  useEffect(() => {
    let isCurrent = true;
    const lookUp = async () => {
      if (text.length < SHORTEST_SEARCH) return;
      try {
        const predictions = await getAutocompletedLocations(text);
        if (isCurrent) setAnswer({ text, predictions });
      } catch (error) {
        Logger.log('[useAutocompletedLocations] updateAutocompletedLocations: ', error);
        if (isCurrent) setAnswer(last => ({ ...last, text }));
      }
    };
    const timer = setTimeout(lookUp, PAUSE_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text]);

  return { autocompletedLocations: answer.predictions, isAnswered: answer.text === text };
}
