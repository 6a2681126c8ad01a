/*
 * A button that opens a sheet of options for a single filter. The parent owns the value and sees
 * undefined for a filter that isn't set, while the select and its options use the empty string for
 * that; the component translates in both directions. The button shows the label of the current
 * option, or the placeholder when there is none.
 */
import { SheetHeader } from 'attendee-common';
import {
  icons,
  Select,
  SelectBackdrop,
  SelectContent,
  SelectDragIndicator,
  SelectDragIndicatorWrapper,
  SelectItem,
  SelectPortal,
  SelectTrigger,
  View,
} from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { FilterFace } from './FilterFace';

interface Props<Value> {
  /** The option with the empty value removes the filter. */
  data: { label: string; value: Value | '' }[];
  placeholder: string;
  value: Value | undefined;
  testID: string;
  onChange: (value: Value | undefined) => void;
}

/**
 * Option values also serve as React keys, so they must be unique within data.
 */
export function FilterDropdown<Value extends string>({
  data,
  placeholder,
  value,
  testID,
  onChange,
}: Props<Value>) {
  const { core } = useSemanticColors();
  // An unset filter is undefined here, which doesn't match the option with the empty string. Its
  // label, such as "-", therefore appears in the sheet but not on the button, which falls back to
  // the placeholder.
  const label = data.find(option => option.value === value)?.label;
  return (
    <Select
      flexGrow={1}
      flexShrink={1}
      selectedValue={value ?? ''}
      onValueChange={chosen => onChange(chosen === '' ? undefined : (chosen as Value))}
    >
      <SelectTrigger
        testID={testID}
        accessibilityLabel={label ? `${placeholder}, ${label}` : placeholder}
        height="auto"
        borderWidth={0}
      >
        <FilterFace
          text={label ?? placeholder}
          icon={icons.custom.ArrowChevronDown}
          isSet={value !== undefined}
        />
      </SelectTrigger>
      <SelectPortal>
        <SelectBackdrop />
        <SelectContent accessibilityLabel={placeholder} bg={core.background.base}>
          <SelectDragIndicatorWrapper>
            <SelectDragIndicator bg={core.foreground.base} />
          </SelectDragIndicatorWrapper>
          <View w="$full" p="$3">
            <SheetHeader title={placeholder} color={core.foreground.base} />
          </View>
          {data.map(option => (
            <SelectItem key={option.value} {...option} color={core.foreground.base} />
          ))}
        </SelectContent>
      </SelectPortal>
    </Select>
  );
}
