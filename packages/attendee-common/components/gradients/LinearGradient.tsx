import { useId } from 'react';
import { processColor, StyleSheet, View, type ViewProps } from 'react-native';
import { Defs, LinearGradient as Gradient, Rect, Stop, Svg } from 'react-native-svg';
import type { GradientColor } from './processLinearGradientColors';

interface Props extends ViewProps {
  /** From one edge to the other, at equal distances; `processLinearGradientColors` checks them. */
  colors: readonly GradientColor[];
  direction?: 'down' | 'right';
}

/** A view with a gradient as its background. */
export function LinearGradient({ colors, direction = 'down', children, ...view }: Props) {
  const id = useId();
  const end = direction === 'down' ? { x2: 0, y2: 1 } : { x2: 1, y2: 0 };
  return (
    <View {...view}>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} aria-hidden>
        <Defs>
          <Gradient id={id} x1={0} y1={0} {...end}>
            {colors.map((color, index) => {
              const offset = index / Math.max(1, colors.length - 1);
              return <Stop key={offset} offset={offset} {...stopOf(color)} />;
            })}
          </Gradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      {children}
    </View>
  );
}

/** On phones a stop ignores the transparency of its colour and wants it on its own. */
function stopOf(color: GradientColor) {
  const argb = typeof color === 'number' ? color : (processColor(color) as number);
  const byte = (shift: number) => (argb >>> shift) & 255;
  return { stopColor: `rgb(${byte(16)}, ${byte(8)}, ${byte(0)})`, stopOpacity: byte(24) / 255 };
}
