let newest: AbortController | undefined;
let isListWaiting = false;

/**
 * Aborts the lookup of the previous choice, so that a slow one can't replace a later one.
 * Not a list's state: the lookup of the current place outlives the list that started it.
 */
export function beginLocationChoice({ keepsListOpen = false } = {}): AbortSignal {
  newest?.abort();
  newest = new AbortController();
  isListWaiting = keepsListOpen;
  return newest.signal;
}

/** Whoever types on looks for another place, and a late one must not close the list meanwhile. */
export function giveUpChoiceInList() {
  if (isListWaiting) newest?.abort();
}
