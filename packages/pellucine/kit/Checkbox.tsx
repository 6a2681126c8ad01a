import { type ComponentProps, use, useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { CHOICE_HIT_SLOP, CheckedValues } from './ChoiceGroup';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';

const CheckboxScope = createScope();

const Root = styled<typeof Pressable, { size?: 'sm' | 'md' | 'lg' }>(Pressable, 'Checkbox', {
  scope: CheckboxScope,
  pressable: true,
  props: { hitSlop: CHOICE_HIT_SLOP },
});

interface CheckboxProps extends Omit<ComponentProps<typeof Root>, 'onPress'> {
  /** What the box stands for in its group. */
  value?: string;
  defaultIsChecked?: boolean;
  onChange?: (isChecked: boolean) => void;
}

/** Checked as the caller says, else as its group says, else as its last press left it. */
export function Checkbox({
  value = '',
  isChecked,
  defaultIsChecked = false,
  onChange,
  ...props
}: CheckboxProps) {
  const group = use(CheckedValues);
  const [own, setOwn] = useState(defaultIsChecked);
  const checked = isChecked ?? group.value?.includes(value) ?? own;
  const { isIndeterminate } = props;
  const isDisabled = props.isDisabled ?? group.isDisabled;
  const isInvalid = props.isInvalid ?? group.isInvalid;

  function toggle() {
    setOwn(!checked);
    const others = (group.value ?? []).filter(each => each !== value);
    group.onChange?.(checked ? others : [...others, value]);
    onChange?.(!checked);
  }

  return (
    <Root
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isIndeterminate ? 'mixed' : checked, disabled: isDisabled }}
      {...props}
      // A box between the two states is filled like a checked one.
      isChecked={checked || isIndeterminate}
      isDisabled={isDisabled}
      isInvalid={isInvalid}
      onPress={toggle}
    />
  );
}

export const CheckboxIndicator = styled(View, 'CheckboxIndicator', { part: [CheckboxScope, '_indicator'] });

const Mark = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'CheckboxIcon', {
  on: 'BaseIcon',
  part: [CheckboxScope, '_icon'],
});

/** The mark in the box, while there is something to mark. */
export function CheckboxIcon(props: ComponentProps<typeof Mark>) {
  return use(CheckboxScope)?.states.has('checked') ? <Mark {...props} /> : null;
}

export const CheckboxLabel = styled<typeof Text, TextVariants>(Text, 'CheckboxLabel', {
  on: 'Text',
  part: [CheckboxScope, '_text'],
});
