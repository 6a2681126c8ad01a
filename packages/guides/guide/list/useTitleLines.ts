import { commonDataStore, useCommonData } from 'attendee-common';
import { useEffect, useState } from 'react';
import { titleLinesKey } from '../../data/storeKeys';

/** How the guide's title breaks into lines: measured by the header's skeleton, or stored by an earlier visit. */
export function useTitleLines(guideId = '') {
  const key = titleLinesKey(guideId);
  const storedLines = useCommonData<string[]>(key);
  // Held here too, because signing in empties the store while the guide is open.
  const [held, setHeld] = useState<{ key: string; lines: string[] }>();
  const heldLines = held?.key === key ? held.lines : undefined;
  if (!heldLines && storedLines) setHeld({ key, lines: storedLines });

  function setTitleLines(lines: string[]) {
    if (areSame(lines, heldLines)) return;
    setHeld({ key, lines });
    commonDataStore.set(key, lines);
  }

  useEffect(() => {
    if (heldLines && !storedLines) commonDataStore.set(key, heldLines);
  }, [key, heldLines, storedLines]);

  return { titleTextLines: heldLines, setTitleLines };
}

const areSame = (lines: string[], others?: string[]) =>
  lines.length === others?.length && lines.every((line, index) => line === others[index]);
