import { initialSafeArea } from 'pellucine';
import type { ReactElement } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';

/**
 * The safe area of a screen that is presented as a modal. On iOS it reaches to the window's bottom: it covers the host's tab
 * bar, and the root behind it may be out of sight and measure 0.
 */
export function ModalArea({ children }: { children: ReactElement }) {
  const { width, height } = useWindowDimensions();
  if (Platform.OS !== 'ios') return children;
  return (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <SafeAreaInsetsContext value={initialSafeArea.insets}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
}
