/*
 * Shows the options of a select in a sheet that opens and closes with the select's state. The
 * panel splits its children at the first option: what stands before it stays put, the rest
 * scrolls. A press on an option hands its value to the select, which closes the sheet and marks
 * that option the next time.
 */
import { Children, type ComponentProps, isValidElement, type ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { IconDrawing, type IconVariants } from '../../kit/Icon';
import { CheckIcon } from '../../kit/kitIcons';
import { styled } from '../../kit/styled/styled';
import { Backdrop } from '../Backdrop';
import { useMenuKeys } from '../menu/useMenuKeys';
import { Sheet, SheetHandle, SheetPanel, type SheetProps } from '../sheet/Sheet';
import { useSelect } from './Select';

/** The sheet with the options of the select around it. */
export const SelectPortal = styled(OptionSheet, 'SelectActionsheet');

function OptionSheet(props: SheetProps) {
  const { isOpen, setOpen } = useSelect();
  // Props given by the caller come last and replace the select's own.
  return <Sheet isOpen={isOpen} onClose={() => setOpen(false)} {...props} />;
}

export const SelectBackdrop = styled(Backdrop, 'SelectActionsheetBackdrop', { animated: true });

export const SelectDragIndicatorWrapper = styled(SheetHandle, 'SelectActionsheetIndicatorWrapper');

export const SelectDragIndicator = styled(View, 'SelectActionsheetDragIndicator');

export const SelectContent = styled(OptionPanel, 'SelectActionsheetContent');

/** Options that don't fit scroll below what stands before the first of them: the handle and the title. */
function OptionPanel({ children, ...props }: ViewProps) {
  const parts = Children.toArray(children);
  // Without an option the index of -1 becomes 0, and everything scrolls. For a title, an option, a
  // text and an option it is 1: the title stays, the other three scroll.
  const firstOption = Math.max(0, parts.findIndex(isOption));
  return (
    <SheetPanel {...props}>
      {parts.slice(0, firstOption)}
      <View role="radiogroup" {...useMenuKeys()} style={styles.options}>
        <ScrollView alwaysBounceVertical={false}>{parts.slice(firstOption)}</ScrollView>
      </View>
    </SheetPanel>
  );
}

/**
 * Compares the component itself, so an option inside a fragment or a wrapper component isn't
 * recognised and doesn't mark the split.
 */
const isOption = (part: ReactNode) => isValidElement(part) && part.type === SelectItem;

const Option = styled(Pressable, 'SelectActionsheetItem', { pressable: true });
const OptionText = styled(Text, 'SelectActionsheetItemText', { on: 'Text' });
const Mark = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'SelectActionsheetIcon', {
  on: 'BaseIcon',
});

interface SelectItemProps extends Omit<ComponentProps<typeof Option>, 'children'> {
  label: string;
  value: string;
  /** Of the label and the mark. Defaults to the theme's. */
  color?: string;
}

/** One of the values; the chosen one is marked. */
export function SelectItem({ label, value, color, ...props }: SelectItemProps) {
  const select = useSelect();
  const isChosen = select.value === value;
  return (
    <Option accessibilityRole="radio" aria-checked={isChosen} {...props} onPress={() => select.choose(value)}>
      <OptionText flex={1} color={color}>
        {label}
      </OptionText>
      {isChosen && <Mark as={CheckIcon} color={color} />}
    </Option>
  );
}

/**
 * Shrinking lets the list become lower than its content, without which it would not scroll.
 */
const styles = StyleSheet.create({ options: { width: '100%', flexShrink: 1 } });
