/*
 * Fades and scales a round button in or out as `visible` changes. It stays mounted while hidden,
 * so that the way out can be animated too. For that reason the hidden button is also closed to
 * touches, keyboard focus and screen readers, each by a prop of its own.
 */
import { color, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';

interface Props {
  visible: boolean;
  onPress(): void;
}

const HIDDEN_SCALE = 0.9;

export function ScrollToBottomButton({ visible, onPress }: Props) {
  const t = useT();
  // Both values start in the hidden state, so a button mounted as visible animates in, and one
  // mounted as hidden doesn't flash up.
  const [opacity] = useState(() => new Animated.Value(0));
  const [scale] = useState(() => new Animated.Value(HIDDEN_SCALE));

  useEffect(() => {
    // Neither animation sets a start value, so a change midway carries on from the current opacity
    // and size.
    const change = Animated.parallel([
      Animated.timing(opacity, {
        toValue: visible ? 1 : 0,
        duration: 150,
        easing: Easing.out(Easing.ease),
        useNativeDriver: true,
      }),
      Animated.spring(scale, {
        toValue: visible ? 1 : HIDDEN_SCALE,
        tension: 120,
        friction: 10,
        useNativeDriver: true,
      }),
    ]);
    change.start();
    // Runs before the next change as well as on unmounting, so two animations never pull at the
    // same values.
    return () => change.stop();
  }, [visible, opacity, scale]);

  return (
    <Animated.View
      aria-hidden={!visible}
      style={[
        styles.frame,
        { opacity, transform: [{ scale }], pointerEvents: visible ? 'box-none' : 'none' },
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Scroll to latest message')}
        focusable={visible}
        onPress={onPress}
        style={styles.button}
      >
        <PellucineIcon as={icons.custom.ArrowDown} size="lg" color={color.text.corefgBase} aria-hidden />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', bottom: 24, right: 16 },
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.border.coreBase,
    borderRadius: 22,
    backgroundColor: color.background.surface,
    shadowColor: color.shadow.elevation2,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 6,
    shadowOpacity: 0.12,
    elevation: 4,
  },
});
