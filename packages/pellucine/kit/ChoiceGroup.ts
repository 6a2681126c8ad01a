import { createContext } from 'react';

export interface ChoiceGroup<Value> {
  value?: Value;
  onChange?: (value: Value) => void;
  isDisabled?: boolean;
  isInvalid?: boolean;
}

/** The values checked in the group around a checkbox. */
export const CheckedValues = createContext<ChoiceGroup<string[]>>({});

/** The value chosen in the group around a radio button. */
export const ChosenValue = createContext<ChoiceGroup<string>>({});
