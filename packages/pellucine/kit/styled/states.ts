/** The states that a style can react to; where two hold at once, the later one decides. */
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

/** Properties that put a component of the kit into a state. */
export const stateProperties: Record<string, State | undefined> = {
  disabled: 'disabled',
  isDisabled: 'disabled',
  isInvalid: 'invalid',
  isChecked: 'checked',
  isIndeterminate: 'indeterminate',
  isFocused: 'focus',
};
