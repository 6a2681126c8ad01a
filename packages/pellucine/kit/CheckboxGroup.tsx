import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CheckedValues, type ChoiceGroup } from './ChoiceGroup';
import { styled } from './styled/styled';

const Group = styled(View, 'CheckboxGroup');

/** Holds the values of the checked boxes inside it. Without a `value` each box keeps its own state. */
export function CheckboxGroup({
  value,
  onChange,
  isDisabled,
  isInvalid,
  ...props
}: ComponentProps<typeof Group> & ChoiceGroup<string[]>) {
  return (
    <CheckedValues value={{ value, onChange, isDisabled, isInvalid }}>
      <Group role="group" {...props} />
    </CheckedValues>
  );
}
