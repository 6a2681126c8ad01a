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

/** Gives a finger 44 points to hit. It is half the gap of a group: more would take the touches of the next one. */
export const CHOICE_HIT_SLOP = 12;
