import lists from '@react-native/virtualized-lists';
import { type ComponentType, type Context, type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Keyboard, Modal, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { openSheetWindow } from '../../pressShield/touchInWindow';
import { usePresence } from '../Presence';
import { LayerArea } from './LayerArea';
import type { LayerProps } from './LayerProps';
import { useFocusReturn } from './useFocusReturn';

/**
 * A transparent layer over the whole window, for as long as it is mounted: the ground of every sheet, modal,
 * popover and menu. It takes all touches; drawing a backdrop and closing on a tap beside the content is up to
 * the children. They keep the React contexts of the place that declares them, so that a sheet inside a screen
 * sees the screen's providers.
 *
 * Phones can't draw a React subtree in another place of the app, and a full-screen view inside a scroll view
 * scrolls away with it. What does work is a native window of its own: Android's `Modal` is one. On iOS `Modal`
 * is a presented controller, of which a screen has one at a time: a sheet that opens while another one leaves
 * would never appear. There the layer lies in the app's window instead.
 */
export function Layer({ children, onRequestClose, ...focusReturn }: LayerProps) {
  const { isShown, isThere } = usePresence();

  useEffect(() => {
    if (!isShown) return;
    Keyboard.dismiss();
    // On iOS a field in a sheet that steps back stays mounted, and its keyboard would cover the next screen.
    return () => Keyboard.dismiss();
  }, [isShown]);
  useEffect(openSheetWindow, []);
  useFocusReturn(focusReturn, element => AccessibilityInfo.sendAccessibilityEvent(element, 'focus'));

  const area = (
    <View
      style={[StyleSheet.absoluteFill, !isThere && styles.away]}
      pointerEvents={isShown ? 'auto' : 'none'}
      accessibilityViewIsModal={isThere}
      accessibilityElementsHidden={!isThere}
      onAccessibilityEscape={onRequestClose}
    >
      <LayerArea>{children}</LayerArea>
    </View>
  );
  if (Platform.OS !== 'ios') {
    return (
      <Modal
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        onRequestClose={() => {
          if (isShown) onRequestClose();
        }}
      >
        {area}
      </Modal>
    );
  }
  return (
    <View style={styles.aside} onStartShouldSetResponder={takesTouch}>
      <FullWindowOverlay unstable_accessibilityContainerViewIsModal={isThere}>
        <OutsideOfLists>{area}</OutsideOfLists>
      </FullWindowOverlay>
    </View>
  );
}

/**
 * A touch that nobody in the layer wants must not reach a button around the place that declares it. As with
 * `Modal`, what takes it stands outside of the window: iOS keeps a list from scrolling whose parent holds a touch.
 */
const takesTouch = () => true;

/** Lists in the layer scroll by themselves, even where the layer is declared in the row of another list. */
function OutsideOfLists({ children }: { children: ReactNode }) {
  return (
    <VirtualizedListContextResetter>
      <ScrollContext value={null}>{children}</ScrollContext>
    </VirtualizedListContextResetter>
  );
}

// React Native has both for its own `Modal`, without types.
const { VirtualizedListContextResetter } = lists as unknown as {
  VirtualizedListContextResetter: ComponentType<{ children: ReactNode }>;
};
const ScrollContext = (ScrollView as unknown as { Context: Context<unknown> }).Context;

const styles = StyleSheet.create({
  aside: { position: 'absolute' },
  // `display: 'none'` would destroy the native views, and with them a form in a web page.
  away: { opacity: 0 },
});
