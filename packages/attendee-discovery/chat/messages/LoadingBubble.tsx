/*
 * Shows a line of text with an icon while a bright bar sweeps across it without end. The text
 * comes from `loadingLabel`, which serves both the visible title and the spoken label. `Shimmer`
 * runs its animation by itself, from mounting to unmounting, and the bubble clips it at its edges.
 */
import { color, font, type ScreenText, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { SymbolAIGradientIcon } from '../prompts/SymbolAIGradientIcon';

/** Shows that the assistant is working. */
export function LoadingBubble({ title }: { title?: string }) {
  const t = useT();
  const label = loadingLabel(t, title);
  return (
    <View style={styles.bubble}>
      <View
        accessible
        accessibilityRole="text"
        accessibilityLabel={label}
        accessibilityHint={t('Loading message with animated progress indicator')}
        accessibilityLiveRegion="polite"
        style={styles.row}
      >
        <SymbolAIGradientIcon accessible={false} aria-hidden />
        <Text style={styles.title}>{label}</Text>
      </View>
      {/* Inside the live region, Android would read out the label with each move. */}
      <Shimmer />
    </View>
  );
}

/**
 * An empty title counts as none. Since `t` is passed in, this can be called where hooks can't.
 */
export const loadingLabel = (t: ScreenText, title?: string) => title || t('Finding things to do...');

function Shimmer() {
  // The bar is 80 wide, so at -100 its right edge lies at -20, outside the bubble. Each round thus
  // starts unseen.
  const [translateX] = useState(() => new Animated.Value(-100));

  useEffect(() => {
    // Each round starts over from -100 and covers 400 points in 1.5 seconds, at an even speed.
    const animation = Animated.loop(
      Animated.timing(translateX, {
        toValue: 300,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    animation.start();
    // A loop doesn't end by itself, so it must be stopped when the bubble goes.
    return () => animation.stop();
  }, [translateX]);

  return <Animated.View aria-hidden style={[styles.shimmer, { transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  bubble: { alignSelf: 'flex-start', maxWidth: '88%', overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  title: {
    flexShrink: 1,
    fontFamily: font.family.regular,
    fontSize: 15,
    lineHeight: 20,
    color: color.text.corefgBase,
  },
  shimmer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: 80,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
});
