/** Aborts the held controller, replaces it and returns the new one's signal. */
export function singleSignal(holder: { current: AbortController }): AbortSignal {
  holder.current.abort();
  holder.current = new AbortController();
  return holder.current.signal;
}
