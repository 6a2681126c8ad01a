/*
 * Holds the state of a select and the field that opens it. The root passes the value, the open
 * state and the means to change both down through context, where the trigger and the options read
 * them. A press on the trigger opens; a choice closes, is remembered and is reported to the
 * caller.
 */
import { type ComponentProps, createContext, type ReactNode, use, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { FormFieldContext } from '../../kit/FormField';
import { IconDrawing, type IconVariants } from '../../kit/Icon';
import { styled } from '../../kit/styled/styled';

const Root = styled(View, 'Select');

interface SelectProps extends ComponentProps<typeof Root> {
  /** Without it the select keeps the chosen value by itself. */
  selectedValue?: string;
  onValueChange?: (value: string) => void;
}

/** A field whose value is chosen in a sheet. It takes its states from the form control around it. */
export function Select({ selectedValue, onValueChange, isDisabled, isInvalid, ...props }: SelectProps) {
  const form = use(FormFieldContext);
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<string>();
  // The select's own props come before the form control's, so an explicit `isDisabled={false}`
  // keeps it usable in a disabled form control.
  const select: SelectState = {
    value: selectedValue ?? chosen,
    isOpen,
    isDisabled: isDisabled ?? form.isDisabled,
    isInvalid: isInvalid ?? form.isInvalid,
    setOpen,
    choose(value) {
      setOpen(false);
      // Also kept when the caller passes `selectedValue`, which then simply hides it.
      setChosen(value);
      onValueChange?.(value);
    },
  };
  return (
    <SelectContext value={select}>
      <Root {...props} />
    </SelectContext>
  );
}

interface SelectState {
  value?: string;
  isOpen: boolean;
  isDisabled?: boolean;
  isInvalid?: boolean;
  setOpen: (isOpen: boolean) => void;
  choose: (value: string) => void;
}

const SelectContext = createContext<SelectState | null>(null);

/**
 * Throws outside a select, so that a misplaced trigger or option fails at once.
 */
export function useSelect() {
  const select = use(SelectContext);
  if (!select) throw new Error('useSelect must be used within a Select');
  return select;
}

interface TriggerVariants {
  size?: 'sm' | 'md' | 'lg' | 'xl';
  variant?: 'outline' | 'underlined' | 'rounded';
}

const Trigger = styled<typeof Pressable, TriggerVariants>(Pressable, 'SelectTrigger', {
  pressable: true,
  props: { accessibilityRole: 'button' },
});

interface TriggerProps extends Omit<ComponentProps<typeof Trigger>, 'children'> {
  children?: ReactNode;
}

/** Opens the sheet. Screen readers hear the form control's label before what the trigger shows. */
export function SelectTrigger({ children, ...props }: TriggerProps) {
  const { isOpen, isDisabled, isInvalid, setOpen } = useSelect();
  const { label, description } = use(FormFieldContext);
  // `onPress` follows the given props, so a caller's own handler is replaced. The label is
  // transparent and takes no room: it is there to be heard, not seen.
  return (
    <Trigger
      aria-expanded={isOpen}
      accessibilityHint={description}
      isDisabled={isDisabled}
      isInvalid={isInvalid}
      {...props}
      onPress={() => setOpen(true)}
    >
      {label !== undefined && <Text style={styles.spoken}>{label}, </Text>}
      {children}
    </Trigger>
  );
}

export const SelectIcon = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'SelectIcon', {
  on: 'BaseIcon',
});

// Android's screen reader passes over what has no opacity.
const styles = StyleSheet.create({ spoken: { position: 'absolute', color: 'transparent' } });
