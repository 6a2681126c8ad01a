/** Work for the time that a screen is in view. A function that it returns ends the work; anything else is ignored. */
export type FocusEffect = () => unknown;

export function runFocusEffect(effect: FocusEffect): (() => void) | undefined {
  const result = effect();
  return typeof result === 'function' ? () => void result() : undefined;
}
