import type { BitMatrix } from 'react-native-qrcode-styled';

/** Edge of one module, in the path's units. */
export const MODULE = 10;

/** Modules along the edge of the gap for the logo. */
export const LOGO_GAP = 5;

const EYE = 7;

/**
 * Everything dark in a code, as one path to be filled by the even-odd rule. One path draws a hundred times faster than
 * a shape for each module, and without seams between them.
 */
export function qrCodePath(modules: BitMatrix): string {
  const last = modules.length - EYE;
  const gapStart = (modules.length - LOGO_GAP) / 2;
  const isInEye = (x: number, y: number) => (y < EYE && (x < EYE || x >= last)) || (y >= last && x < EYE);
  const isInGap = (x: number, y: number) =>
    Math.min(x, y) >= gapStart && Math.max(x, y) < gapStart + LOGO_GAP;
  const isDark = (x: number, y: number) => modules[y]?.[x] === 1 && !isInEye(x, y) && !isInGap(x, y);

  const shapes = [eye(0, 0), eye(last, 0), eye(0, last)];
  for (let y = 0; y < modules.length; y++) {
    for (let x = 0; x < modules.length; x++) {
      if (!isDark(x, y)) continue;
      const [above, right, below, left] = [
        isDark(x, y - 1),
        isDark(x + 1, y),
        isDark(x, y + 1),
        isDark(x - 1, y),
      ];
      const radius = (...neighbours: boolean[]) => (neighbours.includes(true) ? 0 : 4);
      shapes.push(
        square(x, y, 1, [
          radius(left, above),
          radius(above, right),
          radius(right, below),
          radius(below, left),
        ]),
      );
    }
  }
  return shapes.join('');
}

/** A ring around a square. */
const eye = (x: number, y: number) =>
  square(x, y, EYE, 20) + square(x + 1, y + 1, EYE - 2, 10) + square(x + 2, y + 2, 3, 8);

type Corners = [topLeft: number, topRight: number, bottomRight: number, bottomLeft: number];

function square(x: number, y: number, modules: number, radius: number | Corners) {
  const [topLeft, topRight, bottomRight, bottomLeft] =
    typeof radius === 'number' ? [radius, radius, radius, radius] : radius;
  const side = modules * MODULE;
  return [
    `M${x * MODULE + topLeft},${y * MODULE}`,
    `h${side - topLeft - topRight}${corner(topRight, 1, 1)}`,
    `v${side - topRight - bottomRight}${corner(bottomRight, -1, 1)}`,
    `h${bottomLeft + bottomRight - side}${corner(bottomLeft, -1, -1)}`,
    `v${topLeft + bottomLeft - side}${corner(topLeft, 1, -1)}z`,
  ].join('');
}

const corner = (radius: number, right: 1 | -1, down: 1 | -1) =>
  radius === 0 ? '' : `a${radius},${radius} 0 0 1 ${radius * right},${radius * down}`;
