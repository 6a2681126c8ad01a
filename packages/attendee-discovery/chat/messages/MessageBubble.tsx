/*
 * Turns a chat message into what is seen of it: a loading line, a list of events or a text bubble.
 * `MessageBubble` is the memoised shell that adds the fade, and `Bubble` picks the view by the
 * type of the content. The callbacks for events pass through untouched and are used only by the
 * list.
 */
import { color, font, useT } from 'attendee-common';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { type ChatMessage, MessageType } from '../conversation/ChatMessage';
import { EventList, type EventListActions } from './EventList';
import { LoadingBubble } from './LoadingBubble';

/**
 * Memoising compares these props by identity. A callback created anew on each render of the parent
 * would make every bubble render again.
 */
interface Props extends EventListActions {
  message: ChatMessage;
  isAuthenticated?: boolean;
}

/** One message of the chat. Memoised, so that a new message doesn't render the earlier ones again. */
export const MessageBubble = memo(function MessageBubble(props: Props) {
  const bubble = <Bubble {...props} />;
  // The wrapper changes the tree, so switching `fadesIn` on a message already shown would mount
  // its content afresh and lose the state inside.
  return props.message.fadesIn ? <FadeIn>{bubble}</FadeIn> : bubble;
});

/**
 * The sender matters only for texts. Whatever is neither loading nor events is treated as text, so
 * a new type of content without `text` needs a case of its own.
 */
function Bubble({ message: { id, from, content }, isAuthenticated = false, ...actions }: Props) {
  switch (content.type) {
    case MessageType.LOADING:
      return <LoadingBubble title={content.title} />;
    case MessageType.EVENTS:
      return <EventList messageId={id} content={content} isAuthenticated={isAuthenticated} {...actions} />;
    default:
      return <TextBubble isFromUser={from === 'user'} text={content.text} />;
  }
}

/**
 * The side, the colour and the one sharper corner show who wrote the text. A screen reader conveys
 * none of these, so the label names the sender.
 */
function TextBubble({ isFromUser, text }: { isFromUser: boolean; text: string }) {
  const t = useT();
  const { width } = useWindowDimensions();
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={
        isFromUser
          ? t('Message from you: {text}', { text })
          : t('Message from AI assistant: {text}', { text })
      }
      style={[
        styles.bubble,
        isFromUser ? styles.ofUser : styles.ofAssistant,
        { maxWidth: Math.round(width * 0.92) },
      ]}
    >
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

/** In place of `LayoutAnimation`, which React Native leaves switched off on Android. */
function FadeIn({ children }: { children: ReactNode }) {
  // The initialiser runs once per mount, so later renders keep the same value and don't set the
  // content back to transparent.
  const [opacity] = useState(() => new Animated.Value(0));

  // `opacity` never changes, so the fade runs once, after mounting. Leaving early stops it.
  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    fading.start();
    return () => fading.stop();
  }, [opacity]);

  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  bubble: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: color.border.coreBase,
    borderRadius: 16,
  },
  ofUser: {
    alignSelf: 'flex-end',
    borderTopRightRadius: 4,
    backgroundColor: color.eventSignal.coreBgLoContrast,
  },
  ofAssistant: {
    alignSelf: 'flex-start',
    borderTopLeftRadius: 4,
    backgroundColor: color.background.surface,
  },
  text: { fontFamily: font.family.regular, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
});
