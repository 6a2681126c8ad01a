import { use, useImperativeHandle, useRef } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { type ChangeTimes, now, pressJudge } from './PressJudge';
import { PressShieldContext, type PressShieldProps } from './PressShieldProps';
import { touchInWindow } from './touchInWindow';

/**
 * Keeps the second tap of a double tap from what the first one has opened or moved under the finger. Android's back
 * button, keyboards and screen readers are not held up.
 */
export function PressShield({ ref, children }: PressShieldProps) {
  const outermost = use(PressShieldContext) ?? ref;
  const changes = useRef<ChangeTimes>({});
  const topOfRoot = use(SafeAreaFrameContext)?.y ?? 0;

  useImperativeHandle(
    ref,
    () => ({
      contentChanged(change) {
        changes.current[change] = now();
        AccessibilityInfo.isScreenReaderEnabled().then(isEnabled => {
          // VoiceOver activates a control by touching it.
          if (isEnabled) changes.current = {};
        });
      },
    }),
    [],
  );

  return (
    <View
      style={styles.noBox}
      onStartShouldSetResponderCapture={event =>
        pressJudge.ignores(touchInWindow(event, topOfRoot), changes.current)
      }
      onTouchEnd={event => pressJudge.end(touchInWindow(event, topOfRoot))}
      onTouchCancel={() => pressJudge.end()}
    >
      <PressShieldContext value={outermost}>{children}</PressShieldContext>
    </View>
  );
}

const styles = StyleSheet.create({
  // Gives it no native view: iOS keeps a list from scrolling while a view around it has the touch.
  noBox: { display: 'contents' },
});
