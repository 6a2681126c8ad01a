/*
 * Shows a row of prompts that scrolls sideways and slides in above the keyboard. The outer
 * component decides whether there is a row at all; the inner one holds the animation, so each time
 * the row comes back it is mounted anew and plays its entrance from the start. A press on a chip
 * goes through choose, which closes the keyboard and hands on the label.
 */
import { color, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { Animated, Keyboard, ScrollView, StyleSheet } from 'react-native';
import type { PrefilledPrompt } from '../prompts/prompts';
import { EmptyPrefilledPromptsChip } from './EmptyPrefilledPromptsChip';

interface RowProps {
  items: readonly PrefilledPrompt[];
  onPress(label: string): void;
  disabled?: boolean;
}

interface Props extends RowProps {
  isKeyboardVisible: boolean;
  autoFocus: boolean;
}

/** Suggests what to ask, while the user is about to type a first question. */
export function EmptyPrefilledPromptsRow({ isKeyboardVisible, autoFocus, ...row }: Props) {
  return isKeyboardVisible && autoFocus && row.items.length > 0 ? <SlidingRow {...row} /> : null;
}

function SlidingRow({ items, onPress, disabled = false }: RowProps) {
  const t = useT();
  // The row starts 50 points lower and fully transparent. State keeps the same animated values
  // through later renders.
  const [translateY] = useState(() => new Animated.Value(50));
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const entrance = Animated.parallel([
      Animated.spring(translateY, { toValue: 0, tension: 80, friction: 10, useNativeDriver: true }),
      Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: true }),
    ]);
    entrance.start();
    // Stops an entrance that is still running when the row disappears.
    return () => entrance.stop();
  }, [translateY, opacity]);

  function choose({ label }: PrefilledPrompt) {
    // The chips don't know about disabled, so the press is dropped here, before the keyboard
    // closes.
    if (disabled) return;
    Keyboard.dismiss();
    onPress(label);
  }

  return (
    <Animated.View
      accessibilityLabel={t('Quick suggestions prompts')}
      style={[styles.row, { opacity, transform: [{ translateY }] }]}
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {items.map(item => (
          <EmptyPrefilledPromptsChip key={item.type} item={item} onPress={() => choose(item)} />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

/**
 * The row may shrink where height is short, and what no longer fits is cut off.
 */
const styles = StyleSheet.create({
  row: { flexShrink: 1, overflow: 'hidden', backgroundColor: color.background.bgBase },
  chips: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
});
