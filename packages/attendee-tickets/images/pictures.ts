import { packagedPicture } from 'attendee-common';
import blurred from './blurredQrCode.png';
import organizer from './defaultOrganizerAvatar.png';
import logo from './qrCodeLogo.png';

export const blurredQrCode = packagedPicture(blurred);
export const defaultOrganizerAvatar = packagedPicture(organizer);
export const qrCodeLogo = packagedPicture(logo);
