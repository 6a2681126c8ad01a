/*
 * Draws a tall chevron that points right, 20 units high.
 */
import { customIcon } from '../customIcon';

export const NavArrowRight12X24 = customIcon('M7.41,2L6,3.41L14.59,12L6,20.59L7.41,22L17.41,12Z');
