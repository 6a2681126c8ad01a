/*
 * Draws a star with a star-shaped hole and two dots as a single SVG path with a vertical gradient.
 * By default it is read out as an image; the caller's view props are spread after those defaults,
 * so a caller can hide it from screen readers, as the carousel does.
 */
import { useT } from 'attendee-common';
import { svg } from 'pellucine';
import { useId } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  /**
   * Width and height alike; the 24 by 24 view box scales to it.
   */
  size?: number;
  startColor?: string;
  endColor?: string;
}

/** The sparkle that stands for the assistant. */
export function SymbolAIGradientIcon({
  size = 24,
  startColor = '#161719',
  endColor = '#70757F',
  ...view
}: Props) {
  const t = useT();
  // Ties the fill to this icon's own gradient. The carousel mounts several icons at once, and a
  // fixed id would be the same in each.
  const id = useId();
  // The gradient runs from y 1 to y 23 and its last stop is at 0.663462, so the end colour is
  // reached at about 1 + 22 × 0.663 = 15.6 and stays the same below that.
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={t('Sparkle icon')} {...view}>
      <svg.Svg viewBox="0 0 24 24" width={size} height={size}>
        <svg.Defs>
          <svg.LinearGradient id={id} x1={12} y1={1} x2={12} y2={23} gradientUnits="userSpaceOnUse">
            <svg.Stop offset={0} stopColor={startColor} />
            <svg.Stop offset={0.663462} stopColor={endColor} />
          </svg.LinearGradient>
        </svg.Defs>
        <svg.Path d={STAR + HOLE + DOTS} fill={`url(#${id})`} fillRule="evenodd" />
      </svg.Svg>
    </View>
  );
}

const STAR =
  'M11.74 1h.52c.34 3.6 1.24 5.96 3.01 7.73s4.13 2.67 7.73 3.01v.52c-3.6.34-5.96 1.24-7.73 3.01s-2.67 4.13-3.01 7.73h-.52c-.34-3.6-1.24-5.96-3.01-7.73S4.6 12.6 1 12.26v-.52c3.6-.34 5.96-1.24 7.73-3.01S11.4 4.6 11.74 1Z';
/**
 * Lies inside the star and runs in the same direction, so only the even-odd rule leaves it open;
 * the default nonzero rule would fill it.
 */
const HOLE =
  'M12 7.36c.35 1.24 1 2.09 1.86 2.78c.69.86 1.54 1.51 2.78 1.86c-1.24.35-2.09 1-2.78 1.86c-.86.69-1.51 1.54-1.86 2.78c-.35-1.24-1-2.09-1.86-2.78c-.69-.86-1.54-1.51-2.78-1.86c1.24-.35 2.09-1 2.78-1.86c.86-.69 1.51-1.54 1.86-2.78Z';
const DOTS = 'M17 18.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0ZM4 5.5a1.5 1.5 0 1 0 3 0a1.5 1.5 0 1 0-3 0Z';
