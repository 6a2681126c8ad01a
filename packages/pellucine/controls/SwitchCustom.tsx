/*
 * Wraps the kit's switch with a position of its own. A flip is stored here first and then
 * reported, so the thumb needn't wait for the owner. A changed `value` from the owner replaces the
 * stored position during the render.
 */
import { type ComponentProps, useState } from 'react';
import { Platform } from 'react-native';
import { Switch } from '../kit/Switch';
import type { Color } from '../kit/styled/StyleProps';

interface SwitchCustomProps extends Omit<ComponentProps<typeof Switch>, 'value' | 'thumbColor'> {
  value?: boolean;
  /** The position to start from without a `value`. */
  defaultValue?: boolean;
  /** Names the switch to screen readers where it has no `accessibilityLabel`. */
  label?: string;
  thumbColor?: Color;
}

/** A switch that moves with the finger, whether or not its owner keeps the position. */
export function SwitchCustom({
  value,
  defaultValue = false,
  label,
  disabled,
  isDisabled,
  thumbColor,
  onValueChange,
  ...props
}: SwitchCustomProps) {
  const [isOn, setIsOn] = useState(isFlag(value) ? value : defaultValue);
  // Remembers the last `value` seen, to tell a change from a repeat: after a flip to on, another
  // render with false leaves it on, while true and then false turns it off.
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    // Must be set before the next pass: React renders again at once, and would do so endlessly if
    // the two still differed.
    setLastValue(value);
    if (isFlag(value)) setIsOn(value);
  }
  const isLocked = disabled || isDisabled;
  const colors = Platform.OS === 'ios' ? iosColors : androidColors;
  const thumb = thumbColor ?? (isOn ? colors.thumbOn : colors.thumbOff);

  return (
    <Switch
      accessibilityLabel={label}
      accessibilityValue={{ text: isOn ? 'on' : 'off' }}
      thumbColor={thumb}
      activeThumbColor={thumb}
      trackColor={colors.track}
      {...props}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled: isLocked }}
      disabled={isLocked}
      value={isOn}
      onValueChange={next => {
        setIsOn(next);
        onValueChange?.(next);
      }}
    />
  );
}

/**
 * Also turns down undefined and strings such as 'false', for which the stored position stays.
 */
const isFlag = (value: unknown): value is boolean => typeof value === 'boolean';

const iosColors = {
  thumbOff: '$bgLightRaised',
  thumbOn: '$bgLightRaised',
  track: { false: '$bgLightRaised', true: '$lightActionBase' },
};

const androidColors = {
  thumbOff: '$bgLightRaised',
  thumbOn: '$lightActionBase',
  track: { false: '$lightBorderBase', true: '$lightBorderStrong' },
};
