import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Reads out what has appeared, as a live region does where the system has them: iOS has none. */
export function useAnnouncement(text: string) {
  useEffect(() => {
    if (text && Platform.OS === 'ios')
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}

/** The text among an element's children. */
export function textOf(children: ReactNode) {
  return [children]
    .flat()
    .filter(part => typeof part === 'string' || typeof part === 'number')
    .join('');
}
