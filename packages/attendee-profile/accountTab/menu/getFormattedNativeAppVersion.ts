import { deviceInfo } from 'attendee-common';

/** "2.45.0.1234", whose last part is the build number, as "2.45.0 (1234)". */
export function getFormattedNativeAppVersion() {
  const parts = deviceInfo.readableVersion().split('.');
  return `${parts.slice(0, -1).join('.')} (${parts.at(-1)})`;
}
