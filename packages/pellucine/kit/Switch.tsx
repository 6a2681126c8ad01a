import type { ComponentProps } from 'react';
import { NativeSwitch } from './NativeSwitch';
import { styled } from './styled/styled';

const Root = styled<typeof NativeSwitch, { size?: 'sm' | 'md' | 'lg' }>(NativeSwitch, 'Switch');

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
  return (
    <Root
      accessibilityRole="switch"
      {...props}
      value={value}
      isChecked={value}
      isDisabled={disabled}
      disabled={disabled}
      onValueChange={isOn => {
        onValueChange?.(isOn);
        onToggle?.(isOn);
      }}
    />
  );
}
