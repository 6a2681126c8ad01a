/*
 * Gives the smallest side of a touch target, 48 on Android and 44 elsewhere.
 */
import { Platform } from 'react-native';

export const MIN_TOUCH_SIZE = Platform.OS === 'android' ? 48 : 44;
