/*
 * Draws a small letter i inside a disc of radius 10.
 */
import { customIcon } from '../customIcon';

export const SymbolInfoCompact = customIcon(
  'M13,9H11V7H13M13,17H11V11H13M12,2A10,10 0 0,0 2,12A10,10 0 0,0 12,22A10,10 0 0,0 22,12A10,10 0 0,0 12,2Z',
);
