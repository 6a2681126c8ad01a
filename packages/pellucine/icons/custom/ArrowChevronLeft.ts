import { customIcon } from '../customIcon';

/**
 * Draws a chevron that points left, 12 units high.
 */
export const ArrowChevronLeft = customIcon('M15.41,16.58L10.83,12L15.41,7.41L14,6L8,12L14,18L15.41,16.58Z');
