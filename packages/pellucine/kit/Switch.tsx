/*
 * Draws a controlled switch whose `value` also sets `isChecked`, so that the checked styling
 * cannot differ from the position shown. A missing `value` counts as off.
 */
import type { ComponentProps } from 'react';
import type { ColorValue } from 'react-native';
import { NativeSwitch } from './NativeSwitch';
import type { Color } from './styled/StyleProps';
import { styled } from './styled/styled';

interface SwitchVariants {
  size?: 'sm' | 'md' | 'lg';
  activeThumbColor?: Color | ColorValue;
}

const Root = styled<typeof NativeSwitch, SwitchVariants>(NativeSwitch, 'Switch');

interface SwitchProps extends Omit<ComponentProps<typeof Root>, 'isChecked'> {
  onToggle?: (isOn: boolean) => void;
}

export function Switch({
  value = false,
  isDisabled,
  disabled = isDisabled,
  onToggle,
  onValueChange,
  ...props
}: SwitchProps) {
  // `value` and what follows it stand after the spread, so the caller's props cannot replace them,
  // while `accessibilityRole` can be.
  return (
    <Root
      accessibilityRole="switch"
      {...props}
      value={value}
      isChecked={value}
      disabled={disabled}
      onValueChange={isOn => {
        onValueChange?.(isOn);
        onToggle?.(isOn);
      }}
    />
  );
}
