import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FlowColumn } from './flowKit';

interface Props {
  gap?: number;
  /** For a button with a notice. */
  footer?: ReactNode;
  children: ReactNode;
}

/** What scrolls between a screen's title and its button. */
export function ScreenContent({ gap = 16, footer, children }: Props) {
  return (
    <FlowColumn contentStyle={[styles.content, { gap }]} footer={footer}>
      {children}
    </FlowColumn>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 16, paddingBottom: 16 } });
