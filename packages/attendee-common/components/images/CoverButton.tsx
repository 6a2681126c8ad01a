import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useT } from '../../translations/useT';

interface Props {
  /** Whether it is in view among the media of its event. */
  isCurrent?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Opens the event whose picture or video it shows, and fills its frame. */
export function CoverButton({ isCurrent = true, onPress, children }: Props) {
  const t = useT();
  return (
    <Pressable
      tabIndex={isCurrent ? 0 : -1}
      accessibilityRole="button"
      accessibilityLabel={t('Event cover image', {
        _context: 'For accessibility purposes: label for the event image',
      })}
      onPress={() => onPress()}
      style={styles.button}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { flex: 1 } });
