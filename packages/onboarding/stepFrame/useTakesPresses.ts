import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

const SECOND_TAP_MS = 400;

/**
 * False for a moment after a step has appeared. Its buttons stand where those of the step before stood, and on
 * Android they would take the second tap of a double tap.
 */
export function useTakesPresses(): boolean {
  const isFocused = useIsFocused();
  const [takesPresses, setTakesPresses] = useState(false);

  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => setTakesPresses(true), SECOND_TAP_MS);
    return () => {
      clearTimeout(timer);
      setTakesPresses(false);
    };
  }, [isFocused]);

  return takesPresses;
}
