/** Runs while a screen is visible. It may return a cleanup function; any other return value is ignored. */
export type FocusEffect = () => unknown;

export function runFocusEffect(effect: FocusEffect): (() => void) | undefined {
  const result = effect();
  return typeof result === 'function' ? () => void result() : undefined;
}
