import { useT } from 'attendee-common';
import { announce } from 'pellucine';
import { useEffect, useRef } from 'react';
import { type ChatMessage, MessageType } from '../conversation/ChatMessage';
import { eventListLabel } from './EventList';
import { loadingLabel } from './LoadingBubble';

/** Reads out each message of the assistant when it comes. Its bubble would repeat that each time it scrolls back in. */
export function useSpokenMessages(messages: readonly ChatMessage[]) {
  const t = useT();
  const spoken = useRef(new Set<string>());

  useEffect(() => {
    for (const { id, from, content } of messages) {
      if (from === 'user' || spoken.current.has(id)) continue;
      spoken.current.add(id);
      if (content.type === MessageType.LOADING) announce(loadingLabel(t, content.title));
      else if (content.type === MessageType.EVENTS) announce(eventListLabel(t, content));
      else announce(content.text);
    }
  }, [messages, t]);
}
