import { createContext, use } from 'react';
import {
  Animated,
  type GestureResponderHandlers,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay, type OverlayProps } from '../Overlay';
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
  const { offset, handlers, onLayout } = useSheetMotion(
    snapPoints?.map(point => 1 - point / Math.max(...snapPoints)) ?? atContentHeight,
  );
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardOverlap();

  return (
    <SheetHandlers value={handlers}>
      <Animated.View
        role="dialog"
        {...props}
        onLayout={onLayout}
        style={[
          style as ViewStyle,
          styles.panel,
          highest === undefined ? asHighAsContent(style) : { height: `${highest}%` },
          { marginTop: insets.top, marginBottom: keyboard, transform: [{ translateY: offset }] },
        ]}
      >
        {children}
        <View style={{ height: keyboard ? 0 : insets.bottom }} />
      </Animated.View>
    </SheetHandlers>
  );
}

const atContentHeight = [0];

/** The theme lets a sheet fill what it is given, which without snap points is its own content. */
const asHighAsContent = (style: ViewProps['style']) =>
  StyleSheet.flatten(style)?.height === '100%' && { height: 'auto' as const };

const SheetHandlers = createContext<GestureResponderHandlers | undefined>(undefined);

/** The strip by which a sheet is dragged; a tap on it closes the sheet, too. */
export function SheetHandle({ style, ...props }: ViewProps) {
  return <View hitSlop={12} {...use(SheetHandlers)} {...props} style={[style, styles.handle]} />;
}

const styles = StyleSheet.create({
  panel: { flexShrink: 1 },
  // A mouse would select the sheet's text on its way.
  handle: { userSelect: 'none' } as ViewStyle,
});
