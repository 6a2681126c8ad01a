import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

/** Tells what is above the screen its own safe area. Touches beside the content go through. */
export function LayerArea({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unmeasured} style={styles.area}>
      {children}
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ area: { pointerEvents: 'box-none' } });

const unmeasured = {
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: 0, height: 0 },
};
