import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface Props {
  eventTitle: string;
  /** Whether it is in view among the media of its event. */
  isCurrent?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Opens the event whose picture or video it shows, and fills its frame. */
export function CoverButton({ eventTitle, isCurrent = true, onPress, children }: Props) {
  return (
    <Pressable
      tabIndex={isCurrent ? 0 : -1}
      accessibilityRole="button"
      accessibilityLabel={eventTitle}
      onPress={() => onPress()}
      style={styles.button}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
