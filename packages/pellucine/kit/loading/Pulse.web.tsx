import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

/** The browser's own animation: it needs no work of ours on each frame. */
export function Pulse({ to, children }: { to: number; children: ReactNode }) {
  const pulse = {
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: to } },
    animationDuration: '900ms',
    animationTimingFunction: 'ease-in-out',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } as ViewStyle;
  return <View style={[StyleSheet.absoluteFill, pulse]}>{children}</View>;
}
