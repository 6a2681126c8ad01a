/*
 * Lays out the conversation as a scrolling list under the greeting, with a button that leads back
 * to the end. The `ChatScroller` comes from the parent: the list attaches itself to it through
 * `ref`, reports failed jumps to it, and the button calls its `toEnd`. Scroll events go to
 * `useScrollFabVisibility`, which decides whether that button shows.
 */
import { AnalyticsScreen } from 'attendee-common';
import { useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  StyleSheet,
  View,
} from 'react-native';
import { Surface } from '../../events/cards/affiliateCodes';
import { useEventCardActionHandlers } from '../../events/cards/useEventCardActionHandlers';
import type { ChatMessage } from '../conversation/ChatMessage';
import { ChatScreenHeader } from './ChatScreenHeader';
import type { ChatScroller } from './ChatScroller';
import { MessageBubble } from './MessageBubble';
import { ScrollToBottomButton } from './ScrollToBottomButton';
import { useSpokenMessages } from './useSpokenMessages';

interface Props {
  messages: readonly ChatMessage[];
  /**
   * Must stay the same object across renders. A new one has another `attach`, so React would
   * detach the list from the old one and attach it to the new.
   */
  scroller: ChatScroller;
  locationName?: string;
  isAuthenticated: boolean;
  onPressViewAll(messageId: string): void;
}

export function MessageList({ messages, scroller, locationName, isAuthenticated, onPressViewAll }: Props) {
  const { onPressEventCard, onPressBookmark } = useEventCardActionHandlers({
    surface: Surface.SEARCH,
    screen: AnalyticsScreen.CHAT_MODAL,
    isAuthenticated,
  });
  const { show, onScroll } = useScrollFabVisibility();
  // Taking these out of the object works because they are arrow functions bound to it. An ordinary
  // method such as `followMessage` would lose its `this`.
  const { attach, retryOnce, toEnd } = scroller;
  useSpokenMessages(messages);

  return (
    <View style={styles.fill}>
      <FlatList
        ref={attach}
        data={messages}
        keyExtractor={message => message.id}
        renderItem={({ item }) => (
          <MessageBubble
            message={item}
            isAuthenticated={isAuthenticated}
            onPressEventCard={onPressEventCard}
            onPressBookmark={onPressBookmark}
            onPressViewAll={onPressViewAll}
          />
        )}
        ListHeaderComponent={<ChatScreenHeader locationName={locationName} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onScrollToIndexFailed={retryOnce}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={Platform.OS === 'android' ? 'on-drag' : 'none'}
        contentContainerStyle={styles.messages}
      />
      <ScrollToBottomButton visible={show} onPress={toEnd} />
    </View>
  );
}

const DEFAULT_SCROLL_FAB_THRESHOLD = 80;

/** Whether so much of the chat lies below the view that a button should lead there. */
function useScrollFabVisibility() {
  // False until the first scroll event, so the button starts hidden.
  const [show, setShow] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
    // What lies below the lower edge of the view. With content of 2000, an offset of 1200 and a
    // view of 700, it is 100 and the button shows; at an offset of 1230 it is 70 and the button
    // goes.
    const distance = contentSize.height - (contentOffset.y + layoutMeasurement.height);
    // Called for each scroll event, yet an unchanged value gives React nothing to update, so
    // scrolling on one side of the limit stays cheap.
    setShow(distance > DEFAULT_SCROLL_FAB_THRESHOLD);
  }

  return { show, onScroll };
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  messages: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
