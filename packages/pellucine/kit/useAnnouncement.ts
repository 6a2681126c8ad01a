import { type ReactNode, useEffect } from 'react';
import { AccessibilityInfo, AppState, Platform } from 'react-native';

/** Reads out what has appeared, as a live region does where the system has them: iOS has none. */
export function useAnnouncement(text: string) {
  useEffect(() => {
    if (Platform.OS === 'ios') announce(text);
  }, [text]);
}

/** Reads a text out on both systems, after what is being read. For what a live region would read at a wrong time. */
export function announce(text: string) {
  // Android would speak over the app that is in front.
  if (!text || AppState.currentState === 'background') return;
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}

/** The text among an element's children. */
export function textOf(children: ReactNode) {
  return [children]
    .flat()
    .filter(part => typeof part === 'string' || typeof part === 'number')
    .join('');
}
