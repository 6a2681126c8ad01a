import { onUserReturn, useT, useViewFocusEffect } from 'attendee-common';
import { announce } from 'pellucine';
import { useCallback, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { type ChatMessage, MessageType } from '../conversation/ChatMessage';
import { eventListLabel } from './EventList';
import { loadingLabel } from './LoadingBubble';

/**
 * Reads out each message of the assistant once: when it comes, or when the user is back at the chat. Its bubble would
 * repeat that each time it scrolls back in.
 */
export function useSpokenMessages(messages: readonly ChatMessage[]) {
  const t = useT();
  const spoken = useRef(new Set<string>());

  useViewFocusEffect(
    // With each new identity the effect runs again.
    useCallback(() => {
      const readOut = () => {
        if (AppState.currentState === 'background') return;
        for (const { id, from, content } of messages) {
          if (from === 'user' || spoken.current.has(id)) continue;
          spoken.current.add(id);
          if (content.type === MessageType.EVENTS) announce(eventListLabel(t, content));
          else if (content.type === MessageType.TEXT) announce(content.text);
          // On Android its bubble is a live region.
          else if (Platform.OS === 'ios') announce(loadingLabel(t, content.title));
        }
      };
      readOut();
      return onUserReturn(readOut);
    }, [messages, t]),
  );
}
