/*
 * Draws a text field in an outline, with a label that stands in for the placeholder while the
 * field is empty and idle. The focus and the last typed text are kept as state, and the field's
 * handlers update them before they call the caller's. The text that decides the label's place is
 * also what the input shows.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { Text } from '../kit/Text';
import { View } from '../kit/View';
import { fonts } from '../theme/fonts';
import { designTokens } from '../tokens/designTokens';

interface LabeledInputProps extends TextInputProps {
  label: string;
  /** Colour of the outline and the label while the field has the focus. */
  tintColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Moves or restyles the label in the outline. */
  labelStyle?: StyleProp<ViewStyle>;
}

const { core } = designTokens.semantic.colors.light;

/** An outlined text field whose label moves up into the outline as soon as there is something to read below it. */
export function LabeledInput({
  label,
  placeholder,
  tintColor = core.fg['fg-base'].value,
  containerStyle,
  labelStyle,
  style,
  value,
  defaultValue = '',
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: LabeledInputProps) {
  // Holds what is typed without an owner's `value`; `defaultValue` counts in the first render
  // only.
  const [typed, setTyped] = useState(defaultValue);
  const [isFocused, setFocused] = useState(false);
  // Only null and undefined fall back to the typed text, so an owner can empty the field with ''.
  const text = value ?? typed;
  // Idle and empty, the label lies at top 16 in size md, where the text would be. Otherwise it
  // goes to top -9 in size xs, and only then is the placeholder passed on, or the two would
  // overlap.
  const isRaised = isFocused || text !== '';

  return (
    <View style={[styles.container, isFocused && { borderColor: tintColor }, containerStyle]}>
      <View
        accessible={false}
        pointerEvents="none"
        style={[styles.label, isRaised && styles.raised, labelStyle]}
        aria-hidden
      >
        <Text size={isRaised ? 'xs' : 'md'} color={isFocused ? tintColor : '$fgLightMuted'}>
          {label}
        </Text>
      </View>
      <TextInput
        accessibilityLabel={label}
        placeholder={isRaised ? placeholder : undefined}
        placeholderTextColor={core.fg['fg-muted'].value}
        selectionColor={tintColor}
        {...props}
        style={[styles.input, style]}
        value={text}
        onChangeText={next => {
          setTyped(next);
          onChangeText?.(next);
        }}
        onFocus={event => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={event => {
          setFocused(false);
          onBlur?.(event);
        }}
      />
    </View>
  );
}

/**
 * The raised label has the same background as the container, so that the outline doesn't run
 * through its letters.
 */
const styles = StyleSheet.create({
  container: {
    borderWidth: 1,
    borderRadius: 8,
    borderColor: core.border['border-strong'].value,
    backgroundColor: core.bg['bg-raised'].value,
  },
  label: { position: 'absolute', start: 8, top: 16, paddingHorizontal: 4 },
  raised: { top: -9, backgroundColor: core.bg['bg-raised'].value },
  input: {
    minHeight: 54,
    paddingHorizontal: 12,
    fontFamily: fonts.regular,
    fontSize: 16,
    color: core.fg['fg-base'].value,
    // The outline around it shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
