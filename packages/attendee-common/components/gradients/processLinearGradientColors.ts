import { Platform, processColor } from 'react-native';

/** A colour as `LinearGradient` takes it: a text on iOS, a number on Android. */
export type GradientColor = string | number;

/** Checks the colours of a gradient and brings them into its form. Fails for one that can't be read. */
export function processLinearGradientColors(colors: readonly string[]): GradientColor[] {
  const numbers = colors.map((color, index) => {
    const number = processColor(color);
    if (typeof number === 'number') return number;
    throw new Error(`processLinearGradientColors: invalid color at index ${index}`);
  });
  return Platform.OS === 'ios' ? [...colors] : numbers;
}
