/*
 * Draws a check mark without a circle around it.
 */
import { customIcon } from '../customIcon';

export const SymbolCheckmark = customIcon('M21,7L9,19L3.5,13.5L4.91,12.09L9,16.17L19.59,5.59L21,7Z');
