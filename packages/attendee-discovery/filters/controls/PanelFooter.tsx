/*
 * Lays out two buttons side by side from two `Action` objects of the same shape. `buttonProps`
 * turns each action into props for its Pressable, while the title becomes the text inside. The bar
 * pads itself by the bottom safe area, so the screen around it must not add that inset again.
 */
import { color, font } from 'attendee-common';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

interface Action {
  title: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  testID: string;
  /**
   * If left out, the button is enabled. When true it also changes the look: the reset link gets a
   * grey text, the confirm button a grey pill.
   */
  disabled?: boolean;
  onPress: () => void;
}

/** Keeps room for the list above. */
const MAX_SCALE = 1.5;

/** The bottom bar of both filter screens: a reset link and the button that confirms. */
export function PanelFooter({ reset, confirm }: { reset: Action; confirm: Action }) {
  const { bottom } = useSafeAreaInsets();
  // The 6 is a minimum for devices without an inset; with an inset of 34 the padding is 40.
  return (
    <View style={[styles.footer, { paddingBottom: bottom + 6 }]}>
      <Pressable {...buttonProps(reset)} style={styles.button}>
        <Text
          maxFontSizeMultiplier={MAX_SCALE}
          style={[styles.title, styles.link, reset.disabled && styles.disabledTitle]}
        >
          {reset.title}
        </Text>
      </Pressable>
      <Pressable
        {...buttonProps(confirm)}
        style={({ pressed }) => [
          styles.button,
          styles.pill,
          pressed && styles.pressed,
          confirm.disabled && styles.disabledPill,
        ]}
      >
        <Text maxFontSizeMultiplier={MAX_SCALE} style={[styles.title, styles.pillTitle]}>
          {confirm.title}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * `title` is dropped because it is not a Pressable prop; the others, `disabled` and `onPress`
 * included, pass through unchanged. `as const` keeps the role's type at the literal 'button'
 * instead of widening it to string.
 */
const buttonProps = ({ title: _, ...props }: Action) => ({ accessibilityRole: 'button' as const, ...props });

/**
 * Later entries of a style array win, so `disabledPill` must follow `pill` to replace its
 * background. The heights are minimums, which lets the bar grow when large text wraps or the
 * buttons break on to two lines.
 */
const styles = StyleSheet.create({
  footer: {
    minHeight: 97,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: color.border.coreBase,
    backgroundColor: color.background.bgBase,
  },
  button: { flexShrink: 1, minWidth: MIN_TOUCH_SIZE, minHeight: MIN_TOUCH_SIZE, justifyContent: 'center' },
  title: { fontFamily: font.family.bold, fontSize: 17, color: color.text.corefgBase },
  link: { textDecorationLine: 'underline' },
  disabledTitle: { color: color.text.disabled },
  pill: { paddingHorizontal: 24, borderRadius: 999, backgroundColor: color.background.bgInverse },
  pillTitle: { textAlign: 'center', color: color.text.fgInverse },
  pressed: { opacity: 0.8 },
  disabledPill: { backgroundColor: color.background.disabled },
});
