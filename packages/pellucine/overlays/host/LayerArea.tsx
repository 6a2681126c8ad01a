import { type ReactNode, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  SafeAreaListener,
} from 'react-native-safe-area-context';

/**
 * Tells what is above the screen its own safe area. It is measured beside the content, not around it: on Android a
 * native view other than `View` takes all touches, also those that are meant for the screen.
 */
export function LayerArea({ children }: { children: ReactNode }) {
  const [{ frame, insets }, setArea] = useState(initialSafeArea);
  return (
    <SafeAreaFrameContext value={frame}>
      <SafeAreaInsetsContext value={insets}>
        <View style={styles.measured}>
          <SafeAreaListener onChange={setArea} />
        </View>
        {children}
      </SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}

const styles = StyleSheet.create({
  measured: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});

/** A start in the background has no window yet. Without metrics, a `SafeAreaProvider` would draw nothing. */
export const initialSafeArea = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};
