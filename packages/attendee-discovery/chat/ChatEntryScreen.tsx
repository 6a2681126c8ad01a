/*
 * Places the carousel of chat prompts in a full-width block and passes on whether the user is
 * signed in; it keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { PromptCarousel } from './prompts/PromptCarousel';
import { prompts } from './prompts/prompts';

/** The way from the feed into the chat. */
export function ChatEntryScreen({ isAuthenticated }: { isAuthenticated: boolean }) {
  return (
    <View style={styles.block}>
      <PromptCarousel data={prompts} isAuthenticated={isAuthenticated} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { width: '100%', marginTop: 16 } });
