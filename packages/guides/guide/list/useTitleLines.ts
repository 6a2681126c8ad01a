import { useCommonDataStore } from 'attendee-common';
import { useEffect, useState } from 'react';

/** How the guide's title breaks into lines: measured by the header's skeleton, or stored by an earlier visit. */
export function useTitleLines(guideId: string | undefined) {
  const { get, set } = useCommonDataStore();
  const key = guideId && `guide-${guideId}-title-text-lines`;
  // Held here too, because signing in empties the store while the guide is open.
  const [held, setHeld] = useState<{ key?: string; lines: string[] }>();
  const heldLines = held?.key === key ? held?.lines : undefined;
  const storedLines = key ? get<string[]>(key) : undefined;
  if (!heldLines && storedLines) setHeld({ key, lines: storedLines });

  function setTitleLines(lines: string[]) {
    if (!key || areSame(lines, heldLines)) return;
    setHeld({ key, lines });
    set(key, lines);
  }

  useEffect(() => {
    if (key && heldLines && !storedLines) set(key, heldLines);
  }, [key, heldLines, storedLines, set]);

  return { titleTextLines: heldLines, setTitleLines };
}

const areSame = (lines: string[], others?: string[]) =>
  lines.length === others?.length && lines.every((line, index) => line === others[index]);
