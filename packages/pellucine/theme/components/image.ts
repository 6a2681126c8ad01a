import type { ComponentStyle } from '../ComponentStyle';

const square = { width: 400, height: 400 };
const tall = { width: 400, height: 711 };
const wide = { width: 400, height: 225 };
const banner = { width: 400, height: 200 };

export const Image = {
  base: { maxWidth: '$full' },
  variants: {
    size: {
      square: { ...square, borderRadius: 0 },
      lgSquare: { ...tall, borderRadius: 0 },
      lgBanner: { ...wide, borderRadius: 0 },
      banner: { ...banner, borderRadius: 0 },
      circle: { ...square, borderRadius: 999 },
      lgCircle: { ...tall, borderRadius: 999 },
      circleLgBanner: { ...wide, borderRadius: 100 },
      circleBanner: { ...banner, borderRadius: 100 },
      roundedSquare: { ...square, borderRadius: 10 },
      lgRoundedSquare: { ...tall, borderRadius: 10 },
      roundedLgBanner: { ...wide, borderRadius: 10 },
      roundedBanner: { ...banner, borderRadius: 10 },
    },
  },
  defaultProps: { size: 'square' },
} satisfies ComponentStyle;

export const ImageBackground = {} satisfies ComponentStyle;
