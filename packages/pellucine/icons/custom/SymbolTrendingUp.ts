/*
 * Draws a zigzag line that rises to an arrowhead at the top right.
 */
import { customIcon } from '../customIcon';

export const SymbolTrendingUp = customIcon(
  'M16,6L18.29,8.29L13.41,13.17L9.41,9.17L2,16.59L3.41,18L9.41,12L13.41,16L19.71,9.71L22,12V6H16Z',
);
