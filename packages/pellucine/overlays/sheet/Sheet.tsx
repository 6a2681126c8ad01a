import { createContext, use } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay, type OverlayProps, useOverlay } from '../Overlay';
import { FreshContent } from '../Presence';
import { useKeyboardOverlap } from '../useKeyboardOverlap';
import { useSheetMotion } from './useSheetMotion';

export interface SheetProps extends OverlayProps {
  /**
   * Heights in percent of the screen at which the sheet rests; it opens at the first and is dragged to the others.
   * Without them it is as high as its content.
   */
  snapPoints?: readonly number[];
}

const SnapPoints = createContext<readonly number[] | undefined>(undefined);

/** An overlay whose content rises from the foot of the screen. */
export function Sheet({ snapPoints, ...props }: SheetProps) {
  return (
    <SnapPoints value={snapPoints}>
      <Overlay {...props} />
    </SnapPoints>
  );
}

/** The sheet itself. It keeps clear of the keyboard, the status bar and the home indicator. */
export function SheetPanel({ style, children, ...props }: ViewProps) {
  const snapPoints = use(SnapPoints);
  const highest = snapPoints && Math.max(...snapPoints);
  const { panel, offset, isDragged, handlers, onLayout } = useSheetMotion(
    snapPoints?.map(point => 1 - point / Math.max(...snapPoints)) ?? atContentHeight,
  );
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardOverlap();

  return (
    <Animated.View
      role="dialog"
      {...props}
      {...handlers}
      ref={panel}
      onLayout={onLayout}
      style={[
        style as ViewStyle,
        styles.panel,
        highest === undefined ? asHighAsContent(style) : { height: `${highest}%` },
        { marginTop: insets.top, marginBottom: keyboard, transform: [{ translateY: offset }] },
      ]}
    >
      <FreshContent>{children}</FreshContent>
      <View style={{ height: keyboard ? 0 : insets.bottom }} />
      {/* A mouse would press the button on which it ends a drag. */}
      {isDragged && <View style={StyleSheet.absoluteFill} />}
    </Animated.View>
  );
}

const atContentHeight = [0];

/** The theme lets a sheet fill what it is given, which without snap points is its own content. */
const asHighAsContent = (style: ViewProps['style']) =>
  StyleSheet.flatten(style)?.height === '100%' && { height: 'auto' as const };

/** The strip that shows that a sheet can be dragged; a tap on it closes the sheet, too. */
export function SheetHandle(props: PressableProps) {
  const { requestClose } = useOverlay();
  return <Pressable accessible={false} tabIndex={-1} hitSlop={12} onPress={requestClose} {...props} />;
}

const styles = StyleSheet.create({
  // In a browser, a mouse would select the sheet's text on its way, and a finger scroll the page behind it.
  panel: { flexShrink: 1, userSelect: 'none', touchAction: 'none' } as ViewStyle,
});
