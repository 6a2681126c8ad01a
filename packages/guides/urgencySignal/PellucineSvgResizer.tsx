/*
 * Draws the icon at 24 by 24 inside an outer SVG with the same view box, which does the scaling: a
 * `size` of 12 halves it.
 */
import { PellucineIcon, svg } from 'pellucine';
import type { ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<typeof PellucineIcon>, 'size' | 'width' | 'height'> {
  size?: number;
  width?: number;
  height?: number;
}

/** Scales a design system icon to `size`, or to `width` and `height`. */
export function PellucineSvgResizer({ size, width, height, ...icon }: Props) {
  // Width and height count just as a pair, and `size` wins over both.
  const box = width !== undefined && height !== undefined ? { width, height } : {};
  return (
    <svg.Svg viewBox="0 0 24 24" {...(size === undefined ? box : { width: size, height: size })} aria-hidden>
      <PellucineIcon {...icon} size={24} />
    </svg.Svg>
  );
}
