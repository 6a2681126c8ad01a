import type { ReactNode } from 'react';
import {
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Pulse } from './Pulse';
import { ShapeColor } from './shapes';

interface ContentLoaderProps {
  width?: DimensionValue;
  height?: DimensionValue;
  /** The colour of the shapes. */
  backgroundColor?: ColorValue;
  /** The colour that they fade to and back; without it they only grow paler. */
  foregroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** `Rect` and `Circle` shapes where the content is going to be. */
  children?: ReactNode;
}

/** Stands in for content that is loading. There is nothing in it to read out. */
export function ContentLoader({
  width = '100%',
  height,
  backgroundColor = '#eceae3',
  foregroundColor,
  style,
  testID,
  children,
}: ContentLoaderProps) {
  return (
    <View style={[{ width, height }, style]} testID={testID} pointerEvents="none">
      <View style={StyleSheet.absoluteFill} aria-hidden>
        {foregroundColor && <ShapeColor value={foregroundColor}>{children}</ShapeColor>}
        <Pulse to={foregroundColor ? 0 : 0.5}>
          <ShapeColor value={backgroundColor}>{children}</ShapeColor>
        </Pulse>
      </View>
    </View>
  );
}
