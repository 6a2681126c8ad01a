import { createContext, use } from 'react';
import { type ColorValue, View } from 'react-native';

/** The colour in which the shapes of a loader are drawn. */
export const ShapeColor = createContext<ColorValue>('transparent');

/** A length in points, as a number or a text, or a percentage of the loader. */
type Length = number | string;

interface RectProps {
  x?: Length;
  y?: Length;
  width: Length;
  height: Length;
  rx?: Length;
  ry?: Length;
  testID?: string;
}

// Views in place of vector shapes: a phone redraws those on every frame of the pulse.
export function Rect({ x = 0, y = 0, width, height, rx, ry, testID }: RectProps) {
  const backgroundColor = use(ShapeColor);
  return (
    <View
      testID={testID}
      style={{
        position: 'absolute',
        left: dimension(x),
        top: dimension(y),
        width: dimension(width),
        height: dimension(height),
        borderRadius: dimension(rx ?? ry ?? 0),
        backgroundColor,
      }}
    />
  );
}

interface CircleProps {
  /** The centre; `x` and `y` say the same. */
  cx?: Length;
  cy?: Length;
  x?: Length;
  y?: Length;
  r: Length;
  testID?: string;
}

export function Circle({ x = 0, y = 0, cx = x, cy = y, r, testID }: CircleProps) {
  const backgroundColor = use(ShapeColor);
  const radius = Number(r);
  return (
    <View
      testID={testID}
      style={{
        position: 'absolute',
        left: dimension(cx),
        top: dimension(cy),
        width: 2 * radius,
        height: 2 * radius,
        marginLeft: -radius,
        marginTop: -radius,
        borderRadius: radius,
        backgroundColor,
      }}
    />
  );
}

function dimension(length: Length): number | `${number}%` {
  return typeof length === 'string' && length.endsWith('%') ? (length as `${number}%`) : Number(length);
}
