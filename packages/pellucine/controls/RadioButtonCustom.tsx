/*
 * Puts a ring, a dot and a label together in one radio button. Which one is chosen is left to the
 * underlying radio and its group; the state held here is only the press, which recolours the ring
 * and the dot, and the side of the label.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CircleIcon } from '../kit/kitIcons';
import { Radio, RadioIcon, RadioIndicator, RadioLabel } from '../kit/Radio';
import { designTokens } from '../tokens/designTokens';
import { useFlagAfterFirst } from './useFlagAfterFirst';

interface RadioButtonCustomProps extends Omit<ComponentProps<typeof Radio>, 'children'> {
  radioLabel: string;
  /** Puts the label after the ring. */
  isLabelRight?: boolean;
  /** In place of `isLabelRight` in the first render only. */
  isLabelRightState?: boolean;
}

/** A radio button with its label. Screen readers hear the two as one control. */
export function RadioButtonCustom({
  radioLabel,
  isLabelRight,
  isLabelRightState,
  accessibilityState: _, // the button tells its own state
  ...props
}: RadioButtonCustomProps) {
  // With `isLabelRightState` true and `isLabelRight` unset, the label is after the ring in the
  // first render and before it once the effect has run.
  const labelIsRight = useFlagAfterFirst(isLabelRightState, isLabelRight);
  // Set by touch and press events alike, since either kind may come first; setting the same value
  // twice changes nothing.
  const [isPressed, setPressed] = useState(false);
  const press = () => setPressed(true);
  const release = () => setPressed(false);
  const label = <RadioLabel style={styles.label}>{radioLabel}</RadioLabel>;

  return (
    <Radio
      accessibilityLabel={radioLabel}
      {...props}
      focusable
      onTouchStart={press}
      onTouchEnd={release}
      onTouchCancel={release}
      onPressIn={press}
      onPressOut={release}
    >
      {!labelIsRight && label}
      <RadioIndicator style={[styles.ring, isPressed && styles.pressedRing]}>
        <RadioIcon
          as={CircleIcon}
          width={12}
          height={12}
          color={action[isPressed ? 'action-press' : 'action-base'].value}
        />
      </RadioIndicator>
      {labelIsRight && label}
    </Radio>
  );
}

/**
 * Stands above the styles because they read it as the module loads; the component reads it only
 * when it renders.
 */
const { action, bg, border } = designTokens.semantic.colors.light.core;

const styles = StyleSheet.create({
  ring: {
    width: 22,
    height: 22,
    borderWidth: 1,
    borderColor: border['border-strong'].value,
    backgroundColor: bg['bg-raised'].value,
  },
  label: { flexShrink: 1 },
  pressedRing: { borderColor: action['action-press'].value },
});
