import { useState, useSyncExternalStore } from 'react';
import {
  type KeyboardAvoidingViewProps,
  type LayoutChangeEvent,
  type LayoutRectangle,
  View,
} from 'react-native';
import { Keyboard, keyboardShown } from './keyboard';

/**
 * Avoids the simulated keyboard. As on a phone, it takes its own position from its layout, which is relative to
 * its parent: below a header it needs a `keyboardVerticalOffset`.
 */
export function KeyboardAvoidingView({
  behavior,
  enabled = true,
  keyboardVerticalOffset = 0,
  contentContainerStyle,
  style,
  onLayout,
  children,
  ...props
}: KeyboardAvoidingViewProps) {
  const keyboardTop = useSyncExternalStore(keyboardShown.subscribe, () => Keyboard.metrics()?.screenY);
  const [frame, setFrame] = useState<LayoutRectangle>();
  const overlap =
    enabled && frame && keyboardTop !== undefined
      ? Math.max(0, frame.y + frame.height - keyboardTop + keyboardVerticalOffset)
      : 0;
  const isShrunk = behavior === 'height' && overlap > 0;

  function measure(event: LayoutChangeEvent) {
    // The shrunk height is our own doing, and must not feed back into the overlap.
    if (!isShrunk) setFrame(event.nativeEvent.layout);
    onLayout?.(event);
  }

  return (
    <View
      {...props}
      onLayout={measure}
      style={[
        style,
        behavior === 'padding' && { paddingBottom: overlap },
        isShrunk && frame && { maxHeight: frame.height - overlap },
      ]}
    >
      {behavior === 'position' ? (
        <View style={[contentContainerStyle, { bottom: overlap }]}>{children}</View>
      ) : (
        children
      )}
    </View>
  );
}
