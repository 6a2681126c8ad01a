import { Animated, Pressable, type PressableProps, StyleSheet, type ViewStyle } from 'react-native';
import { useOverlay } from './Overlay';
import { type Motion, useMotion } from './useMotion';

interface BackdropProps extends PressableProps {
  motion?: Motion;
  style?: ViewStyle;
}

const MovingPressable = Animated.createAnimatedComponent(Pressable);

/**
 * Darkens the screen behind an overlay, and closes it on a tap. With a label it is a button for screen readers;
 * they have their own gesture for "back" otherwise.
 */
export function Backdrop({ motion, style, accessibilityLabel, onPress, ...props }: BackdropProps) {
  const { pressBeside } = useOverlay();
  const opacity = (StyleSheet.flatten(style) as { opacity?: number }).opacity ?? motion?.animate?.opacity;
  const moving = useMotion({ ...motion, animate: { opacity } });
  const isNamed = accessibilityLabel !== undefined;
  return (
    <MovingPressable
      accessible={isNamed}
      accessibilityRole={isNamed ? 'button' : undefined}
      accessibilityLabel={accessibilityLabel}
      tabIndex={isNamed ? 0 : -1}
      {...props}
      style={[style, moving]}
      onPress={event => {
        onPress?.(event);
        pressBeside();
      }}
    />
  );
}
