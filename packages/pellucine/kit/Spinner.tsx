/*
 * Draws the platform's activity indicator through `styled`, moving the text colour out of the
 * style into the indicator's own prop.
 */
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet, type TextStyle } from 'react-native';
import { styled } from './styled/styled';

export const Spinner = styled(SpinnerDrawing, 'Spinner');

/** The native indicator takes its colour as a prop. */
export function SpinnerDrawing({ style, ...props }: ActivityIndicatorProps) {
  // Flattening no style gives undefined, hence the fallback.
  const { color, ...placed } = StyleSheet.flatten(style as TextStyle) ?? {};
  return <ActivityIndicator accessibilityRole="progressbar" color={color} style={placed} {...props} />;
}
