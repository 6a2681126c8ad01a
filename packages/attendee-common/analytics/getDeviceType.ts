/*
 * Sorts devices into three kinds; web is settled first, so a browser is never asked whether it is
 * a tablet.
 */
import { deviceInfo } from '../device/deviceInfo';
import { getPlatformLabel } from './getPlatformLabel';

export function getDeviceType(): 'tablet' | 'mobile' | 'desktop' {
  if (getPlatformLabel() === 'web') return 'desktop';
  return deviceInfo.isTablet() ? 'tablet' : 'mobile';
}
