import { createIcon } from './createIcon';

/** An icon of our own: filled shapes in a 24 × 24 box that take the icon's colour. */
export const customIcon = (shapes: string) => createIcon({ viewBox: '0 0 24 24', d: shapes });
