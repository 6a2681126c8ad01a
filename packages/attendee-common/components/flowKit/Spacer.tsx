/*
 * Leaves a gap, 16 high unless told otherwise; a purely horizontal one needs height 0 as well.
 */
import { View } from 'react-native';

export const Spacer = ({ height = 16, width = 0 }: { height?: number; width?: number }) => (
  <View style={{ height, width }} />
);
