import { type ReactNode, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { useScreenChanges } from './useScreenChanges';

/**
 * Keeps the second tap of a double tap from the screen that the first one has opened: a screen that has just come
 * into sight gets no touches. Android's back button, keyboards and screen readers are not held up.
 */
export function PressShield({ children }: { children: ReactNode }) {
  const isRaised = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function lower() {
    isRaised.current = false;
  }

  useScreenChanges(pauseMs => {
    isRaised.current = true;
    clearTimeout(timer.current);
    // A timer and no comparison of times: touches that have waited for a busy phone are handled before it fires.
    timer.current = setTimeout(lower, pauseMs);
    // VoiceOver activates a control by touching it.
    AccessibilityInfo.isScreenReaderEnabled().then(isEnabled => isEnabled && lower());
  });

  return (
    <View style={styles.noBox} onStartShouldSetResponderCapture={() => isRaised.current}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // Gives it no native view: iOS keeps a list from scrolling while a view around it has the touch.
  noBox: { display: 'contents' },
});
