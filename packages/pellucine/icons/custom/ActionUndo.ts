/*
 * Draws an arrow that bends back to the left, above a small square.
 */
import { customIcon } from '../customIcon';

export const ActionUndo = customIcon(
  'M13.5,7A6.5,6.5 0 0,1 20,13.5A6.5,6.5 0 0,1 13.5,20H10V18H13.5C16,18 18,16 18,13.5C18,11 16,9 13.5,9H7.83L10.91,12.09L9.5,13.5L4,8L9.5,2.5L10.92,3.91L7.83,7H13.5M6,18H8V20H6V18Z',
);
