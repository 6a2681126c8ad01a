/*
 * Draws the outer outline of MapLocationCurrent alone, which leaves the arrowhead solid.
 */
import { customIcon } from '../customIcon';

export const MapLocationCurrentOn = customIcon('M21 3L3 10.53V11.5L9.84 14.16L12.5 21H13.46L21 3Z');
