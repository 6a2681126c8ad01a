import type { ScaledSize } from 'react-native';

const BASE_WIDTH = 320;

/** Follows the font scale and the window's width, up to just under the nominal size. */
export const scaleFont = (size: number, { width, fontScale }: ScaledSize) =>
  Math.min(
    Math.round(0.95 * size),
    Math.max(Math.round(size * fontScale), Math.round((size * width) / BASE_WIDTH)),
  );

/** Between 35 % and 48 % of the window's height; the upper limit on all but small, low-density screens. */
export function getImageHeight({ width, height, scale }: ScaledSize) {
  const preferred = Math.min(0.48 * height, 0.4 * height * Math.max(scale, width / BASE_WIDTH));
  return Math.max(Math.round(preferred), 0.35 * height);
}
