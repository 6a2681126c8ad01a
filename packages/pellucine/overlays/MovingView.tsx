import { Animated, type ViewProps, type ViewStyle } from 'react-native';
import { FreshContent } from './Presence';
import { type Motion, useMotion } from './useMotion';

/** The content of an overlay, which enters and leaves as its style says. */
export function MovingView({ motion, style, children, ...props }: ViewProps & { motion?: Motion }) {
  const moving = useMotion(motion);
  return (
    <Animated.View {...props} style={[style as ViewStyle, moving]}>
      <FreshContent>{children}</FreshContent>
    </Animated.View>
  );
}
