import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { color, FixedFooter } from 'attendee-common';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { CustomSpinner, SpinnerVariant } from '../sharedViews/spinner/CustomSpinner';
import { useKeyboardHeight } from '../sharedViews/useKeyboardHeight';
import { useChatConversation } from './conversation/useChatConversation';
import { ChatInputBar } from './input/ChatInputBar';
import { EmptyPrefilledPromptsRow } from './input/EmptyPrefilledPromptsRow';
import { useInputPadding } from './input/useInputPadding';
import { ChatScreenHeader } from './messages/ChatScreenHeader';
import { MessageList } from './messages/MessageList';
import { PrefilledPromptType, prompts, readPrompt } from './prompts/prompts';

/** Without "Ask a question", which is never sent. */
const [, ...SUGGESTIONS] = prompts;
/** The header covers the top edge, and the input's padding the bottom one. */
const EDGES = ['left', 'right'] as const;
const SPINNER_HEIGHT = 68;

/** Where the user looks for events by writing to an assistant. Each visit is a new conversation. */
export function ConciergeChatScreen({
  route,
}: Pick<NativeStackScreenProps<DiscoveryRoutes, 'ConciergeChatScreen'>, 'route'>) {
  const prompt = readPrompt(route.params?.prefilledPromptItem);
  const { phase, hasSent, location, ...chat } = useChatConversation(prompt);
  const { isKeyboardVisible } = useKeyboardHeight();
  const paddingBottom = useInputPadding(isKeyboardVisible);

  if (phase === 'starting') {
    return (
      <View style={[styles.screen, styles.starting]}>
        <View style={styles.greeting}>
          <ChatScreenHeader locationName={location?.name} />
        </View>
        <View style={styles.spinner}>
          <CustomSpinner variant={SpinnerVariant.Gradient} />
        </View>
      </View>
    );
  }
  const isDisabled = phase !== 'ready';
  const wantsToAsk = prompt?.type === PrefilledPromptType.ASK_A_QUESTION;
  return (
    <SafeAreaView edges={EDGES} style={styles.screen}>
      <MessageList
        messages={chat.messages}
        scroller={chat.scroller}
        locationName={location?.name}
        isAuthenticated={chat.isAuthenticated}
        onPressViewAll={chat.handleViewMore}
      />
      <Animated.View style={[styles.shrinking, { paddingBottom }]}>
        <FixedFooter style={styles.shrinking}>
          <EmptyPrefilledPromptsRow
            items={SUGGESTIONS}
            autoFocus={wantsToAsk && !hasSent}
            isKeyboardVisible={isKeyboardVisible}
            disabled={isDisabled}
            onPress={chat.handleSend}
          />
          <ChatInputBar onSend={chat.handleSend} autoFocus={wantsToAsk} disabled={isDisabled} />
        </FixedFooter>
      </Animated.View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  starting: { paddingHorizontal: 16 },
  // Puts the spinner in the middle of the screen, or below the greeting where that reaches further. A greeting
  // that leaves no room is cut until the chat is ready.
  greeting: { minHeight: '50%', flexShrink: 1, overflow: 'hidden', paddingBottom: SPINNER_HEIGHT / 2 },
  // Where the keyboard leaves too little room, the suggestions give way.
  shrinking: { flexShrink: 1 },
  spinner: { height: SPINNER_HEIGHT, marginTop: -SPINNER_HEIGHT / 2, alignItems: 'center' },
});
