/*
 * Builds a radio button from a pressable root, a ring, a mark and a label that share one scope.
 * `Radio` settles its state from its own props and the group's context, then hands it to the root;
 * the mark reads the scope to decide whether to show.
 */
import { type ComponentProps, use } from 'react';
import { Pressable, Text, View } from 'react-native';
import { CHOICE_HIT_SLOP, ChosenValue } from './ChoiceGroup';
import { IconDrawing, type IconVariants } from './Icon';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';

const RadioScope = createScope();

const Root = styled<typeof Pressable, { size?: 'sm' | 'md' | 'lg' }>(Pressable, 'Radio', {
  scope: RadioScope,
  pressable: true,
  props: { hitSlop: CHOICE_HIT_SLOP },
});

interface RadioProps extends Omit<ComponentProps<typeof Root>, 'onPress'> {
  /** What the button stands for in its group. */
  value: string;
  /**
   * Called on each press that gets through, even when the button is already chosen.
   */
  onChange?: (value: string) => void;
}

/** Chosen as the caller says, else as its group says. */
export function Radio({ value, isChecked, onChange, ...props }: RadioProps) {
  const group = use(ChosenValue);
  // An explicit `isChecked={false}` wins over the group. Without a group or `isChecked` the button
  // stays unchosen, as it keeps no state itself.
  const checked = isChecked ?? group.value === value;
  const isDisabled = props.isDisabled ?? group.isDisabled;
  const isInvalid = props.isInvalid ?? group.isInvalid;

  function choose() {
    // The group hears only of a change of choice.
    if (!checked) group.onChange?.(value);
    onChange?.(value);
  }

  return (
    <Root
      accessibilityRole="radio"
      accessibilityState={{ checked, disabled: isDisabled }}
      {...props}
      isChecked={checked}
      isDisabled={isDisabled}
      isInvalid={isInvalid}
      onPress={choose}
    />
  );
}

export const RadioIndicator = styled(View, 'RadioIndicator', { part: [RadioScope, '_indicator'] });

const Mark = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'RadioIcon', {
  on: 'BaseIcon',
  part: [RadioScope, '_icon'],
});

/** The mark in the ring of the chosen button. */
export function RadioIcon(props: ComponentProps<typeof Mark>) {
  // Outside a radio button there may be no scope, and then no mark.
  return use(RadioScope)?.states.has('checked') ? <Mark {...props} /> : null;
}

export const RadioLabel = styled<typeof Text, TextVariants>(Text, 'RadioLabel', {
  on: 'Text',
  part: [RadioScope, '_text'],
});
