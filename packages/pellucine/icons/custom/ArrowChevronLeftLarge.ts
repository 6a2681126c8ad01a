import { customIcon } from '../customIcon';

/**
 * Draws a chevron that points left, 18 units high.
 */
export const ArrowChevronLeftLarge = customIcon('M17.41,4.41L16,3L7,12L16,21L17.41,19.59L9.83,12Z');
