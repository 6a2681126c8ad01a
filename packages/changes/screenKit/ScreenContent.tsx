import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** What scrolls between a screen's title and its button. */
export function ScreenContent({ gap = 16, children }: { gap?: number; children: ReactNode }) {
  return <ScrollView contentContainerStyle={[styles.content, { gap }]}>{children}</ScrollView>;
}

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 16 } });
