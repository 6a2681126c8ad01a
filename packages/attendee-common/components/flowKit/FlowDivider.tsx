/*
 * Draws a full-width line of the thinnest height the device can show.
 */
import { useSemanticColors } from 'pellucine/palette';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * The caller's style comes last, so it can override the width, height or colour.
 */
export function FlowDivider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { core } = useSemanticColors();
  return (
    <View
      style={[{ width: '100%', height: StyleSheet.hairlineWidth, backgroundColor: core.border.base }, style]}
    />
  );
}
