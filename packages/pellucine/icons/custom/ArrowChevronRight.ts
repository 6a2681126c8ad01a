/*
 * Draws a chevron that points right, its tip at x 16.
 */
import { customIcon } from '../customIcon';

export const ArrowChevronRight = customIcon('M8.59,16.58L13.17,12L8.59,7.41L10,6L16,12L10,18L8.59,16.58Z');
