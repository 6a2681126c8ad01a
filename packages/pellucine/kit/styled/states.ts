/** The states that a style can react to; if two are active, the later one wins. */
export const states = [
  'hover',
  'focus',
  'focusVisible',
  'active',
  'checked',
  'indeterminate',
  'disabled',
  'invalid',
] as const;

export type State = (typeof states)[number];

/** Props that activate a state. */
export const stateProperties: Record<string, State | undefined> = {
  disabled: 'disabled',
  isDisabled: 'disabled',
  isInvalid: 'invalid',
  isChecked: 'checked',
  isIndeterminate: 'indeterminate',
  isFocused: 'focus',
};
