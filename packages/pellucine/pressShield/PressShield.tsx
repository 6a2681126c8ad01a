import { useImperativeHandle, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { PressShieldContext, type PressShieldProps } from './PressShieldProps';

/**
 * Keeps the second tap of a double tap from what the first one has opened: while the shield is raised, the children
 * get no touches. Android's back button, keyboards and screen readers are not held up.
 */
export function PressShield({ ref, children }: PressShieldProps) {
  const isRaised = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useImperativeHandle(ref, () => {
    function lower() {
      isRaised.current = false;
    }
    return {
      raise(milliseconds) {
        isRaised.current = true;
        clearTimeout(timer.current);
        // A timer and no comparison of times: touches that have waited for a busy phone are handled before it fires.
        timer.current = setTimeout(lower, milliseconds);
        // VoiceOver activates a control by touching it.
        AccessibilityInfo.isScreenReaderEnabled().then(isEnabled => isEnabled && lower());
      },
    };
  }, []);

  return (
    <View style={styles.noBox} onStartShouldSetResponderCapture={() => isRaised.current}>
      <PressShieldContext value={ref}>{children}</PressShieldContext>
    </View>
  );
}

const styles = StyleSheet.create({
  // Gives it no native view: iOS keeps a list from scrolling while a view around it has the touch.
  noBox: { display: 'contents' },
});
