/*
 * Gives the affiliate code for an opened event, by the surface it was opened from and the
 * platform.
 */
import { Platform } from 'react-native';

/** Where an event is opened from. */
export const Surface = { FEED: 'feed', SEARCH: 'search' } as const;

export type Surface = (typeof Surface)[keyof typeof Surface];

export const AFFILIATE_CODES = {
  feed: { ios: 'qvesesfeed', android: 'qveseafeed' },
  search: { ios: 'qvesessearch', android: 'qveseasearch' },
} as const;

/**
 * Every platform other than Android gets the iOS code.
 */
export const getAffiliateCode = (surface: Surface) =>
  AFFILIATE_CODES[surface][Platform.OS === 'android' ? 'android' : 'ios'];
