/*
 * Passes two bundled images through the shared helper once, when the module loads.
 */
import { packagedPicture } from 'attendee-common';
import blurred from './blurredQrCode.png';
import organizer from './defaultOrganizerAvatar.png';

export const blurredQrCode = packagedPicture(blurred);
export const DEFAULT_AVATAR_URL = packagedPicture(organizer);
