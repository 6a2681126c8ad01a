import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Path } from 'react-native-svg';
import { createIcon } from '../icons/createIcon';
import { Checkbox, CheckboxIcon, CheckboxIndicator, CheckboxLabel } from '../kit/Checkbox';
import type { TextSize } from '../kit/Text';
import { useFlagAfterFirst } from './useFlagAfterFirst';

interface CheckboxCustomProps extends Omit<ComponentProps<typeof Checkbox>, 'children'> {
  /** Also the text of the label. */
  value: string;
  labelSize?: TextSize;
  /** Draws a bar in place of the check mark: some of what the box stands for is chosen. */
  isIndeterminate?: boolean;
  /** Puts the label after the box. */
  isLabelRight?: boolean;
  /** In place of `isIndeterminate` in the first render only. */
  isIndeterminateState?: boolean;
  /** In place of `isLabelRight` in the first render only. */
  isLabelRightState?: boolean;
}

/** A checkbox with its label. Screen readers hear the two as one control. */
export function CheckboxCustom({
  value,
  labelSize = 'md',
  isIndeterminate,
  isLabelRight,
  isIndeterminateState,
  isLabelRightState,
  accessibilityState: _, // the box tells its own state
  ...props
}: CheckboxCustomProps) {
  const isMixed = useFlagAfterFirst(isIndeterminateState, isIndeterminate);
  const labelIsRight = useFlagAfterFirst(isLabelRightState, isLabelRight);
  const label = (
    <CheckboxLabel size={labelSize} style={styles.label}>
      {value}
    </CheckboxLabel>
  );

  return (
    <Checkbox accessibilityLabel={value} {...props} value={value} isIndeterminate={isMixed}>
      {!labelIsRight && label}
      <CheckboxIndicator>
        <CheckboxIcon as={isMixed ? Bar : CheckMark} width={24} height={24} />
      </CheckboxIndicator>
      {labelIsRight && label}
    </Checkbox>
  );
}

const styles = StyleSheet.create({ label: { flexShrink: 1 } });

// White on the filled box, and so not to be seen on the empty one.
const CheckMark = createIcon({
  viewBox: '0 0 24 24',
  fill: 'none',
  path: (
    <Path
      d="M5.16406 11.9164L10.2488 17.0011L18.8357 8.41421L17.4215 7L10.2488 14.1727L6.57828 10.5022L5.16406 11.9164Z"
      fill="white"
      fillRule="evenodd"
      clipRule="evenodd"
    />
  ),
});

const Bar = createIcon({
  viewBox: '0 0 24 24',
  fill: 'none',
  path: <Path d="M6 11h12v2H6z" fill="white" />,
});
