let newest: AbortController | undefined;

/**
 * Aborts the lookup of the previous choice, so that a slow one can't replace a later one.
 * Not a list's state: the lookup of the current place outlives the list that started it.
 */
export function beginLocationChoice(): AbortSignal {
  newest?.abort();
  newest = new AbortController();
  return newest.signal;
}
