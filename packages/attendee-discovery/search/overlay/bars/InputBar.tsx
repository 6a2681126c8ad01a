/*
 * Provides the two looks of a search field: a closed one that is really a button with a line of
 * text, and an open one with a real text input. Neither keeps the text itself; the callers pass it
 * in and receive the changes, and swap one component for the other when the field opens or closes.
 * Both share the `bar` style, so the field keeps its height and shape across the swap.
 */
import { color, font } from 'attendee-common';
import { type IconComponent, icons, PellucineIcon } from 'pellucine';
import { useLayoutEffect, useRef } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
} from 'react-native';
import { RoundButton } from './RoundButton';

interface BarProps {
  icon: IconComponent;
  largerTextSize?: boolean;
}

interface ClosedProps extends BarProps {
  text: string;
  /**
   * Screen readers announce this instead of the visible text, so callers include the text in it,
   * as in "Search, jazz".
   */
  accessibilityLabel: string;
  /**
   * Affects the colour alone; the caller still passes the placeholder as `text`.
   */
  isPlaceholder?: boolean;
  onPress: () => void;
}

/** A field that isn't being edited: one line of text that asks to be opened. */
export function ClosedInputBar({
  icon,
  text,
  accessibilityLabel,
  isPlaceholder,
  largerTextSize,
  onPress,
}: ClosedProps) {
  // `closed` follows `bar` in the style array, so its wider right padding and its border colour
  // win.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.bar, styles.closed]}
    >
      <PellucineIcon as={icon} size="md" color={color.text.corefgTertiary} aria-hidden />
      <Text
        numberOfLines={1}
        style={[styles.text, isPlaceholder && styles.placeholder, largerTextSize && styles.larger]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

interface OpenProps
  extends BarProps,
    Pick<
      TextInputProps,
      'placeholder' | 'onChangeText' | 'returnKeyType' | 'onSubmitEditing' | 'selectTextOnFocus'
    > {
  /**
   * An empty value hides the clear button.
   */
  value: string;
  clearLabel: string;
  /**
   * The input is controlled, so the caller has to set `value` to an empty string here for the text
   * to go.
   */
  onClear: () => void;
}

/** A field that takes the focus as soon as it is shown. */
export function OpenInputBar({ icon, largerTextSize, clearLabel, onClear, ...input }: OpenProps) {
  const field = useRef<TextInputInstance>(null);
  // Runs once per mount. To get the focus and selection again, a caller has to remount the
  // component, as the location field does by using the place's name as key.
  useLayoutEffect(() => {
    // With `autoFocus` alone, iOS ignores `selectTextOnFocus`. Android could run this before the field is on the screen.
    if (Platform.OS === 'ios') field.current?.focus();
  }, []);

  // The caller's input props are spread first, so the fixed ones after them win. The placeholder
  // doubles as the accessibility label, which still names the field once text has replaced it.
  return (
    <View style={styles.bar}>
      <PellucineIcon as={icon} size="md" color={color.text.corefgBase} aria-hidden />
      <TextInput
        {...input}
        ref={field}
        autoFocus
        autoCorrect={false}
        spellCheck={false}
        accessibilityLabel={input.placeholder}
        placeholderTextColor={color.text.corefgTertiary}
        style={[styles.text, styles.input, largerTextSize && styles.larger]}
      />
      {input.value !== '' && (
        <RoundButton label={clearLabel} onPress={onClear}>
          <PellucineIcon as={icons.custom.ActionClearFilled} size="sm" aria-hidden />
        </RoundButton>
      )}
    </View>
  );
}

/**
 * The right padding of 4 is for the 44 point clear button, which brings its own space around the
 * icon; `closed` has no button and goes back to 16.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 16,
    paddingRight: 4,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: color.border.coreActionBase,
    backgroundColor: color.background.surface,
  },
  closed: { paddingRight: 16, borderColor: color.border.coreBorderStrong },
  text: { flex: 1, fontFamily: font.family.regular, fontSize: 13.5, color: color.text.corefgBase },
  input: { alignSelf: 'stretch', minWidth: 0, padding: 0, outlineStyle: 'solid', outlineWidth: 0 },
  placeholder: { color: color.text.corefgTertiary },
  larger: { fontFamily: font.family.bold, fontSize: 14 },
});
