/*
 * Draws a chevron that points down, its tip at y 16.
 */
import { customIcon } from '../customIcon';

export const ArrowChevronDown = customIcon('M7.41,8.58L12,13.17L16.59,8.58L18,10L12,16L6,10L7.41,8.58Z');
