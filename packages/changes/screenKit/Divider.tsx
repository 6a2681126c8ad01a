/*
 * Draws a full-width line, one unit high, in the theme's border colour.
 */
import { useSemanticColors } from 'pellucine/palette';
import { View } from 'react-native';

export function Divider() {
  return <View style={{ height: 1, backgroundColor: useSemanticColors().core.border.base }} />;
}
