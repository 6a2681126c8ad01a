/*
 * Reduces React Native's platform to three labels, with web for whatever is neither Android nor
 * iOS.
 */
import { Platform } from 'react-native';

export function getPlatformLabel(): 'android' | 'ios' | 'web' {
  return Platform.OS === 'android' || Platform.OS === 'ios' ? Platform.OS : 'web';
}
