import { Platform } from 'react-native';

export const FONT_SCALE_THRESHOLD = { ios: 1.3, android: 1.2 } as const;

/** Above the threshold a row has no room for a button that only states how things stand. */
export const isLargeType = (fontScale: number) =>
  fontScale > FONT_SCALE_THRESHOLD[Platform.OS === 'android' ? 'android' : 'ios'];
