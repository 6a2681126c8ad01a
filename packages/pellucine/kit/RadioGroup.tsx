import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { arrowKeys } from './arrowKeys';
import { type ChoiceGroup, ChosenValue } from './ChoiceGroup';
import { styled } from './styled/styled';

const Group = styled(View, 'RadioGroup');

/** Holds the value of the one radio button that is chosen inside it. */
export function RadioGroup({
  value,
  onChange,
  isDisabled,
  isInvalid,
  ...props
}: ComponentProps<typeof Group> & ChoiceGroup<string>) {
  return (
    <ChosenValue value={{ value, onChange, isDisabled, isInvalid }}>
      <Group accessibilityRole="radiogroup" {...arrowKeys} {...props} />
    </ChosenValue>
  );
}
