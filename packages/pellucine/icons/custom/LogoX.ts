/*
 * Draws a letter X with one broad, hollow stroke.
 */
import { customIcon } from '../customIcon';

export const LogoX = customIcon(
  'M2.5,3H8.6L21.5,21H15.4ZM5.6,4.6L16.2,19.4H18.4L7.8,4.6ZM18.3,3H20.4L14,10.4L12.95,8.95ZM3.5,21H5.6L11.2,14.55L10.15,13.1Z',
);
