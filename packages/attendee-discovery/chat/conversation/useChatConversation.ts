/*
 * Ties a ChatConversation to the life of a component: it is created once, opened on mount, closed
 * on unmount and started afresh when the user leaves. React reads its state as an external store,
 * while login, location and prompt flow into it through an effect.
 */
import { onUserLeft, useAuth, useRetryOnReturn } from 'attendee-common';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useLocation } from '../../location/LocationProvider';
import { ChatScroller } from '../messages/ChatScroller';
import type { PrefilledPrompt } from '../prompts/prompts';
import { ChatConversation } from './ChatConversation';

/** The conversation of one visit. When its user leaves, the next one gets a chat of their own. */
export function useChatConversation(prompt: PrefilledPrompt | undefined) {
  const { location } = useLocation();
  const { loggedIn: isAuthenticated } = useAuth();
  const [scroller] = useState(() => new ChatScroller());
  const [conversation] = useState(() => new ChatConversation(scroller));
  // Both functions are passed without their object, so they must work detached.
  const state = useSyncExternalStore(conversation.subscribe, conversation.getState);

  // Effects run in the order they are written, so the conversation has its inputs before it is
  // first opened.
  useEffect(
    () => conversation.setInputs({ isAuthenticated, location, prompt }),
    [conversation, isAuthenticated, location, prompt],
  );

  useRetryOnReturn(state.phase === 'failed', conversation.open);
  useEffect(() => {
    conversation.open();
    const stopFollowingAccount = onUserLeft(conversation.startAfresh);
    return () => {
      stopFollowingAccount();
      conversation.close();
    };
  }, [conversation]);

  const { handleSend, handleViewMore } = conversation;
  return { ...state, location, isAuthenticated, scroller, handleSend, handleViewMore };
}
