/*
 * Draws the outline of a flag on its pole.
 */
import { customIcon } from '../customIcon';

export const ActionReport = customIcon(
  'M12.36,6L12.76,8H18V14H14.64L14.24,12H7V6H12.36M14,4H5V21H7V14H12.6L13,16H20V6H14.4',
);
