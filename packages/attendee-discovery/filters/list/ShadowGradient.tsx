/*
 * Draws a gradient from opaque black to full transparency, with its colours processed once, when
 * the module loads.
 */
import { LinearGradient, processLinearGradientColors } from 'attendee-common';
import type { ViewProps } from 'react-native';

export const shadowColors = processLinearGradientColors(['#000', '#00000000']);

export function ShadowGradient({ style, testID = 'shadow-gradient' }: Pick<ViewProps, 'style' | 'testID'>) {
  return <LinearGradient colors={shadowColors} style={style} testID={testID} />;
}
